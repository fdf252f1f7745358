using UIFramework;

/// <summary>Tells that lives are full, or how long they are unlimited.</summary>
public sealed class UnlimitedMoreLivesUIForm : BaseUIForm
{
    public void UnlimitedInit() { }

    public void FullLivesInit() { }
}
