using Engine;

namespace EliminateModule;

public sealed partial class EliminateResource
{
    /// <summary>Asks the host for a level text by its path. Empty or nothing means that the host has none.</summary>
    public delegate string? LoadLevelABDataDelegate(string levelPath);

    public LoadLevelABDataDelegate? LoadLevelABData;

    public void SetLoadLevelABData(LoadLevelABDataDelegate? LoadLevelABData) => this.LoadLevelABData = LoadLevelABData;

    /// <summary>The level as this player gets it at this attempt, or nothing when there is none that can be played.</summary>
    /// <param name="level">The level's number.</param>
    /// <param name="times">The play count, which may select a variant.</param>
    /// <param name="playerType">The player's branch; its levels come before the main ones.</param>
    /// <param name="subLevelIndex">Becomes the variant's index; stays as it is when there is no level.</param>
    public EliminateLevelData? LoadLevelData(int level, int times, PlayerType playerType, ref int subLevelIndex)
    {
        string[] folders = playerType is >= PlayerType.A and <= PlayerType.G
            ? [((char)('a' + (int)playerType - 1)).ToString(), "main"]
            : ["main"];

        // What the host has holds even when it is damaged: the built-in level may be an older one.
        var text = folders.Select(folder => LoadLevelABData?.Invoke($"Level/{folder}/{level}.txt")).FirstOrDefault(IsGiven)
            ?? folders.Select(folder => $"eliminate/level/{folder}/{level}").Where(Scene.Assets.Has<string>).Select(Scene.Assets.Load<string>).FirstOrDefault(IsGiven);
        if (text is null)
            return null;

        try
        {
            if (EliminateLevelCoverData.ToCoverData(text) is not { } cover)
                return null;
            subLevelIndex = cover.SubLevelAt(times);
            return cover.subLevels[subLevelIndex];
        }
        catch (LevelDataException fault)
        {
            Log.Error($"Level {level} is damaged. {fault.Message}");
            return null;
        }

        static bool IsGiven(string? text) => !string.IsNullOrEmpty(text);
    }
}
