namespace MatchGame;

/// <summary>The collection.</summary>
public sealed class CollectActivityServices
{
    private readonly CollectActivityDate m_collectActivityDate = new();

    public void Init() { }

    public bool IsPopUp() => false;

    public void OpenPopUp() { }

    /// <summary>Pieces of the running level so far.</summary>
    public int NowCollectNum() => 0;

    public CollectActivityDate GetCollectActivityDate() => m_collectActivityDate;
}
