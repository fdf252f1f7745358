using UIFramework;

/// <summary>The balloon race begins.</summary>
public sealed class HotAirBalloonStartUIForm : BaseUIForm
{
    public void Init(Action? action) { }
}
