using UIFramework;

/// <summary>The season pass begins.</summary>
public sealed class PassCheckStartUIForm : BaseUIForm
{
    public void Init() { }
}
