namespace MatchGame;

/// <param name="Num">What was asked for, less than 0 when spent; seconds for what runs out.</param>
/// <param name="OldNum">What the player had before; 0 for what isn't counted.</param>
/// <param name="Change_reason">Who changed it, for analytics.</param>
public sealed record GameDataChangedData(GameDataEnum Enum, int Num, int OldNum, string Change_reason)
{
    public bool IsFrontProp() => Enum is GameDataEnum.BOMB or GameDataEnum.CUBE or GameDataEnum.PLANES;

    public bool IsLevelProp() => Enum is GameDataEnum.HAMMER or GameDataEnum.HORIZ or GameDataEnum.VERT or GameDataEnum.DICE;
}
