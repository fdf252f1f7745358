namespace EliminateModule;

public enum LevelDifficulty
{
    Normal = 0,
    Hard = 1,
    SuperHard = 2,
}
