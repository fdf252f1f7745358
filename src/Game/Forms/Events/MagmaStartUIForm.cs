using UIFramework;

/// <summary>The climb begins.</summary>
public sealed class MagmaStartUIForm : BaseUIForm
{
    public void Init(Action? action) { }
}
