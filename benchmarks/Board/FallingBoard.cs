/*
 * Keeps a level in play whose manager is switched off once the board has settled, so that gravity
 * runs only when a caller asks for it. Callers empty cells with ClearOneIn, then take turns with
 * Fall and Step while IsFalling holds. Settle runs that same loop for callers who have nothing to
 * time in it.
 */
using Levels.Playing;
using static EliminateModule.EliminateItemType;

namespace EliminateModule.Benchmarks;

/// <summary>A full board whose pieces only fall: nothing matches, and gravity works when it is asked.</summary>
internal sealed class FallingBoard : IDisposable
{
    private readonly LevelInPlay game;

    public FallingBoard()
    {
        string full = string.Join('\n', Enumerable.Repeat(".........", EliminateConstant.MAX_GRID_HEIGHT));
        game = new LevelInPlay(new LevelBuilder(20).Page(full, page => page.Spawn(Match1, Match2, Match3, Match4, Match5)).Target(Match1, 99).ToText(), seed: 1);
        game.Settle();
        game.Manager.Enabled = false;
    }

    public EliminateManager Manager => game.Manager;

    /// <summary>
    /// Pieces on their way count even when no check is pending, so a loop on this ends only when
    /// both have stopped.
    /// </summary>
    public bool IsFalling => Manager.shouldCheckFall || game.Cells.Any(cell => cell.IsFallLocked() || cell.IsGridBusyWithNoMissleInfo());

    /// <summary>Takes about one piece in so many off the board.</summary>
    public void ClearOneIn(int part, Random random)
    {
        foreach (var cell in game.Cells)
            if (random.Next(part) == 0 && cell.GetMatchItem() is { } piece)
            {
                cell.RemoveItem(piece, true);
                Manager.ReleaseItemInstance(piece.Object, piece, piece.itemType);
            }
        Manager.CheckFall(false);
    }

    public void Fall() => Manager.mover!.CheckFalling();

    public void Step() => game.Scene.Step();

    public void Settle()
    {
        while (IsFalling)
        {
            Fall();
            Step();
        }
    }

    public void Dispose() => game.Dispose();
}
