namespace MatchGame;

/// <summary>What a level is worth to events.</summary>
internal static class EventLevel
{
    /// <summary>Hard levels are won more rarely, so they count for more.</summary>
    public static int Multiple(LevelBtnEnum type) => type switch
    {
        LevelBtnEnum.Hard => CommonTable.Consume("HardMultiple", 1),
        LevelBtnEnum.SuperHard => CommonTable.Consume("SuperHardMultiple", 1),
        _ => 1,
    };
}
