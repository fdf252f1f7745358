using UIFramework;

/// <summary>The starter pack.</summary>
public sealed class BeginnerPackUIForm : BaseUIForm
{
    public void Init() { }
}
