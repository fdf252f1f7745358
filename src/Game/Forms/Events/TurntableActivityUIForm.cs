using UIFramework;

/// <summary>The prize wheel.</summary>
public sealed class TurntableActivityUIForm : BaseUIForm
{
    public void Init() { }
}
