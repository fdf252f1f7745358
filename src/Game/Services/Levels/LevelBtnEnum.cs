namespace MatchGame;

/// <summary>The kinds of levels, as the table of levels numbers them.</summary>
public enum LevelBtnEnum
{
    Normal = 1,
    Hard = 2,
    SuperHard = 3,
    GoldLevels = 4,
}
