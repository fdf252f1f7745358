using UIFramework;

/// <summary>The standings of the balloon race.</summary>
public sealed class HotAirBalloonUIForm : BaseUIForm
{
    public void Init(Action? action) { }

    /// <summary>Moves everybody to where they stand now.</summary>
    public void Animation() { }
}
