using UIFramework;

namespace MatchGame;

/// <summary>
/// What the player has already but hasn't seen arrive: its present waits, is shown or flies. Counters leave it out, at the longest until the
/// home screen is free: whoever was to show it may have been closed, slept through or killed with the program.
/// </summary>
public sealed partial class GameData
{
    /// <summary>How much. Times are saved as well: they begin when they arrive.</summary>
    private readonly Dictionary<GameDataEnum, int> unseen = [];

    /// <summary>As many as the player has seen arrive.</summary>
    public int GetSeen(GameDataEnum kind) => Math.Max(0, (kind == GameDataEnum.LIFE ? Lives.num : GetData(kind)) - unseen.GetValueOrDefault(kind));

    /// <summary>An animation will show them.</summary>
    public void Await(GameDataEnum kind, int num) => unseen[kind] = unseen.GetValueOrDefault(kind) + num;

    /// <summary>So many are there now.</summary>
    public void Arrive(GameDataEnum kind, int num)
    {
        if (unseen.TryGetValue(kind, out int left)) unseen[kind] = Math.Max(0, left - num);
        UpdatMessage(kind);
    }

    /// <summary>Nothing will show them any more.</summary>
    public void ArriveAll()
    {
        if (unseen.Count == 0) return; // the free home screen asks at every step
        GameDataEnum[] kinds = [.. unseen.Keys];
        unseen.Clear();
        foreach (var kind in kinds) UpdatMessage(kind);
    }

    /// <summary>At each start, when another player may be here. Nothing will show the times that were unseen when the game was closed, and nothing shows things behind a level.</summary>
    public void TakeUp()
    {
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_ENTER_GAME, _ => ArriveAll());
        foreach (var kind in UnseenTimes.Keys) Await(kind, 0);
        ArriveAll();
    }
}
