using System.Numerics;
using Engine;
using EliminateModule;

/// <summary>The one door into the puzzle board: starts, steers and closes a level, and carries the host's callbacks.</summary>
public sealed class Eliminate
{
    private EliminateManager manager = null!;
    private bool initialed;

    /// <summary>The facade of the running scene, made when first asked for.</summary>
    public static Eliminate instance => Scene.Current.Singleton<Eliminate>();

    /// <summary>Once per run, before anything else here. The callback hears how far the board's templates are loaded.</summary>
    public void InitialEliminate(Action<float, bool>? OnResourceLoading)
    {
        if (initialed) return;
        initialed = true;
        var root = new SceneObject(EliminateConstant.TAG_ELIMINATE);
        manager = root.Add<EliminateManager>().InitialManager(OnResourceLoading);
        manager.Enabled = false;
    }

    public EliminateManager GetManager() => manager;

    /// <summary>A level's targets before it is shown. False, with nothing given, when it can't be loaded.</summary>
    public bool GetPreShowInfo(int level, int times, out SceneObject?[] targetIcons, out int[] targetCounts, out EliminateItemType[] targetTypes)
    {
        (targetIcons, targetCounts, targetTypes) = ([], [], []);
        return manager.PreviewLevel(level, times) is { } data && manager.GetTargetOriginInfo(data, out targetIcons, out targetCounts, out targetTypes);
    }

    public LoadingState Show(int level, int times, LevelDifficulty levelDifficulty) => manager.Show(level, times, levelDifficulty);

    public LoadingState Retry(int level, int times, LevelDifficulty levelDifficulty)
    {
        manager.Close();
        return manager.Show(level, times, levelDifficulty);
    }

    /// <summary>Harmless when nothing is open.</summary>
    public void Close()
    {
        if (initialed) manager.Close();
    }

    public bool LoadLastHalfResource(Action<float, bool>? OnResourceLoading) => manager.LoadLastHalfResource(OnResourceLoading);

    public bool AddSteps(int count)
    {
        if (!manager.AddInteractionCount(count)) return false;
        manager.PlayBackgroundMuslc();
        return true;
    }

    /// <param name="from">Where the player has taken them, on the screen.</param>
    public void WelcomeMoves(int added, Vector2 from) => manager.gamingUI?.WelcomeMoves(added, from);

    public void ContinueAfterFailled(int stepCount) => AddSteps(stepCount);

    public void SetInteraction(bool enable)
    {
        Log.Info($"<color=red>外部设置三消模块是否可交互：</color>{enable}");
        manager.SetWholeInteraction(enable);
    }

    /// <summary>The back key. True when the board had a use for it, or can't be left at this moment.</summary>
    public bool StepBack() => manager?.StepBack() ?? false;

    public void SetPreProps(PrePropType[]? preProps, bool watched, ActivityPropSendShowStyle activityPropSendStyle, PrePropType[]? activityProps) =>
        manager.SetPreProps(preProps, watched, activityPropSendStyle, activityProps);

    /// <summary>Specials from the host wait until a lesson is over, or until there is room.</summary>
    public bool HasPresents => manager.preSendPropCount > 0;

    public void PresentVideoProp(PrePropType[] props, Vector2 startScreenPosition) => manager.VideoPropToGrid(props, startScreenPosition);

    /// <summary>All goals are met, though the last pieces may still be on their way.</summary>
    public bool IsAsGoodAsWon => manager.IsAsGoodAsWon;

    public void EndBonusTime() => manager.EndBonusTime();

    /// <summary>The level stays in sight until it is closed, but can no longer be won or lost.</summary>
    public void GiveUp() => manager.GiveUp();

    /// <summary>What a win brings whose bonus time is never seen to its end.</summary>
    public int CoinsAsItLies => manager.CoinsAsItLies;

    // Each registration takes the place of the one before it; null takes it away.
    public void AddBackButtonClickEvent(Action? callback) => manager.OnBackButtonClicked = callback;
    public void AddSetButtonClickedEvent(Action? callback) => manager.OnSetButtonClicked = callback;
    public void AddBonusTimeEvent(Action? callback) => manager.OnBonusTime = callback;
    public void AddGameWinnedEvent(Action<int>? callback) => manager.OnGameWinned = callback;
    public void AddGameLosedEvent(Action<SceneObject?[], int[]>? callback) => manager.OnGameLosed = callback;
    public void AddOnTutoralFinishEvent(Action<int>? callback) => manager.OnTutoralFinishStep = callback;

    /// <summary>Lessons by level and page, from 0: which the player need not be given again, and that one has been gone through to its end.</summary>
    public void AddLessonEvents(Func<int, int, bool>? isKnown, Action<int, int>? done) => (manager.KnowsLesson, manager.LessonDone) = (isKnown, done);

    public void AddRefreshTooManyEvent(Action? callback) => manager.RefreshToMany = callback;
    public void AddMusicAndSoundChangedEvent(Action<bool, bool>? callback) => manager.OnMusicAndSoundChanged = callback;
    public void AddPropGroupTriggerListener(Action<EliminateItemType, EliminateItemType>? callback) => manager.OnPropGroupTriggered = callback;
    public void AddOnPropGenerateBySwitch(Action<EliminateItemType, EliminateItemType>? callback) => manager.OnPropGenerateBySwitch = callback;
    public void AddUsedPropEvent(Action<PropType>? callback) => manager.OnPropUsed = callback;
    public void AddBuyPropEvent(Action<PropType>? callback) => manager.OnBuyProp = callback;
    public void AddOpenVideoPropChestEvent(Action<Vector2>? callback) => manager.OpenVideoPropChest = callback;
    public void AddGetLocalizationTextEvent(EliminateManager.GetStringAndReturnString? callback) => manager.GetLocalizationTextEvent = callback;
    public void AddOneStepDynamicStrategyPropInforListener(Action<EliminateStrategyGeneratePropInforItem>? callback) => manager.OneStepDynamicStrategyPropInfor = callback;
    public void AddReleaseAssetBundleAssetFunction(Action<string[]>? callback) => manager.ReleaseAssetBundleAssetFunction = callback;

    /// <summary>Called after every completed move. These add up, until the next level starts.</summary>
    public void AddOnOneInteractionDoneListener(Action listener) => manager.AddOnOneInteractionDoneListener(listener);

    public void SetLoadLevelABData(EliminateResource.LoadLevelABDataDelegate? loadLevelABData) => manager.SetLoadLevelABData(loadLevelABData);
    public void SetLanguage(EliminateLanguage language) => manager.SetLanguage(language);

    /// <summary>For the texts of all later levels.</summary>
    public void SetFont(Font? digitFont, Font? wordFont) =>
        (Scene.Current.Singleton<EliminateFont.Fonts>().DigitFont, Scene.Current.Singleton<EliminateFont.Fonts>().WordFont) = (digitFont, wordFont);

    public void SetBackground(string backgroundName) => manager.backgroundName = backgroundName;
    public void SetBackground(Sprite? sprite) => manager.backgroundSprite = sprite;
    public void SetMusicAndSound(bool shouldPlaySound, bool shouldPlayMusic) => manager.SetMusicAndSound(shouldPlaySound, shouldPlayMusic);
    public void SetUIPropUsable(bool hammer, bool horizon, bool vertical, bool shuffle) => manager.SetUIPropUsable(hammer, horizon, vertical, shuffle);

    /// <summary>What stands below the lock of a booster that can't be used yet.</summary>
    public void SetUIPropUnlock(PropType propType, string text) => manager.SetUIPropUnlock(propType, text);

    public void ChangePropCount(PropType propType, int count, int freeSeconds) => manager.ChangePropCount(propType, count, freeSeconds);
    public void SetTapToContinue(bool enable, bool show) => manager.SetTapToContinue(enable, show);
    public void SetSettingButtonShowLevel(int level) => manager.settingButtonShowMinLevel = level;
    public void SetEnableTargetFly(bool enable) => manager.enableTargetFly = enable;
    public void DownSizeGrid(bool downSize) => manager.downSizeGrid = downSize;
    public void EnableLog(bool enable) => manager.enableLog = enable;
    public void SetPlayerType(PlayerType playerType) => manager.SetPlayerType(playerType);
    public void SetPlayerSubType(PlayerType playerType) => manager.playerSubType = playerType;
    public void SetTotalLevelNumber(int count) => manager.SetTotalLevelNumber(count);
    public void SetPopShow(EliminateItemType[]? types) => manager.syntheticPopPropTypes = types;
    public void SetBabyTargets(EliminateItemType[]? types) => manager.SetBabyTargets(types);

    /// <summary>How the board leans from the next new piece on; without data by its own strategy data.</summary>
    public bool SetDynamicStrategy(DynamicStrategy dynamicStrategy, int strategyLevel, EliminateDynamicStrategy? strategyData) =>
        manager.SetDynamicStrategy(dynamicStrategy, strategyLevel, strategyData);
    public void SetDynamicStrategyPropNumber(int strategyNumber) => manager.SetDynamicStrategyPropNumber(strategyNumber);
    public void ResetDynamicStrategyPropNumber() => manager.SetDynamicStrategyPropNumber(0);
    public void SetDynamicStrategyPropEnable(bool enable) => manager.dynamicStrategyPropEnable = enable;

    public bool GetCurrentTargetInfo(out SceneObject?[] targetIcons, out int[] targetCounts) => manager.GetTargetCurrentInfo(out targetIcons, out targetCounts);

    /// <summary>Where on the screen the obstacles are that would have been needed.</summary>
    public IEnumerable<Vector2> MissingPlaces() => manager.MissingPlaces();

    /// <summary>The sign for the pages still to come, if there are any.</summary>
    public SceneObject? WaitingPages => manager.gamingUI!.WaitingPages;

    public int GetCurrentTargetCount() => manager.TargetCurrentCount();
    public int GetTargetTotalCount() => manager.TargetTotalCount();
    public int GetCurrentStepCount() => manager.GetInteractionCountDown();
    public int GetInteractionUsedCount() => manager.interactionUsedCount;
    public int GetInteractionLeftCount() => manager.interactionLeftCount;
    public void GetSyntheticInfo(out int missleCount, out int horizonCount, out int verticalCount, out int bombCount, out int exchangeCount) =>
        manager.GetSyntheticInfo(out missleCount, out horizonCount, out verticalCount, out bombCount, out exchangeCount);
    public int GetItemDestroyCount(EliminateItemType itemType) => manager.GetItemDestroyCount(itemType);
    public int GetPropGroupTriggerCount(EliminateItemType one, EliminateItemType other) => manager.GetPropGroupTriggerCount(one, other);
    public bool GetBabyTargetInfor(out EliminateItemType[] types, out int[] counts) => manager.GetBabyTargetInfor(out types, out counts);
    public bool IsSubLevel() => manager.IsSubLevel();
    public PlayerType GetPlayerType() => manager.playerType;
    public PlayerType GetPlayerSubType() => manager.playerSubType;
    public void GetDynamicStratrgyInfo(out DynamicStrategy dynamicStrategy, out int strategyLevel) => manager.GetDynamicStratrgyInfo(out dynamicStrategy, out strategyLevel);
    public EliminateStrategyGeneratePropInforItem[] GetDynamicStrategyPropExcuteState() => manager.GetDynamicStrategyPropExcuteState();
    public void GetLevelBasicInfor(out int level, out int failTimes, out int retryTimes, out LevelDifficulty difficulty) =>
        manager.GetLevelBasicInfor(out level, out failTimes, out retryTimes, out difficulty);
    public void Score(out int[] scores, out int score, out int star) => manager.score.Score(out scores, out score, out star);
    public bool ExistSomeReactionClearAllTarget() => manager.existSomeReactionClearAllTarget;
}
