using UIFramework;

/// <summary>The door from the map into a level.</summary>
public sealed class LevelFrontUIForm : BaseUIForm
{
    /// <param name="action">Called when the form is asked to close.</param>
    public void Init(int lv, Action? action) { }
}
