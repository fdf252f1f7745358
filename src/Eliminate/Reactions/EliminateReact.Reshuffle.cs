using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Plays a reshuffle. The cells have their new pieces at once; the pictures step back, cross the board and settle.</summary>
public sealed partial class EliminateReact
{
    private const float ReshuffleDelay = 0.3f;

    /// <summary>How far a piece steps back before it starts, and runs past its end.</summary>
    private const float Overshoot = 0.3f * CellSize;

    private Routine? refreshing;

    /// <summary>From the step in which it starts: a flag that is raised anew in each would leave a step in which one could swap.</summary>
    public bool IsRefreshing() => refreshing is { Ended: false };

    public void RefreshGrids(List<EliminateRefreshInfo> refreshList) =>
        refreshing = StartRoutine(Refreshing(refreshList.ConvertAll(move => (new HeldItem(move.item!), move.fromG is null, move.toG))));

    private IEnumerator<Wait> Refreshing(List<(HeldItem Piece, bool IsNew, EliminateGrid? To)> plan)
    {
        yield return Wait.Seconds(ReshuffleDelay);

        // What still ran when the player shuffled may have destroyed pieces or made specials since.
        plan.RemoveAll(move => !(move.IsNew ? move.Piece.Same : move.Piece.Alive));
        int index = ReactionCount();
        foreach (var (piece, isNew, to) in plan)
            if (to is null) piece.Item.ForceDestroy(index);
            else if (!isNew) piece.Item.GetContainGrid()!.RemoveItem(piece.Item, true);

        var moves = new List<Crossing>();
        foreach (var (piece, isNew, to) in plan)
        {
            var item = piece.Item;
            if (to is null) continue;
            if (to.GetMatchItem() is { dying: false })
            {
                if (isNew) manager.ReleaseItemInstance(item.Object, null, item.itemType);
                else item.ForceDestroy(index);
                continue;
            }
            var from = item.GetContainGrid();
            to.ReplaceItem(item, isNew, true, true);
            if (!isNew) moves.Add(new Crossing(piece, from!.Object.Position, to));
            else if (to.DyeItem() is { } dyed) manager.GridDye(dyed);
        }

        (float Speed, Func<Crossing, Vector2> Start, Func<Crossing, Vector2> End)[] strokes =
        [
            (5, move => move.Start, move => move.Start - move.Step),
            (2, move => move.Start - move.Step, move => move.Target + move.Step),
            (7, move => move.Target + move.Step, move => move.Target),
        ];
        foreach (var (speed, start, end) in strokes)
        {
            for (float rate = 0; rate < 1; rate += Scene.Clock.StepTime * speed)
            {
                foreach (var move in moves) move.Place(Vector2.Lerp(start(move), end(move), rate));
                yield return Wait.Step;
            }
            foreach (var move in moves) move.Place(end(move));
            if (speed != strokes[^1].Speed) yield return Wait.Step;
        }
        foreach (var move in moves)
            if (move.To.DyeItem() is { } dyed) manager.GridDye(dyed);
        manager.OnRefreshComplete();
    }

    private sealed class Crossing(HeldItem piece, Vector3 from, EliminateGrid to)
    {
        public readonly EliminateGrid To = to;
        public readonly Vector2 Start = new(from.X, from.Y);
        public readonly Vector2 Target = new(to.Object.Position.X, to.Object.Position.Y);

        /// <summary>A short way towards the target; none for a piece that keeps its cell.</summary>
        public Vector2 Step => Vector2.Distance(Start, Target) <= 0.00001f ? Vector2.Zero : Overshoot * Vector2.Normalize(Target - Start);

        public void Place(Vector2 position)
        {
            if (piece.Alive) piece.Item.Object.Position = new Vector3(position, 0);
        }
    }
}
