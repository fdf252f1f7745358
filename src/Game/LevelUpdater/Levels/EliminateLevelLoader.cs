using EliminateModule;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Reads downloaded levels for the board, which takes its own where there is none.</summary>
public static class EliminateLevelLoader
{
    public static string LevelsFolder => Scene.Current.Singleton<Place>().Folder;

    public static void Initialize(string levelsFolder) => Scene.Current.Singleton<Place>().Folder = levelsFolder;

    /// <summary>The level's text, or an empty one: also for a damaged file, or one for a later game, since the game may have that level itself.</summary>
    public static string Load(string path)
    {
        string file = $"{LevelsFolder}/{path}";
        if (!File.Exists(file)) return "";
        try
        {
            string text = File.ReadAllText(file);
            if (EliminateLevelCoverData.ToCoverData(text) is not { } level) throw new InvalidDataException("It is too short.");
            if (level.subLevels.SelectMany(static variant => variant.Unknown).FirstOrDefault() is > 0 and var type) throw new InvalidDataException($"This version has no {type}.");
            Log.Info($"加载云更关卡成功{file}");
            return text;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or InvalidDataException or LevelDataException)
        {
            Log.Error($"加载云更关卡失败{file}: {fault.Message}");
            return "";
        }
    }

    private sealed class Place
    {
        public string Folder { get; set; } = Device.Current.Folder;
    }
}
