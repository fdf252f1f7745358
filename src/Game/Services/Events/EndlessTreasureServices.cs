namespace MatchGame;

/// <summary>The treasure without an end.</summary>
public sealed class EndlessTreasureServices
{
    public void Init() { }

    public bool IsOpenActivity() => false;

    public bool IsOpen() => false;

    public bool OpenActivity() => true;

    public bool IsPopUp() => false;

    public void SetPopUpTime(DateTime time) { }

    public void ShowUIFrom() { }

    /// <summary>Nothing is left to take.</summary>
    public bool IsRemainingRewards() => true;
}
