using UIFramework;

/// <summary>The collection begins.</summary>
public sealed class CollectIntroduceUIForm : BaseUIForm
{
    /// <param name="playLevelFrontUIForm">The next level's window follows.</param>
    public void Init(bool playLevelFrontUIForm) { }
}
