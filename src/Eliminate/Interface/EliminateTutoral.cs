using Engine;

namespace EliminateModule;

/// <summary>
/// The lesson of a page, in waves. While one is active only its cells and its booster may be used. The level manager shows the next
/// wave when the player has done what the last one asked for.
/// </summary>
public sealed partial class EliminateTutoral : Component
{
    private int waveCount;
    private EliminateTutoralData.TutoralWave[] waves = [];
    private EliminateManager manager = null!;
    private EliminateCoverUI coverUI = null!;
    private EliminateGrid[] interGrids = [];
    private EliminateGrid[] showGrids = [];
    private readonly bool[,] allShowGrids = NewMap(); // of all pages so far
    private readonly bool[,] missleGrids = NewMap(); // where missiles must not go
    private bool enableTutoral = true;
    private bool tutoralForbidInteraction;

    private EliminateTutoralData.TutoralWave? Wave => enableTutoral && waveCount < waves.Length ? waves[waveCount] : null;

    private static bool[,] NewMap() => new bool[EliminateConstant.MAX_GRID_HEIGHT, EliminateConstant.MAX_GRID_WIDTH];

    /// <summary>At the start of each page.</summary>
    public void InitialTutoral(EliminateTutoralData? tutoralData, EliminateManager manager, SceneObject uiCover)
    {
        this.manager = manager;
        waveCount = 0;
        waves = tutoralData?.waves ?? [];
        foreach (var wave in waves)
            for (int i = 0; i < wave.showGridsH.Length; i++) allShowGrids[wave.showGridsH[i], wave.showGridsW[i]] = true;
        told = Array.ConvertAll(waves, ToldBy);
        coverUI = uiCover.Get<EliminateCoverUI>()!;
        coverUI.InitialCoverUI(manager);
        coverUI.HideHandAndArrow();
        FreshTutotalGrids();
        enableTutoral = true;
        tutoralForbidInteraction = false;
    }

    private void FreshTutotalGrids()
    {
        if (waveCount >= waves.Length) return;
        var wave = waves[waveCount];
        interGrids = Cells(wave.interactGridsH, wave.interactGridsW);
        showGrids = Cells(wave.showGridsH, wave.showGridsW);
        for (int h = 0; h < missleGrids.GetLength(0); h++)
            for (int w = 0; w < missleGrids.GetLength(1); w++) missleGrids[h, w] = wave.missleGridH.Length > 0;
        for (int i = 0; i < wave.missleGridH.Length; i++) missleGrids[wave.missleGridH[i], wave.missleGridW[i]] = false;
        FollowSpecial();
    }

    private EliminateGrid[] Cells(int[] rows, int[] columns)
    {
        var grids = manager.GetCurrentGrids();
        return [.. rows.Zip(columns, (h, w) => grids?[h, w]).OfType<EliminateGrid>()];
    }

    public void NextTutoral()
    {
        do
        {
            if (++waveCount == waves.Length && enableTutoral) manager.OnLessonDone();
            FreshTutotalGrids();
        }
        while (!FollowObstacle());
    }

    public void HideTutoral()
    {
        coverUI.HideHandAndArrow();
        coverUI.HideTutoral();
    }

    public void TutoralInteractionDone() => coverUI.HideHandAndArrow();

    public void CloseTutoral()
    {
        HideTutoral();
        StopAllRoutines();
        coverUI.StopAllRoutines();
    }

    public bool ShouldTutoral() => Wave is not null;

    /// <summary>The page as a whole is new to the player, such as a wind that turns. It stays so when all has been said.</summary>
    public bool TeachesPage => enableTutoral && Array.Exists(waves, IsOfPage);

    /// <summary>Asking clears it; a wave that is still waiting to appear raises it in every step.</summary>
    public bool ShouldForbidInteraction()
    {
        bool forbid = tutoralForbidInteraction;
        tutoralForbidInteraction = false;
        return forbid;
    }

    /// <summary>The wave only tells something; any touch dismisses it.</summary>
    public bool IsNoInteractTutoral() => Wave is { uiProp: PropType.None } && interGrids.Length == 0;

    /// <summary>The wave asks for a tap on a special, and there is none.</summary>
    public bool TapsInVain() => Wave is { enableTap: true } && interGrids is [var cell] && !cell.CanDoubleTap();

    /// <summary>The wave asks for a move on the board, and none that it allows does anything.</summary>
    /// <param name="works">Whether the swap of two cells does.</param>
    public bool IsInVain(Func<EliminateGrid, EliminateGrid, bool> works)
    {
        if (Wave is not { uiProp: PropType.None } wave || interGrids.Length == 0) return false;
        if (wave.enableTap && Array.Exists(interGrids, cell => cell.CanDoubleTap())) return false;
        return !Array.Exists(interGrids, from => IsInteractGrid(from, 0, isTap: false)
            && Array.Exists(interGrids, to => IsInteractGrid(to, 1, isTap: false) && works(from, to)));
    }

    /// <param name="order">0 for the cell where a swap starts, 1 for the one where it goes.</param>
    public bool IsInteractGrid(EliminateGrid interGrid, int order, bool isTap)
    {
        if (Wave is not { } wave) return true;
        if (isTap && !wave.enableTap) return false;
        return wave.isInOrder ? order < interGrids.Length && interGrids[order] == interGrid : interGrids.Contains(interGrid);
    }

    public bool IsInteractUIProp(PropType propType) => Wave is not { } wave || wave.uiProp == propType;

    /// <summary>Whether this wave or a later one teaches that booster, also while the tutorial is switched off.</summary>
    public bool ExistUIProp(PropType propType) => waves.Skip(waveCount).Any(wave => wave.uiProp == propType);

    public EliminateGrid[] ShowGrids() => ShouldTutoral() ? showGrids : [];

    public void TutoralAllShowGrids(out bool[,]? allShowGrids) => allShowGrids = ShouldTutoral() ? this.allShowGrids : null;

    public void TutoralMissleGrids(out bool[,]? missleGrids) => missleGrids = ShouldTutoral() ? this.missleGrids : null;

    /// <summary>The swap that the wave asks for, to be hinted on the board too.</summary>
    public EliminateHintInfo? TutoralHintInfo() => !ShouldTutoral() || interGrids.Length == 0 ? null : new()
    {
        isMatch = true,
        switchFromGrid = interGrids[0],
        switchToGrid = interGrids[Math.Min(1, interGrids.Length - 1)],
        otherGrids = showGrids,
        hand = Drag is null ? null : () => coverUI.HandRound,
    };

    public void SetTutoralEnable(bool enable) => enableTutoral = enable;
}
