/*
 * Carries a level bundle's version numbers and level list between a JSON file and memory. Load
 * parses the text into the settable properties and Save writes the same object back. The lookups
 * and the printed report work on the list as it stands at the call, while the version text is kept
 * after its first use.
 */
using System.Text;
using System.Text.Json;
using Engine;

namespace MatchGame;

/// <summary>What a level bundle says about itself: its version and the levels that it brings.</summary>
public sealed class LevelManifest
{
    private static readonly string line = new('-', 54);
    private string? _version;

    public int major { get; set; }

    public int minor { get; set; }

    public int revision { get; set; }

    public int build { get; set; }

    public long length { get; set; }

    public string? hash { get; set; }

    public List<LevelInfo> levelInfos { get; set => field = Json.WithoutGaps(value); } = [];

    public int maxLevelCount { get; set; }

    public bool overrideMaxLevelCount { get; set; }

    public LevelUpdateHeader? header { get; set; }

    /// <summary>
    /// Built at the first read and then kept, so set the four numbers before reading it: a later
    /// change to one shows in ToString, which composes its own text, but not here.
    /// </summary>
    public string Version => _version ??= $"{major}.{minor}.{revision}.{build}";

    /// <summary>Throws a <see cref="JsonException"/> when the file holds no manifest.</summary>
    public static LevelManifest Load(string assetPath) =>
        Json.Read<LevelManifest>(File.ReadAllText(assetPath)) ?? throw new JsonException($"{assetPath} is empty.");

    public void Save(string assetPath) => WholeFile.Write(assetPath, Json.Write(this));

    /// <summary>The first with that number, of any branch.</summary>
    public LevelInfo? GetLevelInfo(int level) => levelInfos.Find(info => info.level == level);

    public void AddLevelInfo(LevelInfo? levelInfo)
    {
        // GetLevelInfo and GetDict read each entry without a null check, so a null must not get
        // into the list.
        if (levelInfo is not null) levelInfos.Add(levelInfo);
    }

    public Dictionary<string, List<LevelInfo>> GetDict() => levelInfos.GroupBy(info => info.branch).ToDictionary(branch => branch.Key, branch => branch.ToList());

    public override string ToString()
    {
        var text = new StringBuilder();
        text.AppendLine($"关卡版本号:\t{major}.{minor}.{revision}.{build}");
        text.AppendLine($"云更关卡总数:\t{levelInfos.Count}");
        if (header is not null) text.AppendLine($"hash:{header.hash}").AppendLine($"length:{header.length}");
        text.AppendLine($"覆盖最大关卡数:\t{(overrideMaxLevelCount ? maxLevelCount : "无")}");
        text.AppendLine(line);
        foreach (var (branch, levels) in GetDict())
        {
            text.AppendLine($"分支[{branch}]\t数量：{levels.Count}");
            // Ten numbers to a row: 23 levels give rows of 10, 10 and 3. The join puts no line
            // break after the last row, so the next statement ends it before the rule.
            text.AppendJoin(Environment.NewLine, levels.Chunk(10).Select(ten => string.Join(", ", ten.Select(info => info.level))));
            text.AppendLine().AppendLine(line);
        }
        return text.ToString();
    }
}
