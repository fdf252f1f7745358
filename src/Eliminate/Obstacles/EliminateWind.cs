using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// Turns the way in which pieces fall, back and forth every few seconds, and blows arrows over the board to show it: from where pieces
/// come to where they end.
/// </summary>
public sealed class EliminateWind : Component
{
    private const float gridWaveDelayStep = 0.1f;
    private const float showWindInterval = 10;

    /// <summary>For how long one arrow is seen.</summary>
    private const float ArrowTime = 1;

    /// <summary>From the middle of the top row to that of the sign.</summary>
    private const float SignHeight = 1.13f * EliminateConstant.GRID_SIDE_SIZE;

    private static readonly Curve alphas = Curve.Smooth((0, 0), (0.4f, 0.4f), (0.7f, 0.1f), (1, 0));
    private static readonly Curve moves = Curve.Smooth((0, -1), (0.5f, 0), (1, 1));
    private static readonly Curve scales = Curve.Smooth((0, 0.5f), (0.5f, 0.8f), (1, 0.5f));

    private EliminateManager manager = null!;
    private Arrow[] arrows = [];
    private bool isJustShow;
    private float timeInterval;
    private float currentTime;

    /// <summary>The ways in force: 0 the cells' own, 1 those of the wind.</summary>
    private int waveIndex;

    private float showTimeSinceLast;

    /// <summary>The ways have changed since the last show.</summary>
    private bool changeShow;

    private Routine? show;

    /// <summary>None when the wind never turns.</summary>
    public EliminateWindSign? Sign { get; private set; }

    /// <param name="windData">The page's wind.</param>
    /// <param name="grids">The page's cells, which know their own ways.</param>
    /// <param name="manager">The level manager.</param>
    /// <param name="windShowRoot">Where the arrows hang.</param>
    public void InitialWind(EliminateWindData windData, EliminateGrid?[,] grids, EliminateManager manager, SceneObject windShowRoot)
    {
        this.manager = manager;
        isJustShow = windData.isJustShow;
        timeInterval = currentTime = windData.timeInterval;
        showTimeSinceLast = 2 * showWindInterval; // the first show comes at once
        var cells = grids.OfType<EliminateGrid>().ToArray();
        var own = cells.ToDictionary(cell => cell, cell => cell.GetCurrentDirection());
        var other = isJustShow ? own : cells.ToDictionary(cell => cell, cell => windData.H0[cell.hIndex].W[cell.wIndex]);
        var (ownDelays, otherDelays) = (CountWindShowDelays(own), CountWindShowDelays(other));
        arrows = [.. cells.Select(cell => new Arrow(cell, manager.GetInstance(EliminateConstant.GRID_WIND), [own[cell], other[cell]], [ownDelays[cell], otherDelays[cell]]))];
        foreach (var arrow in arrows) arrow.HangUnder(windShowRoot);
        if (!isJustShow) HangSign(cells);
    }

    private void HangSign(EliminateGrid[] cells)
    {
        if (manager.GetInstance(EliminateConstant.GRID_WIND_SIGN) is not { } item) return;
        item.SetParent(Object, keepWorld: false);
        var places = Array.ConvertAll(cells, cell => cell.Object.Position);
        item.Position = new Vector3((places.Min(place => place.X) + places.Max(place => place.X)) / 2, places.Max(place => place.Y) + SignHeight, 0);
        Sign = item.Get<EliminateWindSign>();
        TurnSign();
    }

    private void TurnSign()
    {
        if (Array.Find(arrows, arrow => arrow.Ways[0] != arrow.Ways[1]) is { } turning) Sign?.Turn(turning.Ways[waveIndex], turning.Ways[1 - waveIndex]);
    }

    /// <summary>
    /// Seconds after which each cell's arrow starts, one step after those of the cells from which pieces fall there. All flows begin with
    /// whatever is first on the board.
    /// </summary>
    private static Dictionary<EliminateGrid, float> CountWindShowDelays(Dictionary<EliminateGrid, EliminateDirection> ways)
    {
        var fathers = ways.Keys.ToDictionary(cell => cell, _ => new List<EliminateGrid>());
        foreach (var cell in ways.Keys)
            foreach (var child in Children(cell)) fathers[child].Add(cell);

        var levels = new Dictionary<EliminateGrid, int>();
        var queue = new Queue<EliminateGrid>();
        foreach (var first in ways.Keys)
        {
            Visit(first, 0);
            while (queue.TryDequeue(out var cell))
            {
                foreach (var father in fathers[cell]) Visit(father, levels[cell] - 1);
                foreach (var child in Children(cell)) Visit(child, levels[cell] + 1);
            }
        }
        int lowest = levels.Values.DefaultIfEmpty().Min();
        return levels.ToDictionary(entry => entry.Key, entry => gridWaveDelayStep * (entry.Value - lowest));

        IEnumerable<EliminateGrid> Children(EliminateGrid cell) =>
            ways[cell] == EliminateDirection.None ? [] : Enumerable.Range(0, 3).Select(next => cell.directionGrids[(int)ways[cell], next]).OfType<EliminateGrid>();

        void Visit(EliminateGrid cell, int level)
        {
            if (levels.TryAdd(cell, level)) queue.Enqueue(cell);
        }
    }

    /// <summary>Comes in every step of the running level. True when pieces fall another way from now on.</summary>
    public bool WindChangeDirection()
    {
        if (isJustShow) return false;
        currentTime -= Scene.Clock.StepTime;
        Sign?.Count(currentTime, timeInterval);
        if (currentTime > 0) return false;
        waveIndex = 1 - waveIndex;
        currentTime = timeInterval;
        foreach (var arrow in arrows) arrow.Cell.ChangeDirection(arrow.Ways[waveIndex]);
        TurnSign();
        return changeShow = true;
    }

    /// <summary>Shows the wind when it has turned, and from time to time. A show that runs is never cut short.</summary>
    public void ShowWind()
    {
        bool running = show is { Ended: false };
        if (changeShow)
        {
            if (running) return;
            changeShow = false;
        }
        else if ((showTimeSinceLast += Scene.Clock.StepTime) < showWindInterval) return;
        showTimeSinceLast = 0;
        if (!running) show = StartRoutine(Blow());
    }

    /// <summary>By which an arrow that points up is turned.</summary>
    internal static float Angle(EliminateDirection way) => way switch
    {
        EliminateDirection.Down => 180,
        EliminateDirection.Left => 90,
        EliminateDirection.Right => -90,
        _ => 0,
    };

    private IEnumerator<Wait> Blow()
    {
        manager.PlaySound(EliminateSoundType.Wind, default);
        int wave = waveIndex;
        float end = arrows.Select(arrow => arrow.Delays[wave]).DefaultIfEmpty().Max() + ArrowTime;
        bool isNew = manager.tutoral?.TeachesPage == true;
        foreach (var arrow in arrows) arrow.Turn(wave, isNew);
        for (float time = 0; time < end; time += Scene.Clock.StepTime)
        {
            foreach (var arrow in arrows) arrow.Fly(time - arrow.Delays[wave]);
            yield return Wait.Step;
        }
        foreach (var arrow in arrows) arrow.Hide();
    }

    /// <summary>A cell's arrow, which points up as it is drawn, with the cell's way and the arrow's delay for either wind.</summary>
    private sealed class Arrow(EliminateGrid cell, SceneObject? item, EliminateDirection[] ways, float[] delays)
    {
        private readonly SceneObject? picture = item?.Find("show");
        private readonly SceneObject? bold = item?.Find("show/bold");
        private readonly SpriteRenderer? renderer = item?.Find("show")?.Get<SpriteRenderer>();

        public EliminateGrid Cell => cell;

        public EliminateDirection[] Ways => ways;

        public float[] Delays => delays;

        public void HangUnder(SceneObject root)
        {
            if (item is null) return;
            item.SetParent(root, keepWorld: false);
            item.Position = cell.Object.Position;
            Hide();
        }

        /// <param name="wave">Which wind blows.</param>
        /// <param name="isBold">For who sees it for the first time. Later nothing may hide the pieces.</param>
        public void Turn(int wave, bool isBold)
        {
            if (item is not null && ways[wave] != EliminateDirection.None) item.Angle = Angle(ways[wave]);
            bold?.SetActive(isBold);
        }

        public void Fly(float time)
        {
            bool seen = time is >= 0 and <= ArrowTime;
            item?.SetActive(seen);
            if (!seen || picture is null) return;
            if (renderer is not null) renderer.Color = renderer.Color.WithAlpha(alphas.Evaluate(time));
            picture.LocalPosition = new Vector3(0, moves.Evaluate(time), 0);
            float scale = scales.Evaluate(time);
            picture.LocalScale = new Vector3(scale, scale, 1);
        }

        public void Hide() => item?.SetActive(false);
    }
}
