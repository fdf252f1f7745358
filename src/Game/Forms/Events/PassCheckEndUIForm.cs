using UIFramework;

/// <summary>The season pass has ended: all that was not taken yet.</summary>
public sealed class PassCheckEndUIForm : BaseUIForm
{
    public void Init() { }
}
