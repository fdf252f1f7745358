/*
 * Places items that span several cells: one controller holds the state, and a listener in each
 * covered cell points back to it. InitialItemControllers goes through the records; kinds with
 * their own Lay set themselves up, the others go through InitialItemController, which places the
 * listeners and then binds them in BindController. Letters are only noted by AddOneLetter and get
 * their listeners later, from the ice already on the board, in IntializeLetterListeners.
 */
using Engine;

namespace EliminateModule;

/// <summary>Items of several cells, with the listener that stands for them in each; and the letters under the ice.</summary>
public sealed partial class EliminatePage
{
    private readonly List<(EliminateItem Letter, EliminateItemType Type)> letters = [];

    private void InitialItemControllers(EliminateItemData[] itemControllers)
    {
        foreach (var record in itemControllers)
            if (Obstacles.Of(record.itemType).Lay is { } lay) lay(this, record, null);
            else if (GridAt(record.gridH, record.gridW) is { } anchor) InitialItemController(record, anchor);
        // Merging waits until the loop is over, so that it sees the parts from all records.
        if (!linkerPaths.IsEmpty) MergeLinkerPath();
        if (!wafers.IsEmpty) MergeWaferBiscuitsPath();
        jigsaw?.SortJigsaws();
    }

    private void InitialItemController(EliminateItemData record, EliminateGrid anchor)
    {
        if (manager.TakeItem(record.itemType) is not { } controller) return;
        // Listeners whose cell or instance is missing drop out. ToArray makes the placing happen
        // here and only once, before the controller is bound.
        var listeners = record.itemListeners.Select(listener => PlaceListener(listener, controller)).OfType<EliminateItem>().ToArray();
        // BindController reads the first listener, so an item without any is given back to the
        // manager instead.
        if (listeners.Length == 0)
        {
            Log.Error($"The {record.itemType} at {record.gridH},{record.gridW} covers no cell.");
            manager.ReleaseItemInstance(controller.Object, null, record.itemType);
            return;
        }
        BindController(controller, listeners, anchor, record.controllerType);
        controller.Read(record);
        AddCollector(record, controller);
    }

    /// <summary>Sets up an item over its listeners, which stand in their cells already. When they fall, all fall as one.</summary>
    internal void BindController(EliminateItem controller, EliminateItem[] listeners, EliminateGrid anchor, EliminateItemType controlType)
    {
        controller.InitialItem(anchor);
        controller.SetSortingOrder(anchor.hIndex, anchor.wIndex);
        controller.SetItemListeners(listeners, controlType);
        // The first listener decides for the whole item whether it falls.
        if (!listeners[0].enableFall) return;
        var block = new EliminateMove.ControllerMove();
        // Initialize finds the controller through the listener and the other parts through the
        // controller, so both links and the parts' cells must be set before.
        block.Initialize(listeners[0]);
        controller.SetControllerMove(block);
    }

    private EliminateItem? PlaceListener(EliminateItemData record, EliminateItem controller)
    {
        // The cell is checked first, so no instance is taken for a place outside the board.
        if (GridAt(record.gridH, record.gridW) is not { } cell || manager.TakeItem(record.itemType) is not { } listener) return null;
        // A cell's layer holds one item, so the one already there goes back to the manager before
        // the listener takes its place.
        if (cell.GetItemInLayer(listener.layer) is { } old) manager.ReleaseItemInstance(old.Object, old, old.itemType);
        cell.ReplaceItem(listener, shouldReset: true);
        listener.SetItemController(controller);
        return listener;
    }

    /// <summary>Makes a collector of an item whose record says what it takes.</summary>
    internal void AddCollector(EliminateItemData record, EliminateItem item)
    {
        if (record.collectData.collectType is EliminateItemType.None or EliminateItemType.Jigsaw) return;
        item.SetCollector(record);
        // Stored under the record's anchor cell only, not under each cell that the item covers.
        collectors[record.gridH, record.gridW] = item;
    }

    /// <summary>A letter gets its listeners once all the ice is there.</summary>
    public void AddOneLetter(EliminateItem letter, EliminateItemType letterType) => letters.Add((letter, letterType));

    private void IntializeLetterListeners()
    {
        foreach (var (letter, type) in letters)
        {
            var (_, columns, rows) = Obstacles.Of(type).Cells;
            var ice = from row in Enumerable.Range(0, rows)
                      from column in Enumerable.Range(0, columns)
                      let cover = letter.GetContainGrid()!.Neighbor(-row, column)?.items.FirstOrDefault(item => item?.itemType is EliminateItemType.UnderGrass1 or EliminateItemType.UnderGrass2)
                      where cover is not null
                      select cover;
            // Runs the query once, so the loop and SetItemListeners work on the same array.
            EliminateItem[] listeners = [.. ice];
            foreach (var cover in listeners) cover.SetItemController(letter);
            if (listeners.Length > 0) letter.SetItemListeners(listeners, type);
            else Log.Error($"<color=red>冰下果冻小熊[{letter.GetContainGrid()!.hIndex},{letter.GetContainGrid()!.wIndex}]没有覆盖的冰块！</color>");
        }
    }
}
