using EliminateModule;
using Engine;

namespace MatchGame;

/// <summary>The drawer for testers: any level, any attempt, and figures of the running game.</summary>
public sealed partial class EliminateDemo
{
    private const float Period = 0.5f;

    private float scoreUpdatePeriod = Period;
    private (long Count, double Seconds) countedPictures;

    public DemoWindow drawer = null!;
    public Button drawerCancelButton = null!;
    public InputField levelNumberText = null!;
    public InputField playTimesText = null!;
    public Button levelDownButton = null!;
    public Button levelUpButton = null!;
    public Button levelButton = null!;
    public Dropdown playerTypeButton = null!;
    public Dropdown dynamicStrategyTypeDropdown = null!;
    public InputField dynamicStrategyLevelText = null!;
    public Toggle giftToggle = null!;
    public Toggle figuresToggle = null!;
    public Text loadingInfo = null!;
    public SceneObject figures = null!;
    public Text FPS = null!;
    public Text starCountText = null!;

    public int propStrategyNumber;
    public bool enablePropStrategy = true;

    private void SetUpTesterPanel()
    {
        Board.AddOneStepDynamicStrategyPropInforListener(OneStepDynamicStrategyPropInfor);
        drawerCancelButton.Clicked += drawer.Close;
        levelDownButton.Clicked += () => MoveLevel(-1);
        levelUpButton.Clicked += () => MoveLevel(1);
        levelButton.Clicked += () =>
        {
            loadingInfo.Content = "";
            ShowPreWindow();
        };
        playerTypeButton.Changed += SetPlayerType;
        giftToggle.Changed += on => Board.AddOpenVideoPropChestEvent(on ? OpenVideoPropChest : null);
        SetUpCare();
        figuresToggle.Changed += figures.SetActive;
        figures.Get<Button>()!.Clicked += ShowCurrentTargetInfo;
        levelNumberText.Changed += text => difficulty = int.TryParse(text, out int level) ? DifficultyOf(level) : LevelDifficulty.Normal;
    }

    public void SetPlayerType(int index) => Board.SetPlayerType((PlayerType)index);

    /// <summary>Shows what is still to clear in the running level, or hides it again.</summary>
    public void ShowCurrentTargetInfo()
    {
        if (preWindow.IsOpen) preWindow.Close();
        else if (Board.GetCurrentTargetInfo(out var icons, out int[] counts)) ShowGoals(Board.GetManager().GetCurrentLevel(), icons, counts, withChoices: false);
    }

    private void SetTestValues()
    {
        Board.SetDynamicStrategyPropNumber(propStrategyNumber);
        Board.SetDynamicStrategyPropEnable(enablePropStrategy);
        if (int.TryParse(dynamicStrategyLevelText.Content, out int level)) Board.SetDynamicStrategy((DynamicStrategy)dynamicStrategyTypeDropdown.Value, level, null);
    }

    /// <summary>What became of the specials that the strategy wished for in a move.</summary>
    private static void OneStepDynamicStrategyPropInfor(EliminateStrategyGeneratePropInforItem item) => Log.Info(item.ToString());

    /// <summary>Only testers meet with what can't be started.</summary>
    private void Tell(string problem)
    {
        loadingInfo.Content = problem;
        drawer.Open();
    }

    /// <summary>Steps always come sixty times a second, so pictures are counted.</summary>
    private void CountPictures()
    {
        var (count, seconds) = Scene.Pictures;
        if (seconds - countedPictures.Seconds < Period) return;
        FPS.Content = $"FPS:{(count - countedPictures.Count) / (seconds - countedPictures.Seconds):N0}";
        countedPictures = (count, seconds);
    }

    private void ShowScore()
    {
        scoreUpdatePeriod -= Scene.Clock.StepTime;
        if (scoreUpdatePeriod > 0) return;
        scoreUpdatePeriod = Period;
        Board.Score(out _, out int score, out _);
        starCountText.Content = $"星星分数：{score}";
    }
}
