using System.Numerics;
using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>How a generated item gets to its cells, and how it lands there.</summary>
public sealed partial class EliminateReact
{
    private const float ArcHeight = 3;

    /// <summary>How long a cell still holds its pieces after something landed in it.</summary>
    private const float LandedLock = 0.01f;

    private const int MostLives = 20;

    private SceneObject? TakeGeneratedCopy(EliminateItemType type, float scale = 1)
    {
        string name = type == Missle ? EliminateConstant.GENERATE_FLY_MISSLE : EliminateConstant.GetFlyItemName(type, None, FlyType.Generate);
        if (name.Length == 0 || manager.GetEffect(name) is not { } copy) return null;
        (copy.LocalScale, copy.Angles) = (new Vector3(scale, scale, 1), Vector3.Zero); // earlier flights have turned it
        return copy;
    }

    /// <summary>Throws something in a high arc.</summary>
    private void Throw(SceneObject copy, Vector3 start, Vector3 end, Action<bool> onStep, float delay = -1, float cornerScale = 1)
    {
        var corner = new Vector3((start.X + end.X) / 2, MathF.Max(start.Y, end.Y) + ArcHeight, 0);
        manager.BesierMove(copy, start, corner, end, EliminateMoveConfig.Instance.generateFlyTimeCost, delay, cornerScale: cornerScale, onComplete: (isComplete, _, _) => onStep(isComplete));
    }

    /// <summary>Throws an item into its cells, which wait for it.</summary>
    /// <param name="generatorType">What made it.</param>
    /// <param name="generateType">What it is.</param>
    /// <param name="listenerType">What stands for it in its cells, when it is larger than one.</param>
    /// <param name="startPosition">Where it comes from.</param>
    /// <param name="generateGrids">Its cells.</param>
    /// <param name="flyGO">The copy that flies; without one the item lands at once.</param>
    public void GenerateOneItemFly(EliminateItemType generatorType, EliminateItemType generateType, EliminateItemType listenerType, Vector3 startPosition, EliminateGrid[] generateGrids, SceneObject? flyGO)
    {
        if (flyGO is null)
        {
            GenerateOneItem(generateType, listenerType, generateGrids);
            return;
        }
        if (Obstacles.Of(generatorType).ThrowSound is not EliminateSoundType.None and var sound) manager.PlaySound(sound, startPosition);
        foreach (var cell in generateGrids)
        {
            cell.MissleLock(true, record: false);
            cell.GenerateLock(true);
            cell.FallLockCountDown(float.MaxValue);
        }
        var end = generateGrids.Aggregate(Vector3.Zero, (sum, cell) => sum + cell.Object.Position) / generateGrids.Length;
        Throw(flyGO, startPosition, end, Flight(flyGO, Land));

        void Land()
        {
            foreach (var cell in generateGrids) cell.MissleLock(false, record: false);
            GenerateOneItem(generateType, listenerType, generateGrids);
            foreach (var cell in generateGrids)
            {
                cell.FallLockCountDown(LandedLock);
                cell.GenerateLock(false);
            }
        }
    }

    /// <summary>Puts a new item into its cells, in place of what stands there. One that finds no room counts as done, or the level could not be won.</summary>
    public void GenerateOneItem(EliminateItemType generateType, EliminateItemType listenerType, EliminateGrid[] generateGrids)
    {
        if (generateType == None || manager.GetCurrentPage() is not { } page || manager.TakeItem(generateType) is not { } item) return;
        var flights = new List<FlyInfo>();
        if (listenerType != None) LandOnCells(page, item, listenerType, generateGrids, flights);
        else if (MakeRoom(generateGrids[0], item.layer, flights)) Land(item, generateGrids[0]);
        else CountAsDone(item, generateGrids[0], flights);
        TargetFlyReaction(flights);
    }

    private void Land(EliminateItem item, EliminateGrid cell)
    {
        cell.ReplaceItem(item, shouldReset: true);
        manager.OnOneItemGenerateDone();
        ShowBaseParticle(Obstacles.Of(item.itemType).LandingEffect, cell.Object.Position);
        if (cell.DyeItem() is { } dyed) manager.GridDye(dyed);
        manager.TryExitMove(cell);
    }

    /// <summary>Items of several cells need all of them free. One that doesn't fit is worn down where it is, with all that comes of that.</summary>
    private void LandOnCells(EliminatePage page, EliminateItem controller, EliminateItemType listenerType, EliminateGrid[] cells, List<FlyInfo> flights)
    {
        if (manager.GetItemTemplate(listenerType) is { layer: var layer } && MakeRoom(cells, layer, flights))
        {
            page.BindController(controller, Array.ConvertAll(cells, Cover), cells[0], controller.itemType);
            ShowBaseParticle(EliminateConstant.PARTICLE_GENERATE, controller.Object.Position);
            return;
        }
        Log.Error($"[{cells[0].hIndex},{cells[0].wIndex}]生成多格元素无法消除覆盖格子元素，直接消除此生成多格元素");
        controller.InitialItem(cells[0]);
        for (int hits = 0; hits < MostLives && !controller.dying; hits++) controller.FromListenerDestroy(listenerType, null, ReactionCount());

        EliminateItem Cover(EliminateGrid cell)
        {
            var listener = manager.TakeItem(listenerType)!;
            cell.ReplaceItem(listener, shouldReset: true);
            listener.SetItemController(controller);
            return listener;
        }
    }

    /// <summary>In all cells or none. Specials go last: a blast holds what stands around it.</summary>
    private bool MakeRoom(EliminateGrid[] cells, EliminateLayer layer, List<FlyInfo> flights) =>
        Array.TrueForAll(cells, cell => CanMakeRoom(cell, layer))
        && cells.OrderBy(cell => cell.GetItemInLayer(layer)?.GetItemType().IsSpecial() == true).All(cell => MakeRoom(cell, layer, flights));

    private bool CanMakeRoom(EliminateGrid cell, EliminateLayer layer) => DestroyOneItemDefinitely(cell.GetItemInLayer(layer), [], false, -1);

    /// <summary>Clears what stands in the cell's layer. False when that stays.</summary>
    private bool MakeRoom(EliminateGrid cell, EliminateLayer layer, List<FlyInfo> flights)
    {
        if (!CanMakeRoom(cell, layer)) return false;
        DestroyOneItemDefinitely(cell.GetItemInLayer(layer), flights, true, ReactionCount());
        return cell.GetItemInLayer(layer) is null or { dying: true } or { itemController.dying: true };
    }

    internal void MakeRoom(EliminateGrid cell, EliminateLayer layer)
    {
        var flights = new List<FlyInfo>();
        MakeRoom(cell, layer, flights);
        TargetFlyReaction(flights);
    }

    private void CountAsDone(EliminateItem item, EliminateGrid cell, List<FlyInfo> flights)
    {
        var type = item.TargetTypeOnDestroy();
        var flight = new FlyInfo().SetFlyInfo(cell.Object.Position, Vector3.One, Vector3.Zero, type, EliminateFlyType.TargetNormal);
        if (GetTypeCollector(type) is { } collector) CollectFlyReaction(flight, collector);
        else if (item.FlyTypeOnDestroy() != EliminateFlyType.None && manager.IsTarget(type)) flights.Add(flight);
        else manager.FreshTarget(type, -1);
        manager.ReleaseItemInstance(item.Object, null, item.itemType);
    }
}
