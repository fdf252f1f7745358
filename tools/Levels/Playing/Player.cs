using Engine;
using EliminateModule;

namespace Levels.Playing;

/// <summary>Chooses moves on a board at rest. Its dice are its own, so that the game's fall the same whoever plays.</summary>
internal abstract class Player(int seed)
{
    protected RandomSource Dice { get; } = new((ulong)seed + 1000);

    /// <summary>None when there is nothing to do.</summary>
    public abstract Move? Choose(LevelInPlay game);

    /// <summary>All swaps that the board allows, and taps on specials.</summary>
    protected static IEnumerable<Move> Allowed(LevelInPlay game)
    {
        foreach (var cell in game.Cells)
        {
            if (cell.CanDoubleTap() && game.Manager.Combine(cell.GetMatchItem(), null).reactType != EliminateReactType.none) yield return new(cell, null);
            foreach (var next in (EliminateGrid?[])[game.CellAt(cell.hIndex + 1, cell.wIndex), game.CellAt(cell.hIndex, cell.wIndex + 1)])
                if (next is not null && game.Manager.IsSwitch(cell, next)) yield return new(cell, next);
        }
    }

    /// <summary>How many swaps the player can choose from.</summary>
    public static int Swaps(LevelInPlay game)
    {
        var view = new BoardView(game);
        return Allowed(game).Count(move => move.To is not null && view.DoesSomething(move));
    }
}
