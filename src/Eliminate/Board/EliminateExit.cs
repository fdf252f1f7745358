using Engine;

namespace EliminateModule;

/// <summary>A side of a cell through which some items leave the board. It stands a cell's side beyond the cell, where they go.</summary>
public sealed class EliminateExit : Component
{
    private const float EdgeOffset = 0.494f;

    /// <summary>Beyond lie the boosters and the screen's sides, which would hide a whole basket.</summary>
    private const float LowestPlace = -5.2f, WidestPlace = 3.4f;

    private readonly HashSet<EliminateItemType> outTypesMap = [];
    private SceneObject? exitGO;

    public void InitialExit(EliminateManager manager, EliminateGrid belongedGrid, EliminateExitData exitData)
    {
        outTypesMap.UnionWith(exitData.outTypes);
        exitGO = manager.GetInstance(EliminateConstant.GRID_EXIT);
        if (exitGO is null) return;
        exitGO.SetParent(belongedGrid.Object, keepWorld: false);
        exitGO.LocalPosition = EliminateGrid.Step(exitData.direction) * (EdgeOffset / EliminateConstant.GRID_SIDE_SIZE);
        exitGO.LocalAngle = EliminatePortal.Turn(exitData.direction);
        IsLow = exitGO.Position.Y < LowestPlace || MathF.Abs(exitGO.Position.X) > WidestPlace;
        exitGO.Find("show")?.SetActive(!IsLow);
        exitGO.Find("low")?.SetActive(IsLow);
        manager.State.Counted += target =>
        {
            if (target.Done && Exit(target.Type) && !outTypesMap.Any(manager.IsTarget)) Basket?.Find("way")?.ScaleTo(0, 0.4f).Ease(Ease.InBack);
        };
    }

    /// <summary>A lower basket hangs where a full one would reach over the boosters or off the screen.</summary>
    internal bool IsLow { get; private set; }

    /// <summary>Its picture.</summary>
    internal SceneObject? Basket => exitGO?.Children.FirstOrDefault(static picture => picture.ActiveSelf);

    /// <summary>Something drops into the basket.</summary>
    public void Catch() => Basket?.Get<Animator>()?.Play("catch");

    public bool Exit(EliminateItem exitItem) => Exit(exitItem.GetItemType()) && exitItem.MayExit;

    public bool Exit(EliminateItemType itemType) => outTypesMap.Contains(itemType);
}
