namespace EliminateModule;

/// <summary>One variant of a level.</summary>
public sealed class EliminateLevelData
{
    private const int Depth = 2;

    /// <summary>Played in this order.</summary>
    public EliminatePageData[] pages = [];

    public EliminateTargetData[] targets = [];

    /// <summary>The moves the player has.</summary>
    public int countDown;

    /// <summary>Scores that earn the stars.</summary>
    public int[] scores = [];

    public EliminateGenerateData[] generateDatas = [];

    /// <summary>Whether a level of several pages shows them all before it starts.</summary>
    public bool preView = true;

    /// <summary>Weights of the six basic colours for dyeing; used only with <see cref="useDyeRate"/>.</summary>
    public int[] dyeRates = [];

    /// <summary>What missiles prefer, with a weight for each.</summary>
    public EliminateItemType[] missleHitTypes = [];

    public int[] missleHitWeights = [];

    /// <summary>Otherwise dyeing follows the rates of the first page's spawners.</summary>
    public bool useDyeRate;

    public EliminateItemType[] magicBottleTargetTypes = [];
    public int[] magicBottleTargetWeights = [];

    /// <summary>Weights of the preferred types while they are targets of the level.</summary>
    public int[] missleHitTargetWeights = [];

    /// <summary>What stands on its boards or falls in without a template, or is wanted without a picture: only a later version of the game can have it.</summary>
    public IEnumerable<EliminateItemType> Unknown =>
    [
        .. pages.SelectMany(static page => page.grids.SelectMany(static grid => grid.items).Concat(page.itemControllers)).Select(static item => item.itemType)
            .Concat(pages.SelectMany(static page => page.grids).SelectMany(static grid => grid.spawners).SelectMany(static spawner => spawner.itemTypes.Concat(spawner.centernTypes)))
            .Where(static type => type != EliminateItemType.Random && Obstacles.Of(type).Template.Length == 0),
        .. targets.Select(static target => target.targetType).Where(static type => EliminateConstant.TargetIcon(type, false).Length == 0),
    ];

    public static EliminateLevelData ToLevelData(string levelString)
    {
        var fields = new LevelFields(nameof(EliminateLevelData), levelString, Depth, required: 5);
        var level = new EliminateLevelData
        {
            pages = fields.Records(0, nameof(pages), EliminatePageData.ToPageData),
            targets = fields.Records(1, nameof(targets), EliminateTargetData.ToTargetData),
            countDown = fields.Count(2, nameof(countDown)),
            scores = fields.Ints(3, nameof(scores)),
            generateDatas = fields.Records(4, nameof(generateDatas), EliminateGenerateData.ToGenerateData),
            preView = fields.Text(5) is "" or "1",
            dyeRates = fields.Text(6).Length == 0 ? [1, 1, 1, 1, 1, 1] : fields.FixedInts(6, nameof(dyeRates), 6),
            useDyeRate = fields.Flag(9),
        };
        if (level.pages.Length == 0)
            throw fields.Refuse("no page");
        if (level.scores.Length == 0)
            throw fields.Refuse("no scores");

        // Types count only when they have weights.
        if (fields.Text(8).Length > 0)
        {
            level.missleHitTypes = fields.ItemTypes(7, nameof(missleHitTypes));
            level.missleHitWeights = Weights(8, nameof(missleHitWeights), level.missleHitTypes.Length);
        }
        if (fields.Text(11).Length > 0)
        {
            level.magicBottleTargetTypes = fields.ItemTypes(10, nameof(magicBottleTargetTypes));
            level.magicBottleTargetWeights = fields.Ints(11, nameof(magicBottleTargetWeights));
        }
        if (level.missleHitTypes.Length > 0)
            level.missleHitTargetWeights = fields.Text(12).Length > 0
                ? Weights(12, nameof(missleHitTargetWeights), level.missleHitTypes.Length)
                : Enumerable.Repeat(100, level.missleHitTypes.Length).ToArray();
        return level;

        int[] Weights(int field, string name, int types)
        {
            var weights = fields.Ints(field, name);
            return weights.Length >= types ? weights : throw fields.Refuse($"{weights.Length} {name} for {types} types");
        }
    }

    public static string ToLevelString(EliminateLevelData levelData) => LevelText.Record(Depth,
        LevelText.List(Depth, levelData.pages, EliminatePageData.ToPageString),
        LevelText.List(Depth, levelData.targets, EliminateTargetData.ToTargetString),
        levelData.countDown.ToString(),
        LevelText.Ints(Depth, levelData.scores),
        LevelText.List(Depth, levelData.generateDatas.Where(rule => rule.destroyType != EliminateItemType.None), EliminateGenerateData.ToGenerateString),
        LevelText.Flag(levelData.preView),
        // A level that says nothing leaves the sixth colour out.
        LevelText.Ints(Depth, levelData.dyeRates.Length == 0 ? [1, 1, 1, 1, 1, 0] : levelData.dyeRates),
        LevelText.ItemTypes(Depth, levelData.missleHitTypes),
        LevelText.Ints(Depth, levelData.missleHitWeights),
        LevelText.Flag(levelData.useDyeRate),
        LevelText.ItemTypes(Depth, levelData.magicBottleTargetTypes),
        LevelText.Ints(Depth, levelData.magicBottleTargetWeights),
        LevelText.Ints(Depth, levelData.missleHitTargetWeights));
}
