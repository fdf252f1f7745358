using EliminateModule;
using Engine;

namespace MatchGame;

/// <summary>The window before a level, and the level's start.</summary>
public sealed partial class EliminateDemo
{
    private const int BoosterCount = 99;

    private bool usePreBomb;
    private bool usePreExchange;
    private bool usePreMissile;

    public DemoWindow preWindow = null!;
    public SceneObject[] preTargets = [];

    /// <summary>Boosters and buttons; missing while the window only shows a running level's targets.</summary>
    public SceneObject preChoices = null!;
    public SceneObject prePropBombOK = null!;
    public SceneObject prePropExchangeOK = null!;
    public SceneObject prePropMissleOK = null!;
    public Button prePropBomb = null!;
    public Button prePropExchange = null!;
    public Button prePropMissle = null!;
    public Button preOKButton = null!;
    public Button preCancelButton = null!;

    private void SetUpLevelWindow()
    {
        prePropBomb.Clicked += () => PrePropButtonClicked(1);
        prePropExchange.Clicked += () => PrePropButtonClicked(2);
        prePropMissle.Clicked += () => PrePropButtonClicked(3);
        preOKButton.Clicked += OnPreOKButtonClicked;
        preCancelButton.Clicked += OnPreCancelButtonClicked;
    }

    private void Choose(int level)
    {
        levelNumberText.Content = level.ToString();
        playTimesText.Content = "1";
        difficulty = DifficultyOf(level);
    }

    public void MoveLevel(int offset)
    {
        if (int.TryParse(levelNumberText.Content, out int level)) Choose(level + offset);
    }

    public void ShowPreWindow()
    {
        (usePreBomb, usePreExchange, usePreMissile) = (false, false, false);
        ShowPreProps();
        if (!GetLevelAndTimes(out int level, out int times)) return;
        if (!Board.GetPreShowInfo(level, times, out var icons, out int[] counts, out _))
        {
            Tell("加载失败：可能无数据（检查关卡数据）；可能未加载完（稍后再试）；可能有bug（看console）");
            return;
        }
        HideWindows();
        ShowGoals(level, icons, counts, withChoices: true);
    }

    private void ShowGoals(int level, SceneObject?[] icons, int[] counts, bool withChoices)
    {
        ShowTargets(preTargets, icons, counts);
        Write(preWindow.title, 111, level);
        preWindow.Dress(difficulty);
        preChoices.SetActive(withChoices);
        preWindow.Open();
    }

    public void PrePropButtonClicked(int index)
    {
        if (index == 1) usePreBomb = !usePreBomb;
        if (index == 2) usePreExchange = !usePreExchange;
        if (index == 3) usePreMissile = !usePreMissile;
        ShowPreProps();
    }

    public void OnPreOKButtonClicked() => Show();

    public void OnPreCancelButtonClicked()
    {
        preWindow.Close();
        if (home.ActiveSelf) drawer.Open();
    }

    private void ShowPreProps()
    {
        prePropBombOK.SetActive(usePreBomb);
        prePropExchangeOK.SetActive(usePreExchange);
        prePropMissleOK.SetActive(usePreMissile);
    }

    private PrePropType[] GetPreProps()
    {
        var chosen = new List<PrePropType>();
        if (usePreBomb) chosen.Add(PrePropType.Bomb);
        if (usePreExchange) chosen.Add(PrePropType.Exchange);
        if (usePreMissile) chosen.AddRange([PrePropType.Missle, PrePropType.Missle]);
        return [.. chosen, .. preProps];
    }

    private bool GetLevelAndTimes(out int level, out int times)
    {
        times = 0;
        return int.TryParse(levelNumberText.Content, out level) && int.TryParse(playTimesText.Content, out times);
    }

    private void Show()
    {
        if (!GetLevelAndTimes(out int level, out int times))
        {
            Tell("关卡输入不正确");
            return;
        }
        bool loading = Board.LoadLastHalfResource((progress, isComplete) =>
        {
            ResouceLoading(progress, isComplete);
            if (isComplete) Show(level, times);
        });
        if (!loading) Show(level, times);
    }

    private void Show(int level, int times)
    {
        UnloadUnused();
        SetTestValues();
        Board.DownSizeGrid(downSizeGrid);
        Board.EnableLog(enableLog);
        Board.SetBabyTargets(babyTargetTypes);
        Board.SetPlayerSubType(playerTag);
        Board.SetBackground(LevelPlaces.Behind(level, difficulty));
        Enter(Board.Show(level, times, difficulty));
    }

    private void Retry()
    {
        if (GetLevelAndTimes(out int level, out int times)) Enter(Board.Retry(level, times, difficulty));
    }

    /// <summary>A new level takes its settings only now: its parts didn't exist before.</summary>
    private void Enter(LoadingState state)
    {
        Board.SetPopShow(popTypes);
        switch (state)
        {
            case LoadingState.OK:
                Board.SetMusicAndSound(enableSound, enableMusic);
                Board.SetLanguage(EliminateLanguage.EN);
                Board.SetUIPropUsable(true, true, true, true);
                Board.ChangePropCount(PropType.Hammer, BoosterCount, uiPropHammerFreeCount);
                Board.ChangePropCount(PropType.Horizon, BoosterCount, uiPropHorizonFreeCount);
                Board.ChangePropCount(PropType.Vertical, BoosterCount, uiPropVerticalFreeCount);
                Board.ChangePropCount(PropType.Shuffle, BoosterCount, uiPropShuffleFreeCount);
                Board.SetEnableTargetFly(enableTargetFly);
                Board.EnableLog(enableLog);
                if (GetPreProps() is { Length: > 0 } chosen) Board.SetPreProps(chosen, false, ActivityPropSendShowStyle.None, []);
                ShowCare();
                HideWindows();
                home.SetActive(false);
                break;
            case LoadingState.LEVEL_DATA_ERROR:
                Tell("此关无数据？或数据加载出错");
                break;
            case LoadingState.RESOURCE_NOT_READY:
                Tell("关卡资源还在加载，稍后再试");
                break;
            case LoadingState.AREADY_SHOWING:
                Tell("当前已有一关在运行了");
                break;
        }
    }
}
