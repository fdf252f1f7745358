namespace EliminateModule;

/// <summary>Row and column clearers. Holes don't stop them; stoppers do, and are hit.</summary>
public sealed partial class EliminateReact
{
    private static readonly Line rowLine = new(0, 1, [0, 0.08f, 0.13f, 0.2f, 0.23f, 0.27f, 0.31f, 0.35f, 0.4f, 0.5f],
        EliminateItemType.Horizon, ScreenShakeArea.Horizon, EliminateConstant.PARTICLE_LINE_HORIZON, EliminateConstant.PARTICLE_LINE_HORIZON_LOW);

    private static readonly Line columnLine = new(1, 0, [0, 0, 0.15f, 0.23f, 0.3f, 0.36f, 0.41f, 0.46f, 0.51f, 0.56f, 0.61f, 0.66f, 0.71f],
        EliminateItemType.Vertical, ScreenShakeArea.Vertical, EliminateConstant.PARTICLE_LINE_VERTICAL, EliminateConstant.PARTICLE_LINE_VERTICAL_LOW);

    private bool ShowsLightEffects => manager.devicePerformanceLevel == DevicePerformanceLevel.Low;

    public void HorizonReaction(EliminateReactInfo reactInfo, Action? onComplete)
    {
        var cell = TakeOffBoard(reactInfo.propItem!, 1, out _);
        HorizonReaction(cell.hIndex, cell.wIndex, true, onComplete);
    }

    public void HorizonReaction(int centerH, int centerW, bool shouldPlaySound, Action? onComplete) =>
        LineReaction(rowLine, centerH, centerW, shouldPlaySound, onComplete);

    public void VerticalReaction(EliminateReactInfo reactInfo, Action? onComplete)
    {
        var cell = TakeOffBoard(reactInfo.propItem!, 1, out _);
        VerticalReaction(cell.hIndex, cell.wIndex, true, onComplete);
    }

    public void VerticalReaction(int centerH, int centerW, bool shouldPlaySound, Action? onComplete) =>
        LineReaction(columnLine, centerH, centerW, shouldPlaySound, onComplete);

    /// <summary>Removes the special that fires and answers where it stood. In bonus time it gives that many coins.</summary>
    private EliminateGrid TakeOffBoard(EliminateItem special, int bonus, out int reactionIndex)
    {
        var (cell, position) = (special.GetContainGrid()!, special.Object.Position);
        special.UnLockItem();
        reactionIndex = ReactionCount();
        if (DestroyPropItem(special, reactionIndex)) AddBonusCountAfterPropReact(bonus, position);
        return cell;
    }

    private void LineReaction(Line line, int centerH, int centerW, bool shouldPlaySound, Action? onComplete)
    {
        var center = manager.GetGridPosition(centerH, centerW);
        if (shouldPlaySound) manager.PlaySound(EliminateSoundType.Line, center);
        if (manager.GetCurrentGrids() is not { } grids)
        {
            onComplete?.Invoke();
            return;
        }
        var (forward, back) = (Scan(1), Scan(-1));
        int[] offsets = Offsets(forward.Reach, back.Reach);
        if (Array.Exists(offsets, offset => At(offset) is not null)) // a line and a bomb at the edge also fire beside the board
            ShowBaseParticle(ShowsLightEffects ? line.LightEffect : line.Effect, center, distance: ArmLength(forward), oppositeDistance: ArmLength(back));

        var grass = new bool[offsets.Length]; // it runs outwards from the first cell that has some
        for (int i = 0; i < offsets.Length; i++)
        {
            bool arrives = i > 0 && grass[Math.Abs(offsets[i]) == 1 ? 0 : i - 1];
            grass[i] = arrives || At(offsets[i])?.ExistGrass() == true;
        }
        // Walls on the page's edge have their other side out there.
        var walls = Pattern(Offsets(forward.Stopped ? forward.Reach : line.Limit, back.Stopped ? back.Reach : line.Limit));
        DestroyCoveredClapBoards(walls.Offsets, walls.Delays, centerH, centerW);
        manager.ShakeScreen(line.Shake);
        var hits = Pattern(offsets);
        SpreadPropEffect(hits.Offsets, hits.Delays, hits.Waves, grass, centerH, centerW, line.Type, true, ReactionCount(), false, _ => onComplete?.Invoke());

        (int H, int W) Place(int offset) => (centerH + offset * line.Up, centerW + offset * line.Right);

        EliminateGrid? At(int offset) => Place(offset) is var (h, w) && IsOnPage(h, w) ? grids[h, w] : null;

        (int Reach, bool Stopped) Scan(int direction)
        {
            for (int distance = 1; distance <= line.Limit; distance++)
            {
                var (h, w) = Place(direction * distance);
                if (!IsOnPage(h, w)) return (distance - 1, false);
                if (grids[h, w]?.ExistLineStopper() == true) return (distance, true);
            }
            return (line.Limit, false);
        }

        BlastPattern Pattern(int[] along) => BlastPattern.Of(along.Select(offset => (offset * line.Up, offset * line.Right, line.Delays[Math.Abs(offset)], 1f)));
    }

    private static int[] Offsets(int forward, int back) => [0, .. Enumerable.Range(1, forward), .. Enumerable.Range(1, back).Select(distance => -distance)];

    private static float ArmLength((int Reach, bool Stopped) side) => side.Stopped ? (side.Reach - 1) * CellSize : float.MaxValue;

    /// <param name="Up">1 when it runs up and down.</param>
    /// <param name="Right">1 when it runs to the sides.</param>
    /// <param name="Delays">Seconds until a cell is hit, by its distance.</param>
    /// <param name="Type">The special.</param>
    /// <param name="Shake">How the screen shakes.</param>
    /// <param name="Effect">What shows.</param>
    /// <param name="LightEffect">What shows on slow devices.</param>
    private sealed record Line(int Up, int Right, float[] Delays, EliminateItemType Type, ScreenShakeArea Shake, string Effect, string LightEffect)
    {
        public int Limit => Delays.Length - 1;
    }
}
