using System.Numerics;
using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Obstacles that release something of their own when they break.</summary>
public sealed partial class EliminateReact
{
    private const int Released = 3;
    private const float DropDelay = 0.2f;
    private const float PopsicleDelay = 0.2f;
    private const float PopsicleScale = 0.5f;

    // The sticks of the bucket.
    private static readonly Vector3[] popsicleStarts = [new(0, 0.11f, 0), new(0.13f, 0.12f, 0), new(-0.13f, 0.11f, 0)];

    /// <summary>Popsicles that the level's buckets may still throw; the first bucket finds out.</summary>
    private int popsicleGenerateLeftCount = -1;

    /// <summary>Lays thick ice around the generator, which covers two by two cells, and one cell further on every side.</summary>
    public IEnumerator<Wait> GenerateIce(EliminateGrid generatorGrid, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        foreach (var cell in Around(generatorGrid, -2, 1, -1, 2))
            if (!Array.Exists(cell.items, item => item?.itemType == UnderGrass2)) Lay(UnderGrass2, cell);
    }

    /// <summary>Spreads jam over the jar's cell and those around it, also where there is some already.</summary>
    public IEnumerator<Wait> GenerateJam(EliminateGrid generatorGrid, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        foreach (var cell in Around(generatorGrid, -1, 1, -1, 1)) Lay(Jam, cell);
        manager.RefreshJamShow();
    }

    private IEnumerable<EliminateGrid> Around(EliminateGrid middle, int lowest, int highest, int leftmost, int rightmost) =>
        manager.GetCurrentPage() is null ? [] : [.. from h in Enumerable.Range(lowest, highest - lowest + 1)
                                                    from w in Enumerable.Range(leftmost, rightmost - leftmost + 1)
                                                    let cell = middle.Neighbor(h, w)
                                                    where cell is not null
                                                    select cell];

    /// <summary>One more to clear. It is counted first: what it replaces may have been the last.</summary>
    private void Lay(EliminateItemType type, EliminateGrid cell)
    {
        manager.FreshTarget(type, 1);
        GenerateOneItem(type, None, [cell]);
    }

    /// <summary>Three doughnuts land high up, one in a column as far as that goes. One that finds no cell counts as collected.</summary>
    public void GenerateBears(EliminateGrid generatorGrid)
    {
        var columns = CanGenerateGrids().OrderByDescending(cell => cell.hIndex).GroupBy(cell => cell.wIndex).ToList();
        var cells = new List<EliminateGrid>();
        for (int depth = 0; depth < 8 && cells.Count < Released; depth++)
            foreach (var column in columns) cells.AddRange(column.Skip(depth).Take(1));

        var start = generatorGrid.Object.Position + new Vector3(CellSize / 2, -CellSize / 2, 0);
        for (int i = 0; i < Released; i++) Release(BearGenerator, DoughNut, start, TakeAny(cells));
    }

    /// <summary>Three cookies; one that finds no cell counts as collected.</summary>
    public void CookieBoxGenerateCookies(EliminateGrid generatorGrid)
    {
        var cells = SortGenerateGrids(CanGenerateGrids());
        for (int i = 0; i < Released; i++) Release(CookieBox, Cookie2, generatorGrid.Object.Position, cells.ElementAtOrDefault(i));
    }

    private void Release(EliminateItemType generatorType, EliminateItemType type, Vector3 start, EliminateGrid? cell)
    {
        if (cell is null) manager.FreshTarget(type, -1);
        else GenerateOneItemFly(generatorType, type, None, start, [cell], TakeGeneratedCopy(type));
    }

    /// <summary>Always three at a time, until the level needs no more.</summary>
    public IEnumerator<Wait> PopsicleGenerate(EliminateGrid generateGrid)
    {
        for (float delay = PopsicleDelay; delay > 0; delay -= Scene.Clock.StepTime)
        {
            somethingFlying = true; // or the level could be lost meanwhile
            yield return Wait.Step;
        }
        if (popsicleGenerateLeftCount < 0) popsicleGenerateLeftCount = manager.TargetCount(Popsicle, includePreCount: true);
        if (popsicleGenerateLeftCount == 0) yield break;

        var cells = SortGenerateGrids(CanGenerateGrids(cell => cell != generateGrid));
        int thrown = 0;
        foreach (var start in popsicleStarts)
            if (ThrowInto(cells, PopsicleBucket, Popsicle, generateGrid.Object.Position + start, PopsicleScale)) thrown++;
        CountGenerated(ref popsicleGenerateLeftCount, thrown, PopsicleBucket);
    }

    /// <summary>Three drops shoot out, which hit like missiles.</summary>
    public void MagicBottleGenerateDrops(EliminateItem item)
    {
        var cell = item.GetContainGrid()!;
        var position = cell.Object.Position;
        ShowBaseParticle(EliminateConstant.PARTICLE_MAGIC_BOTTLE_OPEN, position);
        bool grass = cell.ExistGrass();
        for (int i = 0; i < Released; i++) OneMagicBottleDropFlyReaction(position + new Vector3(0, CellSize, 0), grass);
    }

    /// <summary>Each looks for its target when those before it have theirs.</summary>
    private void OneMagicBottleDropFlyReaction(Vector3 startPosition, bool shouldSpreadGrass)
    {
        if (manager.FindMostDestroyGrid(true, out _, MagicBottle) is not { } target) return;
        var end = target.Object.Position;
        target.MissleLock(true, record: true);
        manager.PlaySound(EliminateSoundType.GeneratorCreateFly, startPosition);
        if (manager.GetEffect(EliminateConstant.PARTICLE_MAGIC_BOTTLE_TAIL) is { } drop) Throw(drop, startPosition, end, Flight(drop, Hit), DropDelay, 2);
        else Hit();

        void Hit()
        {
            target.MissleLock(false, record: true);
            OnOneMissleFlyComplete(target, end, shouldSpreadGrass);
            ShowBaseParticle(EliminateConstant.PARTICLE_MAGIC_BOTTLE, end);
        }
    }
}
