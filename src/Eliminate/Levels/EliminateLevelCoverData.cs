using Engine;

namespace EliminateModule;

/// <summary>A level file: the variants of a level, and which of them the player gets at which attempt.</summary>
public sealed class EliminateLevelCoverData
{
    private const int MaxSubLevels = 20;

    // Twenty variants of several full pages stay well below this.
    private const int MaxTextLength = 2_000_000;

    public EliminateLevelData[] subLevels = [];

    /// <summary>Play counts that select a variant; any other plays the first one.</summary>
    public int[] times = [];

    /// <summary>For each entry of <see cref="times"/>, its variant.</summary>
    public int[] index = [];

    /// <returns>Nothing when the text is too short to hold a level.</returns>
    /// <exception cref="LevelDataException">The text is damaged.</exception>
    public static EliminateLevelCoverData? ToCoverData(string coverString)
    {
        coverString = coverString.TrimEnd('\r', '\n'); // which every editor adds
        if (coverString.Length < 10)
            return null;
        if (coverString.Length > MaxTextLength)
            throw new LevelDataException(nameof(EliminateLevelCoverData), $"{coverString.Length} characters are no level");

        var fields = new LevelFields(nameof(EliminateLevelCoverData), coverString, 0, required: 3);
        var cover = new EliminateLevelCoverData
        {
            subLevels = fields.Records(0, nameof(subLevels), (text, _) => EliminateLevelData.ToLevelData(text)),
            times = Array.ConvertAll(fields.Text(1).ToCharArray(), EliminateUtility.WordToNumber),
            index = Array.ConvertAll(fields.Text(2).ToCharArray(), EliminateUtility.WordToNumber),
        };
        if (cover.subLevels.Length == 0)
            throw fields.Refuse("no sub-level");
        return cover;
    }

    /// <summary>Which of <see cref="subLevels"/> is played at that attempt.</summary>
    /// <exception cref="LevelDataException">There is none for it.</exception>
    public int SubLevelAt(int playCount)
    {
        int entry = Array.IndexOf(times, playCount);
        int subLevel = entry < 0 ? 0 : entry < index.Length ? index[entry] : -1;
        return subLevel >= 0 && subLevel < subLevels.Length ? subLevel
            : throw new LevelDataException(nameof(EliminateLevelCoverData), $"play count {playCount} selects no sub-level");
    }

    public static string ToCoverString(EliminateLevelCoverData coverData)
    {
        if (coverData.subLevels.Length > MaxSubLevels)
        {
            Log.Error("<color=red>副关卡数量太多了，超过20个，不予保存！</color>");
            return "";
        }
        return LevelText.Record(0,
            LevelText.List(0, coverData.subLevels, (level, _) => EliminateLevelData.ToLevelString(level)),
            LevelText.Letters(coverData.times),
            LevelText.Letters(coverData.index));
    }
}
