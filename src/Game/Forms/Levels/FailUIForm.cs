using UIFramework;

/// <summary>No advert can be shown now.</summary>
public sealed class FailUIForm : BaseUIForm
{
    /// <param name="action">Called when the player closes the form.</param>
    public void ADFail(Action? action) { }
}
