namespace EliminateModule;

/// <summary>Builds the records of a level from boards drawn as text.</summary>
public sealed class LevelBuilder(int moves)
{
    private readonly List<EliminatePageData> pages = [];
    private readonly List<EliminateTargetData> targets = [];
    private readonly List<EliminateGenerateData> generateDatas = [];
    private readonly List<(EliminateItemType Type, int Weight, int TargetWeight)> missileTargets = [];
    private int[] scores = [moves * 50, moves * 100, moves * 200];

    /// <summary>Adds a page. How it is drawn stands at <see cref="PageBuilder"/>.</summary>
    public LevelBuilder Page(string drawing, Action<PageBuilder>? design = null)
    {
        var page = new PageBuilder(drawing);
        design?.Invoke(page);
        pages.Add(page.Build());
        return this;
    }

    public LevelBuilder Target(EliminateItemType type, int count)
    {
        targets.Add(new() { targetType = type, Count = count });
        return this;
    }

    /// <summary>Scores for the stars: three, or six on hard levels.</summary>
    public LevelBuilder Scores(params int[] scores)
    {
        this.scores = scores;
        return this;
    }

    /// <summary>Adds a rule for what appears when a type is destroyed.</summary>
    public LevelBuilder Generate(EliminateGenerateData rule)
    {
        generateDatas.Add(rule);
        return this;
    }

    /// <summary>Missiles weigh the type like this instead of the usual way.</summary>
    public LevelBuilder MissilesAimAt(EliminateItemType type, int weight, int targetWeight = 100)
    {
        missileTargets.Add((type, weight, targetWeight));
        return this;
    }

    public EliminateLevelData Build()
    {
        (EliminateItemType Type, int Weight, int TargetWeight)[] aims = [.. missileTargets, .. UnweighedGoals().Select(static type => (type, 20, 120))];
        return new()
        {
            pages = [.. pages],
            targets = [.. targets],
            countDown = moves,
            scores = scores,
            generateDatas = [.. generateDatas],
            dyeRates = [1, 1, 1, 1, 1, 0],
            missleHitTypes = Array.ConvertAll(aims, static aim => aim.Type),
            missleHitWeights = Array.ConvertAll(aims, static aim => aim.Weight),
            missleHitTargetWeights = Array.ConvertAll(aims, static aim => aim.TargetWeight),
        };
    }

    /// <summary>What the level asks for, and missiles wouldn't care for by themselves: thick ice, kennels, rolls of turf.</summary>
    private IEnumerable<EliminateItemType> UnweighedGoals() => pages
        .SelectMany(static page => page.grids.SelectMany(static grid => grid.items).Concat(page.itemControllers)).Select(static item => item.itemType).Distinct()
        .Where(type => Obstacles.Of(type) is { MissileWeight: null, WeighsLike: EliminateItemType.None, FallsOut: false } kind
            && targets.Exists(target => target.targetType == type || target.targetType == kind.CountedAs) && !missileTargets.Exists(aim => aim.Type == type))
        .Order();

    /// <summary>The level as a file of its own.</summary>
    public string ToText() => ToText([]);

    /// <summary>The level with variants that certain play counts select.</summary>
    public string ToText(params (int PlayCount, LevelBuilder Level)[] variants) => EliminateLevelCoverData.ToCoverString(new()
    {
        subLevels = [Build(), .. variants.Select(variant => variant.Level.Build())],
        times = variants.Select(variant => variant.PlayCount).ToArray(),
        index = variants.Select((_, i) => i + 1).ToArray(),
    });
}
