namespace MatchGame;

/// <summary>The prize wheel.</summary>
public sealed class TurntableActivityServices
{
    /// <summary>Wins since the wheel last opened by itself after wins.</summary>
    public int VictoryNum { get; set; }

    public void Init() { }

    /// <summary>1 once it has opened by itself.</summary>
    public int GetPopUp() => 1;

    public void PopUp() { }

    public bool IsVictoryNum() => false;
}
