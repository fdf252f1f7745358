/*
 * Builds what outlives a level once, in InitialManager, then starts and ends levels on top of it.
 * Show takes the data that LoadLevelData or PreviewLevel left behind, or loads it, makes the parts
 * every page plays with, builds the pages and hands over to StartCurrentPage, which also serves
 * later changes of page. Ending has two stages: CloseAdvance takes the board down, and Close calls
 * it before removing the interface. The stages are tracked by isShowing and isMainClosed, and Show
 * refuses to start until Close has cleared the first. InitialManager has to run before anything
 * else here, since loading and building use its resources and pool.
 */
using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Set-up once a run, the start of a level and of each of its pages, and the way back.</summary>
public sealed partial class EliminateManager
{
    /// <summary>
    /// Seconds that Update counts down after Show before the board begins to play.
    /// </summary>
    private const float StartForbidTime = 1.3f;

    private SceneObject? pageRoot;
    /// <summary>
    /// The times of the last load. Show compares it, together with the level, to decide whether the
    /// loaded data can be used.
    /// </summary>
    private int currentLevelPlayTimes = -1;
    /// <summary>
    /// True while no board stands. It starts true, so closing before the first level finds nothing
    /// to take down.
    /// </summary>
    private bool isMainClosed = true;

    /// <summary>By level and page, for a host that doesn't remember them. Who tries a lost level again has understood them.</summary>
    private readonly HashSet<(int Level, int Page)> lessonsDone = [];

    public EliminateManager InitialManager(Action<float, bool>? OnResourceLoading)
    {
        ComponentTypes.Add(typeof(EliminateManager).Assembly); // the board's templates name its classes
        // Stays off until Show turns it on, and CloseAdvance turns it off again.
        Enabled = false;
        poolRoot = NewSceneObject("pool", Object);
        pool = new EliminatePool();
        pool.InitialManager(poolRoot, this);
        resources = Object.Add<EliminateResource>().InitialManager(OnResourceLoading);
        // Subscribed here because this runs once a run; a second call would add a second handler.
        // The low level is final, see SetDevicePerformanceLevel.
        Scene.Application.LowMemory += () => SetDevicePerformanceLevel(DevicePerformanceLevel.Low);
        EliminateMoveConfig.Instance = Object.Add<EliminateMoveConfig>();
        syntheticCounter = new EliminateSyntheticCounter();
        score = new EliminateScore();
        dynamicStrategyGeneratePropInfor = new DynamicStrategyGeneratePropInfor(this);
        return this;
    }

    public bool LoadLastHalfResource(Action<float, bool>? OnResourceLoading) => resources.LoadLastHalfResource(OnResourceLoading);

    public void SetLoadLevelABData(EliminateResource.LoadLevelABDataDelegate? loadLevelABData) => resources.SetLoadLevelABData(loadLevelABData);

    /// <summary>
    /// Level and times are stored before the load and stay after a failure. The data is null then,
    /// which makes Show load again instead of trusting the matching numbers.
    /// </summary>
    public LoadingState LoadLevelData(int level, int times)
    {
        (currentLevel, currentLevelPlayTimes) = (level, times);
        currentLevelData = resources.LoadLevelData(level, times, playerType, ref subLevelIndex);
        return currentLevelData is null ? LoadingState.LEVEL_DATA_ERROR : LoadingState.OK;
    }

    /// <summary>A level's data before it is shown; none when it can't be loaded. Beside a running level nothing of it is kept.</summary>
    internal EliminateLevelData? PreviewLevel(int level, int times)
    {
        // After CloseAdvance but before Close, isShowing is still true while the board is gone, so
        // the data may be kept then too.
        if (!isShowing || isMainClosed) return LoadLevelData(level, times) == LoadingState.OK ? currentLevelData : null;
        // The loader gets the branch by reference. A local takes it here, so the running level's
        // subLevelIndex can't change.
        int branch = 0;
        return resources.LoadLevelData(level, times, playerType, ref branch);
    }

    /// <summary>Builds a level and starts it. A level that was loaded for its preview is not loaded again.</summary>
    public LoadingState Show(int level, int times, LevelDifficulty difficulty)
    {
        // Also refused between CloseAdvance and Close, as only Close clears isShowing.
        if (isShowing) return LoadingState.AREADY_SHOWING;
        // After a preview of level 12 with times 2, showing 12 with 2 uses that data, while 12
        // with 3 loads afresh. A replay always loads, because CloseAdvance drops the data.
        if (level != currentLevel || times != currentLevelPlayTimes || currentLevelData is null)
        {
            // With a dynamic strategy the level is loaded as attempt 1 whatever times says, and
            // currentLevelPlayTimes then holds 1 as well.
            int attempt = dynamicStrategyType == DynamicStrategy.None ? times : 1;
            if (LoadLevelData(level, attempt) is var state and not LoadingState.OK) return state;
        }
        var data = currentLevelData!;
        levelDifficulty = difficulty;
        // Dropped before the new pages are built; clearing these later would also lose a handler
        // added during the build.
        SkeletonUpdate = null;
        SkeletonLateUpdate = null;
        (isWin, isWinLoop, isWinBonusTimeEnd, isLose, isGivenUp, toldRefreshToMany) = (false, false, false, false, false, false);
        BeginStrategy();
        MakeParts(data);

        syntheticCounter.ResetCounts();
        OnOneInteractionDoneListener = null; // before the pages are built: their spawners listen too
        startForbidCountDown = StartForbidTime;
        Enabled = true;
        InitialCurrentLevel();

        (isShowing, isMainClosed, existSomeReactionClearAllTarget) = (true, false, false);
        (comboCount, clearedCount, refreshCount, interactionUsedCount) = (0, 0, 0, 0);
        // Set after the build, so the first step redraws these covers on the current page.
        shouldRefreshVirusShow = shouldRefreshPlasticineShow = true;
        interactionLeftCount = interactionTotalCount = State.Moves;

        score.InitializeScore(data.scores, this);
        // Attached before the reset, so that a change reported by the reset reaches the interface
        // too.
        if (gamingUI!.ShouldListenScoreChangeEvent()) score.AddOnScoreChanged(gamingUI.OnScoreChanged);
        score.ResetScore();
        score.ResetCounter();
        // The starting counts; InteractionDoneBeforeReaction records them again before each move.
        dynamicStrategyGeneratePropInfor.RecordTargetCounts(State, true);
        reactions!.InitializeGenerateMatch6Count();
        return LoadingState.OK;
    }

    /// <summary>What every page of the level plays with. The sounds stay for the next level.</summary>
    private void MakeParts(EliminateLevelData data)
    {
        // All of this has to exist before InitialCurrentLevel, which builds the pages on pageRoot
        // and uses the mover and the reactions.
        pageRoot = NewSceneObject("pages", Object);
        effectRoot = NewSceneObject("effects", Object);
        GetInstance(EliminateConstant.FUNCTION_GRAB_PASS)?.SetParent(effectRoot, keepWorld: false);

        interaction = Object.Add<EliminateInteraction>().InitialInteraction(this);
        rules = Object.Add<EliminateRule>().InitialRule(this);
        rules.SetLevelMissleDestroyWeights(data.missleHitTypes, data.missleHitWeights, data.missleHitTargetWeights);
        reactions = Object.Add<EliminateReact>().InitialReact(this);
        reactions.SetDyeRates(data);
        mover = Required<EliminateMove>(GetInstance(EliminateConstant.FUNCTION_MOVER, shouldCache: true), EliminateConstant.FUNCTION_MOVER).InitialMove(this);
        mover.Object.SetParent(Object);

        InitialBaseCamera();
        baseCamera!.Object.SetActive(true);
        // Made for the first level only. CloseAdvance clears the sounds but doesn't destroy them.
        if (!sounds.Exists())
        {
            sounds = Required<EliminateSound>(GetInstance(EliminateConstant.FUNCTION_SOUND), EliminateConstant.FUNCTION_SOUND);
            sounds.Object.SetParent(Object);
            sounds.Object.Position = Vector3.Zero;
        }
        sounds.InitialSound();
        pop = Required<EliminatePop>(GetInstance(EliminateConstant.UI_EFFECT_POP), EliminateConstant.UI_EFFECT_POP);
        pop.Object.SetParent(Object);
        pop.InitialPop(this);
    }

    /// <summary>
    /// Builds all pages at once, so a later change of page finds its page ready.
    /// </summary>
    private void InitialCurrentLevel()
    {
        // Cleared before the build, so that only requests from this level's pages count.
        shouldRefreshGrassShow = false;
        InitialUI();
        var data = currentLevelData!.pages;
        pages = new EliminatePage[data.Length];
        for (int i = 0; i < data.Length; i++)
        {
            pages[i] = NewSceneObject($"page_{i}", pageRoot!).Add<EliminatePage>();
            currentPage = pages[i]; // its pieces are counted while it is built
            pages[i].InitialPage(data[i], this, i);
        }
        // The loop left the last page as the current one.
        currentPage = pages[0];
        InitialBackground();

        // A tour needs a second page. StartCurrentPage isn't called on this path, so the rest of
        // the start is left to the routine.
        if (currentLevelData.preView && pages.Length > 1)
        {
            StartRoutine(PreviewPages());
            return;
        }
        isPageMove = false;
        // Starts at 1 because page 0 stays active. RedrawCovers serves the current page only, so
        // the others get their covers before they are hidden.
        for (int i = 1; i < pages.Length; i++)
        {
            RefreshCovers(pages[i]);
            pages[i].Object.SetActive(false);
        }
        StartCurrentPage();
        mover!.DropIn(GetCurrentGrids()!);
    }

    private static void RefreshCovers(EliminatePage page)
    {
        page.RefreshVirusShow();
        page.RefreshGrassShow();
        page.RefreshPlasticineShow();
    }

    /// <summary>At the start of the level and after each change of page.</summary>
    private void StartCurrentPage()
    {
        // Has to precede ShowTutoral below, which would otherwise work with the lesson of the page
        // before.
        InitialTutoral();
        gamingUI!.ShowPages(pages!, currentPage!);
        (interactSucceed, enableInteraction, isStartShow) = (false, true, true);
        (shouldCheckGridReaction, shouldCheckFall, isLastCheckFall) = (true, true, false);
        (shouldHint, shouldRefresh) = (true, true);
        // OnOneInteractionDone lets virus and plasticine spread only when this doesn't contain
        // them, so an entry left from the last page would hold back a spread.
        destroyedTypes = [];
        ShowTutoral(false, pages!.Length == 1 ? 75 : currentPage!.PageIndex == 0 ? 10 : 50);
        ReplaceGridsBackground(baseCamera!.Object);
        // Update returns at once while this is true, so it is released only after the page's flags
        // are set.
        isPageMove = false;
        SetPreProps(false);
        reactions!.CheckGridDyeAtFirst();
        // A game attached while the page is already running starts it itself, in AttachMiniGame.
        miniGame?.StartPage();
    }

    /// <summary>
    /// One tutoral object serves all pages of a level and gets the current page's lesson each time.
    /// </summary>
    private void InitialTutoral()
    {
        if (!tutoral.Exists())
        {
            tutoral = Required<EliminateTutoral>(GetInstance(EliminateConstant.FUNCTION_TUTORAL), EliminateConstant.FUNCTION_TUTORAL);
            tutoral.Object.SetParent(uiCover, keepWorld: false);
        }
        tutoral.InitialTutoral(currentLevelData!.pages[currentPage!.PageIndex].tutoralData, this, uiCover!);
        // The host's answer decides when there is one; lessonsDone is asked only without
        // KnowsLesson.
        bool isKnown = KnowsLesson?.Invoke(currentLevel, currentPage.PageIndex) ?? lessonsDone.Contains((currentLevel, currentPage.PageIndex));
        // Times of 2 or more switch the lesson off even if it was never finished.
        if (currentLevelPlayTimes > 1 || isKnown) tutoral.SetTutoralEnable(false);
    }

    internal void OnLessonDone()
    {
        // With LessonDone set nothing is stored here, so such a host has to answer KnowsLesson as
        // well.
        if (LessonDone is null) lessonsDone.Add((currentLevel, currentPage!.PageIndex));
        else LessonDone(currentLevel, currentPage!.PageIndex);
    }

    /// <summary>Seconds from a lesson's hand to the same move on the board.</summary>
    private const float LessonHintDelay = 1;

    /// <summary>
    /// With next the lesson first moves on a step; without it the present step is shown, as at the
    /// start of a page.
    /// </summary>
    public void ShowTutoral(bool next, int frame)
    {
        if (!tutoral.Exists()) return;
        if (next) tutoral.NextTutoral();
        // A cascade may have carried off the special that the lesson has the player fire: nothing else could be touched then.
        while (next && tutoral.TapsInVain()) tutoral.NextTutoral();
        if (tutoral.ShowTutoral(frame)) mover!.ShowHint(tutoral.TutoralHintInfo(), LessonHintDelay);
    }

    /// <summary>Ends the running level. Safe at any moment, also from a callback of the level itself.</summary>
    public void Close()
    {
        if (!isShowing) return;
        MuteBackgroundMusic();
        // Also empties clearedCareItems. CloseAdvance stops the routine that would send them, and
        // leftovers would keep OnCareItemCleared from starting a new one in the next level.
        ReleaseMiniGame();
        // Does nothing if the host has called it already. It comes before the interface is dropped
        // because it still releases gamingUI.
        CloseAdvance();
        backgroundPhotograph?.Release();
        (isShowing, isWin, isWinLoop, isWinBonusTimeEnd, isLose) = (false, false, false, false, false);
        if (uiRoot?.Parent is { } whole)
        {
            whole.SetActive(false);
            whole.Destroy();
        }
        (uiRoot, gamingUI, State) = (null, null, new());
        backgroundCover?.SetActive(false);
        ForgetPreProps(); // a lesson may have held them back
        // The next load passes this to the loader, so it has to start from 0 again.
        subLevelIndex = 0;
        (FPSframeCount, FPStimeCount) = (0, 0);
    }

    /// <summary>Takes the board down; the interface stays until <see cref="Close"/>.</summary>
    public void CloseAdvance()
    {
        if (isMainClosed) return;
        // Set before the teardown, so a call that comes back in from it returns at once.
        isMainClosed = true;
        // Routines stop before the parts they work on are destroyed.
        StopAllRoutines();
        mover!.StopAllRoutines();
        reactions!.StopAllRoutines();
        rules!.StopAllRoutines();
        currentPage?.StopTimedSequences();
        gamingUI?.StopAllRoutines();
        gamingUI?.OnRelease();
        tutoral?.CloseTutoral();
        backgroundGridMaskRenderTexture?.Release();
        backgroundMergeRenderTexture?.Release();
        (backgroundGridMaskRenderTexture, backgroundMergeRenderTexture) = (null, null);

        // Destroyed parts are set to null below; IsPageBusy, Combine and IsRefreshing test for
        // that and still answer without a board.
        interaction!.Destroy();
        rules.Destroy();
        reactions.Destroy();
        Discard(mover.Object);
        Discard(tutoral?.Object);
        (interaction, rules, reactions, mover, tutoral) = (null, null, null, null, null);
        sounds!.ClearBackground();
        sounds.Clear();
        // A count left over would keep IdleWork from judging the next level won or lost.
        waitToGenerateCount = 0;
        viewPageMoveToNextSequence = null;
        // Background and camera are only switched off, not destroyed.
        backgroundGO?.SetActive(false);
        baseCamera?.Object.SetActive(false);
        Discard(effectRoot);
        pop?.OnRelease();
        Discard(pop?.Object);
        Discard(pageRoot);
        (effectRoot, pop, pageRoot, pages, currentPage, currentLevelData, currentLevel) = (null, null, null, null, null, null, 0);
        Enabled = false;
        pool.Clear();
        Scene.Singleton<UVMove.SharedMaterials>().ClearInstance();
    }

    /// <summary>
    /// Accepts null, as for a level closed before its tutoral was made.
    /// </summary>
    private static void Discard(SceneObject? item)
    {
        item?.SetActive(false);
        item?.Destroy();
    }

    public SceneObject NewSceneObject(string name, SceneObject parent) => new(name, parent) { Position = Vector3.Zero };

    /// <summary>A copy of the board's template of that name, active; none when there is no such template. Only pooled copies can be given back.</summary>
    public SceneObject? GetInstance(string name, bool shouldCache = false)
    {
        if (resources.GetResource(name, "") is not { } template) return null;
        var copy = shouldCache ? pool.GetInstance(template) : template.Copy();
        copy.SetActive(true);
        return copy;
    }

    /// <summary>
    /// For parts that a level can't do without: it throws with the template's name. The grab pass
    /// is fetched by GetInstance alone and may be missing.
    /// </summary>
    private static T Required<T>(SceneObject? instance, string name) where T : Component =>
        instance?.Get<T>() ?? throw new InvalidOperationException($"The template '{name}' is missing or carries no {typeof(T).Name}.");

    /// <summary>
    /// Reaches only the pop of a standing board; without one the language is not remembered here.
    /// </summary>
    public void SetLanguage(EliminateLanguage language) => pop?.SetLanguage(language);

    /// <summary>
    /// failTimes receives the times of the last load, not a count kept here.
    /// </summary>
    public void GetLevelBasicInfor(out int level, out int failTimes, out int retryTimes, out LevelDifficulty difficulty) =>
        (level, failTimes, retryTimes, difficulty) = (currentLevel, currentLevelPlayTimes, currentLevelRetryTimes, levelDifficulty);

    public bool IsSubLevel() => subLevelIndex > 0;

    /// <summary>
    /// 0 once CloseAdvance has taken the board down.
    /// </summary>
    public int GetCurrentLevel() => currentLevel;

    public LevelDifficulty GetLevelDifficulty() => levelDifficulty;

    public bool IsLogEnable() => enableLog;
}
