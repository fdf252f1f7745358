namespace MatchGame;

/// <summary>
/// What the player has already but hasn't seen arrive: its present waits, is shown or flies. Counters leave it out, at the longest until the
/// home screen is free: whoever was to show it may have been closed, slept through or killed with the program.
/// </summary>
public sealed partial class GameData
{
    /// <summary>How much. Times are saved as well: they begin when they arrive.</summary>
    private readonly Dictionary<GameDataEnum, int> toCome = [];

    /// <summary>As many as the player has seen arrive.</summary>
    public int GetSeen(GameDataEnum kind) => Math.Max(0, (kind == GameDataEnum.LIFE ? Lives.num : GetData(kind)) - toCome.GetValueOrDefault(kind));

    /// <summary>An animation will show them.</summary>
    public void Await(GameDataEnum kind, int num) => toCome[kind] = toCome.GetValueOrDefault(kind) + num;

    /// <summary>So many are there now.</summary>
    public void Arrive(GameDataEnum kind, int num)
    {
        if (toCome.TryGetValue(kind, out int left)) toCome[kind] = Math.Max(0, left - num);
        UpdatMessage(kind);
    }

    /// <summary>Nothing will show them any more.</summary>
    public void ArriveAll()
    {
        if (toCome.Count == 0) return; // the free home screen asks at every step
        GameDataEnum[] kinds = [.. toCome.Keys];
        toCome.Clear();
        foreach (var kind in kinds) UpdatMessage(kind);
    }

    /// <summary>At the start: nor will anything show the times that waited when the game was closed.</summary>
    public void TakeUp()
    {
        foreach (var kind in TimesToCome.Keys) Await(kind, 0);
        ArriveAll();
    }
}
