namespace MatchGame;

/// <summary>What a row of won levels brings.</summary>
public sealed class ThirdOrderActivityServices
{
    public void Init() { }

    public bool OpenStart() => false;

    public void SetOpenActivity() { }

    public bool IsStart() => false;

    public int GetStage() => 0;

    /// <summary>A level begins: the streak is lost until it is won.</summary>
    public void Fail() { }

    /// <param name="pd">The win opened a new level.</param>
    public void Victory(bool pd) { }

    /// <summary>The boosters of the stage, each as often as it is given.</summary>
    public List<GameDataEnum> GetReward() => [];

    /// <summary>The streak as it stood before the running level.</summary>
    public ThirdOrderActivityData? GetFail() => null;
}
