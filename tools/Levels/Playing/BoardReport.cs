using System.Text;
using Engine;
using EliminateModule;

namespace Levels.Playing;

/// <summary>What holds a board up, and what is wrong with one at rest.</summary>
internal static class BoardReport
{
    /// <summary>The flags and cells for which the board still waits.</summary>
    public static string Busy(LevelInPlay game)
    {
        var board = game.Manager;
        var report = new StringBuilder();
        Flags("board", ("page change", board.isPageMove), ("start lock", board.startForbidCountDown > 0), ("falls to check", board.shouldCheckFall),
            ("matches to check", board.shouldCheckGridReaction), ("end of move due", board.interactSucceed), ("props placed", board.isSetPreProps),
            ("reshuffle", board.IsRefreshing()), ("hint due", board.shouldHint), ("input off", !board.enableInteraction), ("won", board.isWin), ("lost", board.isLose),
            ("something flies", board.reactions is { somethingFlying: true }), ("swapping", board.reactions is { switching: true }),
            ("hammer up", board.gamingUI is { IsHammerUp: true }),
            ("something forms", board.reactions is { somethingSynthetic: true }), ("something falls", board.mover?.IsSomethingFalling(false) == true),
            ($"{board.waitToGenerateCount} to generate", board.waitToGenerateCount != 0));
        foreach (var cell in game.Cells) Flags($"cell {Move.Place(cell)}", CellFlags(cell));
        report.Append(Drawing(game));
        return report.ToString();

        void Flags(string name, params (string Flag, bool Up)[] flags)
        {
            if (flags.Any(flag => flag.Up)) report.AppendLine($"{name}: {string.Join(", ", flags.Where(flag => flag.Up).Select(flag => flag.Flag))}");
        }
    }

    /// <summary>Promises that a board at rest does not keep.</summary>
    public static List<string> Faults(LevelInPlay game)
    {
        var items = new HashSet<EliminateItem>();
        return [.. game.Cells.SelectMany(cell => CellFaults(cell, items)), .. CountFaults(game, items), .. TargetFaults(game.Manager)];
    }

    /// <param name="items">Gets what stands in the cell.</param>
    private static IEnumerable<string> CellFaults(EliminateGrid cell, HashSet<EliminateItem> items)
    {
        foreach (var (flag, up) in CellFlags(cell))
            if (up) yield return $"cell {Move.Place(cell)}: {flag}";
        for (int layer = 0; layer < cell.items.Length; layer++)
        {
            if (cell.items[layer] is not { } item) continue;
            string name = $"{item.itemType} in {Move.Place(cell)}";
            if (!items.Add(item)) yield return $"{name} stands in two cells";
            if ((int)item.layer != layer) yield return $"{name} belongs to layer {item.layer}, not {(EliminateLayer)layer}";
            if (item.GetContainGrid() != cell) yield return $"{name} believes to be elsewhere";
            if (!item.Exists() || !item.Object.ActiveInHierarchy) yield return $"{name} can't be seen";
            else if ((item.Object.Position - cell.Object.Position).Length() > 0.01f) yield return $"{name} is drawn {item.Object.Position - cell.Object.Position} off its cell";
        }
        if (!cell.CanFallFrom() || cell.GetMatchItem() is not { } piece || piece.GetItemController() is not null) yield break;
        cell.GetNextGrids(out var nexts, out bool[] straight);
        for (int i = 0; i < nexts.Length; i++)
            if (straight[i] && nexts[i].CanFallTo(EliminateLayer.Middle)) yield return $"cell {Move.Place(cell)}: hangs over an empty cell";
    }

    /// <summary>The page keeps count of what is on it.</summary>
    private static IEnumerable<string> CountFaults(LevelInPlay game, HashSet<EliminateItem> items)
    {
        // What is in a bubble stands in no cell itself, nor do most items of several cells.
        items.UnionWith([.. items.SelectMany(item => (EliminateItem?[])[item.BubbleItem, item.GetItemController()]).OfType<EliminateItem>()]);
        var page = game.Manager.currentPage!;
        foreach (var item in page.Object.GetAll<EliminateItem>(includeInactive: false))
            if (!items.Contains(item)) yield return $"{item.itemType} is seen at {item.Object.Position} but stands in no cell";
        var counts = items.CountBy(item => item.itemType).ToDictionary();
        // Each wall stands between two cells, or at the edge.
        counts[EliminateItemType.ClapBoard] = game.Cells.SelectMany(cell => cell.clapBoards).OfType<EliminateClapBoard>().Distinct().Count();
        foreach (var type in Enum.GetValues<EliminateItemType>().Where(type => Obstacles.Of(type).StandsFor == EliminateItemType.None))
            if (page.GetItemCount(type) != counts.GetValueOrDefault(type)) yield return $"{counts.GetValueOrDefault(type)} {type} on the page, but {page.GetItemCount(type)} counted";
    }

    private static IEnumerable<string> TargetFaults(EliminateManager board)
    {
        foreach (var type in board.gamingUI!.GetTargetItemTypes() ?? [])
        {
            int wanted = board.TargetCount(type, true);
            if (wanted != board.TargetCount(type, false)) yield return $"{type} still flies to the status bar";
            if (OnBoard(board, type) is { } there && there != wanted) yield return $"{wanted} {type} to collect, but {there} on the board";
        }
    }

    /// <summary>What there is of a target on this page and those to come; null while more of it may fall in.</summary>
    private static int? OnBoard(EliminateManager board, EliminateItemType target)
    {
        var cells = board.pages!.Skip(board.currentPage!.PageIndex).SelectMany(page => page.GetGrids().OfType<EliminateGrid>()).ToList();
        var kinds = Enum.GetValues<EliminateItemType>().Where(Counts).ToList();
        if (cells.SelectMany(cell => cell.spawners.OfType<EliminateSpawn>()).Any(spawner => kinds.Exists(spawner.CanSpawn))) return null;
        if (target == EliminateItemType.Grass) return cells.Count(cell => !cell.ExistGrass());
        if (target == EliminateItemType.Jigsaw) return null; // it stands in no cell
        var items = cells.SelectMany(cell => cell.items.OfType<EliminateItem>()).Select(item => Counts(item.itemType) ? item : item.GetItemController() ?? item).Distinct().ToList(); // a carpet belongs to the jelly bear below it
        return items.Where(item => Counts(item.itemType) && Releases.Of(target, [item.itemType]) == 0).Sum(Worth)
            + Releases.Of(target, items.Select(item => item.itemType));

        // A hive has the number of ice, but no hit takes it away.
        bool Counts(EliminateItemType type) => Obstacles.CountedAs(type) == target && type is not (>= EliminateItemType.Generator1 and <= EliminateItemType.Generator4);
    }

    /// <summary>Most count once; of some each life does, of wafers each cell.</summary>
    private static int Worth(EliminateItem item) => item.itemType switch
    {
        EliminateItemType.Bulb => item.lifeIndex + 1,
        EliminateItemType.WaferBiscuits => item.GetListeners().Length,
        _ => Math.Max(1, item.targetType.Take(item.lifeIndex + 1).Count(type => type == item.itemType)),
    };

    /// <summary>The pieces from above, as their level draws them; '?' for what has no sign of its own.</summary>
    public static string Drawing(LevelInPlay game)
    {
        var cells = game.Cells.ToDictionary(cell => (cell.hIndex, cell.wIndex));
        if (cells.Count == 0) return "(no page)";
        return string.Join('\n', Enumerable.Range(0, cells.Keys.Max(place => place.hIndex) + 1).Reverse().Select(row =>
            $"{row,3}  " + string.Join(' ', Enumerable.Range(0, cells.Keys.Max(place => place.wIndex) + 1).Select(column => cells.TryGetValue((row, column), out var cell) ? Sign(cell) : '-'))));
    }

    private static char Sign(EliminateGrid cell)
    {
        if (cell.GetMatchItem() is not { } piece) return '0';
        foreach (var (sign, items) in BoardLegend.Items)
            if (items is [var type] && type == piece.GetItemType()) return sign;
        return '?';
    }

    private static (string Flag, bool Up)[] CellFlags(EliminateGrid cell) =>
    [
        ("no pieces may fall in", cell.IsFallLocked()), ("a missile is bound for it", cell.IsMissleLock() || cell.MissleLockCount() != 0),
        ("a special is to be born", cell.IsGenerateLock()),
        .. cell.items.OfType<EliminateItem>().SelectMany(item => ((string, bool)[])
        [
            ($"{item.itemType} dying", item.dying), ($"{item.itemType} switching", item.switching), ($"{item.itemType} animating", item.animating),
            ($"{item.itemType} locked", item.itemLock), ($"{item.itemType} locked in its birth", item.bornFallLock || item.syntheticFallLock),
            ($"{item.itemType} falling", item.falling), ($"{item.itemType} on a belt", item.conveying), ($"{item.itemType} shining", item.exchangeShine),
            ($"{item.itemType} hidden", item.Exists() && !item.Object.ActiveSelf),
        ]),
    ];
}
