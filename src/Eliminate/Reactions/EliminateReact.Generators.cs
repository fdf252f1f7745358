using System.Numerics;
using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Items that leave others behind: which ones, and in which cells.</summary>
public sealed partial class EliminateReact
{
    /// <summary>An item was destroyed, or has lost all its lives and refilled them. What it leaves behind it knows itself, or a rule of the level does.</summary>
    public void GenerateItemsOnDestroy(EliminateItem destroyedItem, EliminateGenerateData[] generateDatas)
    {
        if (manager.GetCurrentGrids() is null || destroyedItem.LeaveBehind(this)) return;
        if (Array.Find(generateDatas, rule => rule.destroyType == destroyedItem.itemType) is { } rule) Follow(rule, destroyedItem);
    }

    /// <summary>Makes what the rule says. The answer is how many of those were thrown that must come.</summary>
    private int Follow(EliminateGenerateData rule, EliminateItem destroyedItem)
    {
        var (type, own, start) = (destroyedItem.itemType, destroyedItem.GetContainGrid()!, destroyedItem.Object.Position);
        var cells = SortGenerateGrids(CanGenerateGrids(cell => cell != own));
        if (RandomGetItemType(rule.samePlaceTypes, rule.samePlaceRates) is not None and var successor)
        {
            GenerateOneItem(successor, None, [own]);
            manager.PlaySound(EliminateSoundType.MysteryBagCreateProp, own.Object.Position);
        }
        int thrown = 0;
        foreach (var must in rule.mustTypes)
            if (ThrowInto(cells, type, must, start)) thrown++;
        for (int i = 0; i < rule.mayCount && cells.Count > 0; i++) ThrowInto(cells, type, RandomGetItemType(rule.mayTypes, rule.mayRates), start);
        return thrown;
    }

    /// <summary>Lowers what is left to make. After the last ones the generators of that type close.</summary>
    private void CountGenerated(ref int left, int thrown, EliminateItemType generatorType)
    {
        left = Math.Max(left - thrown, 0);
        if (left > 0) return;
        foreach (var cell in manager.Cells)
            if (cell.GetMatchItem() is { } item && item.itemType == generatorType) item.OnItemGenerateEnough();
    }

    /// <summary>Throws an item into the first of the cells that doesn't hold one of its type already, and takes that cell off the list. False without one.</summary>
    private bool ThrowInto(List<EliminateGrid> cells, EliminateItemType generatorType, EliminateItemType type, Vector3 start, float scale = 1)
    {
        int index = type == None ? -1 : GetGenerateGridIndex(cells, type);
        if (index < 0) return false;
        GenerateOneItemFly(generatorType, type, None, start, [cells[index]], TakeGeneratedCopy(type, scale));
        cells.RemoveAt(index);
        return true;
    }

    public static int GetGenerateGridIndex(List<EliminateGrid> canGenerateGrids, EliminateItemType generateType) =>
        canGenerateGrids.FindIndex(cell => cell.GetMatchItem()?.itemType != generateType);

    /// <summary>One of the types, each as likely as its rate says; none without any rate.</summary>
    public EliminateItemType RandomGetItemType(EliminateItemType[] randomTypes, int[] randomRates)
    {
        int total = randomRates.Sum();
        if (total <= 0) return None;
        int draw = Scene.Random.Below(total + 1);
        for (int i = 0; i < randomRates.Length; i++)
            if (randomRates[i] > 0 && (draw -= randomRates[i]) <= 0) return randomTypes[i];
        return randomTypes[^1];
    }

    /// <summary>The cells that take something new and for which nothing is bound, row by row from the bottom.</summary>
    private List<EliminateGrid> CanGenerateGrids(Func<EliminateGrid, bool>? condition = null) =>
        [.. manager.Cells.Where(cell => cell.EnableGenerateItem() && !cell.AwaitsMissle() && !cell.IsGenerateLock() && condition?.Invoke(cell) != false)];

    /// <summary>In random order, but last those below something that has to fall to its exit: the nearer, the later.</summary>
    public List<EliminateGrid> SortGenerateGrids(List<EliminateGrid> canGenerateGrids)
    {
        int[,] weights = GenerateGridWeights();
        var shuffled = new List<EliminateGrid>();
        foreach (var cell in canGenerateGrids) shuffled.Insert(Scene.Random.Below(shuffled.Count + 1), cell);
        return [.. shuffled.OrderByDescending(cell => weights.At(cell))];
    }

    private int[,] GenerateGridWeights()
    {
        int[,] weights = new int[EliminateConstant.MAX_GRID_HEIGHT, EliminateConstant.MAX_GRID_WIDTH];
        foreach (var cell in manager.Cells)
        {
            if (cell.GetMatchItem() is not { } piece || !Obstacles.Of(piece.itemType).FallsOut) continue;
            for (int down = 1; cell.Neighbor(-down, 0) is { isFallFreezed: false } below; down++)
            {
                // Over a gap the target is about to fall itself.
                if (below.GetMatchItem() is null) weights.At(cell) -= EliminateConstant.MAX_GRID_HEIGHT;
                else weights.At(below) -= EliminateConstant.MAX_GRID_HEIGHT - down;
            }
        }
        return weights;
    }

    /// <summary>Takes a random one off the list; none when it is empty.</summary>
    private T? TakeAny<T>(List<T> items) where T : class => items.Count == 0 ? null : Scene.Random.TakeAny(items);
}
