using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>
/// Plays into a line of cells beside it, one more after every move, and holds their pieces fast. A hit on it or on one of these cells
/// silences it; then all phonographs wait for the next move.
/// </summary>
public sealed class EliminatePhonograph : Component, IUpdate
{
    // Set by the template.
    public EliminateDirection growDirection = EliminateDirection.None;
    public SceneObject? disk;
    public float diskRotateSpeed = 90;

    /// <summary>Large while it plays.</summary>
    public SceneObject? horn;

    /// <summary>Notes that scatter when it falls silent.</summary>
    public ParticleSystem? scattered;

    public LineRenderer[] lines = [];

    /// <summary>Lies over the held pieces; it shines when one is tried.</summary>
    public LineRenderer? veil;

    /// <summary>How much of the lines is seen, by the number of covered cells.</summary>
    public float[] lineAlphaRates = [];

    public float lineAlphaChangeSpeed = 0.5f;
    public float lineAlphaHideSpeed = 2;
    public float lineEdgeFadeRate = 0.1f;
    public SceneObject[] notes = [];

    /// <summary>The last note that is seen, by the number of covered cells; −1 for none.</summary>
    public int[] GRIDtoNOTE = [];

    public float noteWaveRange = 0.1f;
    public float noteWaveSpeed = 0.2f;
    public float noteAlphaChangeSpeed = 2;

    private const float RestingHorn = 0.7f, LoudHorn = 1.35f, Veil = 0.3f, VeilTried = 0.65f;

    private EliminateManager manager = null!;
    private EliminateGrid grid = null!;
    private EliminateGrid[] lineGrids = [];
    private int gridCount;
    private float lineRate;
    private Routine? lineRoutine;
    private Note[] noteMoves = [];

    private EliminatePage Page => grid.GetParentPage();

    public void Initialize(EliminateManager manager, EliminateGrid belongedGrid)
    {
        if (grid is not null) Page.RemoveOnGridDestroyListener(OnGridDestroyed);
        (this.manager, grid, gridCount) = (manager, belongedGrid, 0);
        Page.AddOnGridDestroyListener(OnGridDestroyed);
        var line = new List<EliminateGrid>();
        if (growDirection != EliminateDirection.None)
            for (var next = grid.Neighbor(growDirection); next is not null; next = next.Neighbor(growDirection)) line.Add(next);
        lineGrids = [.. line];
        lineRate = 0;
        LineSetAlphaRate();
        NoteInitialize();
        horn?.KillTweens();
        if (horn is not null) horn.LocalScale = Vector3.One * RestingHorn;
    }

    /// <summary>Covers what its record says it covers at the start, once all pieces stand.</summary>
    public IEnumerator<Wait> InitializeGridCount(EliminateGrid[] path)
    {
        yield return Wait.Step;
        for (int count = Array.FindLastIndex(lineGrids, path.Contains) + 1; count > 0; count--) ChangeGridCount(1, false);
    }

    /// <summary>Some cell of the page was hit.</summary>
    public void OnGridDestroyed(int h, int w)
    {
        if (gridCount == 0 || !Array.Exists([grid, .. lineGrids.AsSpan(0, gridCount)], cell => (cell.hIndex, cell.wIndex) == (h, w))) return;
        ChangeGridCount(-1, true);
        Page.isSomePhonographDestroyed = true;
    }

    /// <summary>The end of a move</summary>
    public void InteractionDone()
    {
        if (!Page.isSomePhonographDestroyed) ChangeGridCount(1, true);
    }

    /// <summary>Covers one more cell, if its piece can be held; or with a negative count sets all of them free.</summary>
    public void ChangeGridCount(int count, bool playSpreadAnimation)
    {
        if (count < 0 ? gridCount == 0 : gridCount == lineGrids.Length) return;
        if (count < 0)
        {
            gridCount = 0;
            scattered?.Play();
            foreach (var cell in lineGrids) Hold(cell, false);
            manager.CheckFall(); // meanwhile the ground may have gone from under them
        }
        else if (lineGrids[gridCount] is var next && !next.IsFallFreezed() && next.GetMatchItem() is { enableFall: true })
        {
            Hold(next, true);
            gridCount++;
        }
        manager.PlaySound(count < 0 ? EliminateSoundType.PhotographShrink : EliminateSoundType.PhonographSpread, Object.Position);
        LineChangeAlpha(gridCount, playSpreadAnimation);
        NoteChangeCount(gridCount);
        Blow();
    }

    private void Blow()
    {
        if (horn is null) return;
        horn.KillTweens();
        if (gridCount == 0) horn.ScaleTo(RestingHorn, 0.25f).Ease(Ease.OutQuad);
        else new Sequence(horn).Append(horn.ScaleTo(LoudHorn, 0.12f)).Append(horn.ScaleTo(1, 0.2f).Ease(Ease.InOutQuad));
    }

    /// <summary>The player tries to move a piece that it holds.</summary>
    private void Insist()
    {
        Blow();
        if (veil is not null) Tween.Number(VeilTried, Veil, 0.5f, value => veil.Opacity = value, veil.Object);
    }

    private void Hold(EliminateGrid cell, bool held)
    {
        cell.Refused = held ? Insist : null;
        cell.SetEnableSwitch(!held);
        cell.SetEnableDoubleTap(!held);
        cell.SetEnableInDisableOut(held);
    }

    private void LineChangeAlpha(int index, bool playSpreadAnimation)
    {
        float target = index < lineAlphaRates.Length ? lineAlphaRates[index] : 1;
        lineRoutine?.Stop();
        if (playSpreadAnimation) lineRoutine = StartRoutine(LineAlphaChanging(target));
        else
        {
            lineRate = target;
            LineSetAlphaRate();
        }
    }

    private IEnumerator<Wait> LineAlphaChanging(float targetRate)
    {
        while (lineRate != targetRate)
        {
            lineRate = targetRate > lineRate
                ? Math.Min(lineRate + Scene.Clock.StepTime * lineAlphaChangeSpeed, targetRate)
                : Math.Max(lineRate - Scene.Clock.StepTime * lineAlphaHideSpeed, targetRate);
            LineSetAlphaRate();
            yield return Wait.Step;
        }
    }

    /// <summary>Shows the lines from their start on, with a soft edge at both ends.</summary>
    private void LineSetAlphaRate()
    {
        float fade = lineEdgeFadeRate;
        List<(float, float)> alphas = [(0, 0)];
        if (lineRate > fade) alphas.Add((fade, 1));
        alphas.Add((lineRate, Math.Min(lineRate / fade, 1)));
        if (lineRate + fade < 1) alphas.Add((lineRate + fade, 0));
        alphas.Add((1, 0));
        foreach (var line in lines) line.SetAlphas(alphas);
    }

    private void NoteInitialize()
    {
        if (noteMoves.Length == 0) noteMoves = Array.ConvertAll(notes, note => new Note(note, this));
        foreach (var note in noteMoves) note.Hide();
    }

    private void NoteChangeCount(int index)
    {
        int last = index < GRIDtoNOTE.Length ? GRIDtoNOTE[index] : notes.Length - 1;
        for (int i = 0; i < noteMoves.Length; i++) noteMoves[i].IsShown = i <= last;
    }

    void IUpdate.Update()
    {
        float step = Scene.Clock.StepTime;
        if (disk is not null) disk.LocalAngle = (disk.LocalAngle + step * diskRotateSpeed) % 360;
        foreach (var note in noteMoves) note.Move(step);
    }

    /// <summary>Bobs up and down, and fades in and out.</summary>
    private sealed class Note(SceneObject item, EliminatePhonograph owner)
    {
        private readonly SpriteRenderer? picture = item.Get<SpriteRenderer>();
        private readonly float range = owner.noteWaveRange * (1 + 0.3f * owner.Scene.ShowRandom.Unit());
        private readonly float speed = owner.noteWaveSpeed * (1 + 0.2f * owner.Scene.ShowRandom.Unit());
        private readonly Vector3 middle = item.LocalPosition;
        private float height = owner.noteWaveRange * owner.Scene.ShowRandom.Between(-1f, 1f);
        private int direction = owner.Scene.ShowRandom.Below(2) * 2 - 1;
        private float alpha;

        public bool IsShown { get; set; }

        public void Hide()
        {
            (IsShown, alpha) = (false, 0);
            item.SetActive(false);
        }

        public void Move(float step)
        {
            alpha = Math.Clamp(alpha + (IsShown ? step : -step) * owner.noteAlphaChangeSpeed, 0, 1);
            item.SetActive(alpha > 0);
            if (alpha == 0) return;
            if (picture is not null) picture.Color = Color.White.WithAlpha(alpha);
            height += speed * direction * step;
            if (MathF.Abs(height) > range) direction = height > 0 ? -1 : 1;
            item.LocalPosition = middle + new Vector3(0, height, 0);
        }
    }
}
