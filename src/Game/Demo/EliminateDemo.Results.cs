using System.Numerics;
using EliminateModule;
using Engine;

namespace MatchGame;

/// <summary>The windows after a level, and the way back to the choice of a level.</summary>
public sealed partial class EliminateDemo
{
    private const int StepsToBuy = 5;
    private const float FirstStar = 0.35f, NextStar = 0.32f, ScoreTime = 1;

    public DemoWindow winInfo = null!;
    public SceneObject[] winStars = [];
    public Text winScore = null!;
    public Text winnedBonusCount = null!;

    /// <summary>In place of stars and points where coins are what the level was played for.</summary>
    public SceneObject winCoins = null!;
    public SceneObject[] winMadeCounts = [];
    public SceneObject[] matchCountGOs = [];
    public Button nextButton = null!;
    public Button againButton = null!;
    public Button winCancelButton = null!;

    public DemoWindow loseWindow = null!;
    public SceneObject[] loseTargets = [];
    public SceneObject loseMade = null!;
    public SceneObject[] loseMadeCounts = [];
    public Button loseBuyStepButton = null!;
    public Button loseRetryButton = null!;
    public Button loseCancelButton = null!;
    public Button loseGiveUpButton = null!;

    public DemoWindow stuckWindow = null!;
    public Button stuckAgainButton = null!;
    public Button stuckCancelButton = null!;

    /// <summary>By colour, before bonus time: that brings colours which the level doesn't have.</summary>
    private int[] clearedInPlay = [];

    private DemoWindow[] Windows => [preWindow, winInfo, loseWindow, stuckWindow, drawer];

    private void SetUpWindows()
    {
        SetUpLevelWindow();
        nextButton.Clicked += OnNextButtonClicked;
        againButton.Clicked += Retry;
        winCancelButton.Clicked += Close;
        loseBuyStepButton.Clicked += OnBuyStepButtonClicked;
        loseRetryButton.Clicked += Retry;
        loseCancelButton.Clicked += OnLoseCancelButtonClicked;
        loseGiveUpButton.Clicked += OnLoseCancelButtonClicked;
        stuckAgainButton.Clicked += Show;
        stuckCancelButton.Clicked += stuckWindow.Close;
        videoPropChestGO.Get<Button>()!.Clicked += PresentVideoProp;
    }

    public void OnGameWinned(int bonusCount)
    {
        HideWindows();
        CloseVideoPropChest();
        Board.GetLevelBasicInfor(out int level, out _, out _, out _);
        Board.Score(out _, out int score, out int star);
        star = Math.Min(star, winStars.Length); // hard levels light each star twice
        ShowMade(winMadeCounts);
        ShowSome(matchCountGOs, [.. ClearedByColour().Zip(clearedInPlay, (all, inPlay) => inPlay > 0 ? all : 0)]);
        winnedBonusCount.Content = $"+{bonusCount}";
        bool forCoins = Board.GetManager().State.CollectsCoins;
        winCoins.SetActive(forCoins);
        foreach (var item in new[] { winStars[0].Parent!, winScore.Object, winnedBonusCount.Object.Parent! }) item.SetActive(!forCoins);
        winInfo.Dress(difficulty, isGold: forCoins);
        Write(winInfo.title, LevelWinUIForm.Praise[star]);
        nextButton.Object.SetActive(level < LevelCount);
        winInfo.Open();
        ShowStars(forCoins ? 0 : star);
        var prize = forCoins ? winCoins.Find("text")!.Get<Text>()! : winScore;
        Tween.Number(0, forCoins ? bonusCount : score, ScoreTime, value => prize.Content = $"{value:0}", prize.Object).Ease(Ease.OutCubic);

        if (Board.GetBabyTargetInfor(out var types, out int[] counts))
            Log.Info("Baby节日目标物：\n" + string.Concat(types.Zip(counts, (type, count) => $"{type} : {count}\n")));
    }

    public void OnLosed(SceneObject?[] targetIcons, int[] targetCounts)
    {
        HideWindows();
        CloseVideoPropChest();
        int[] left = [.. Enumerable.Range(0, targetCounts.Length).Where(i => targetCounts[i] > 0)];
        ShowTargets(loseTargets, Array.ConvertAll(left, i => targetIcons[i]), Array.ConvertAll(left, i => targetCounts[i]));
        loseMade.SetActive(ShowMade(loseMadeCounts));
        loseWindow.Dress(difficulty);
        loseWindow.Open();
        Write(loseBuyStepButton.Object.Find("text")!.Get<Text>()!, 125, StepsToBuy);
        loseWindow.bear.Set(0, "fail1", false);
        loseWindow.bear.Queue(0, "fail2", true);
        Say("Audios/UI_fail");
    }

    public void OnBonusTime()
    {
        CloseVideoPropChest();
        clearedInPlay = ClearedByColour();
    }

    private int[] ClearedByColour() => [.. matchCountGOs.Select(static (_, i) => Board.GetItemDestroyCount(EliminateItemType.Match1 + i))];

    public void OnBuyStepButtonClicked()
    {
        Board.ContinueAfterFailled(StepsToBuy);
        HideWindows();
    }

    public void OnLoseCancelButtonClicked() => Close();

    /// <summary>Ends the level and offers another.</summary>
    public void Close()
    {
        Board.Close();
        CloseVideoPropChest();
        HideWindows();
        home.SetActive(true);
        drawer.Open();
    }

    private void OnNextButtonClicked()
    {
        Board.GetLevelBasicInfor(out int level, out _, out _, out _);
        Close();
        Choose(level + 1);
        ShowPreWindow();
    }

    /// <summary>The level's own reshuffles don't help any more. It can only begin anew.</summary>
    private void OnRefreshTooMany()
    {
        Close();
        drawer.Close();
        stuckWindow.Open();
    }

    private void HideWindows()
    {
        foreach (var window in Windows) window.Close();
    }

    private void ShowStars(int count)
    {
        for (int i = 0; i < winStars.Length; i++)
        {
            var star = winStars[i].Find("star")!;
            star.KillTweens();
            star.SetActive(false);
            if (i >= count) continue;
            string sound = $"Audios/UI_star{i + 1}";
            new Sequence(star).Interval(FirstStar + NextStar * i)
                .Call(() =>
                {
                    if (!winInfo.IsOpen) return;
                    star.SetActive(true);
                    star.LocalScale = new(0.3f, 0.3f, 1);
                    Say(sound);
                })
                .Append(star.ScaleTo(1.25f, 0.14f)).Append(star.ScaleTo(1, 0.12f).Ease(Ease.InOutQuad));
        }
    }

    /// <summary>Specials that the player made: missiles, rows, columns, bombs, colour balls. False when it was none.</summary>
    private static bool ShowMade(SceneObject[] slots)
    {
        Board.GetSyntheticInfo(out int missles, out int rows, out int columns, out int bombs, out int balls);
        return ShowSome(slots, [missles, rows, columns, bombs, balls]);
    }

    /// <summary>Leaves out those of which there is none.</summary>
    private static bool ShowSome(SceneObject[] slots, int[] counts)
    {
        foreach (var (slot, count) in slots.Zip(counts))
        {
            ShowCount(slot, count);
            slot.SetActive(count > 0);
        }
        return counts.Any(count => count > 0);
    }

    private static void ShowCount(SceneObject slot, int count) => slot.Find("count")!.Get<Text>()!.Content = count.ToString();

    /// <summary>The icons belong to the level, so the windows show copies.</summary>
    private static void ShowTargets(SceneObject[] slots, SceneObject?[] icons, int[] counts)
    {
        for (int i = 0; i < slots.Length; i++)
        {
            var hook = slots[i].Find("icon")!;
            foreach (var old in hook.Children)
            {
                old.SetActive(false);
                old.Destroy();
            }
            slots[i].SetActive(i < icons.Length);
            if (i >= icons.Length) continue;
            ShowCount(slots[i], counts[i]);
            if (icons[i]?.Copy(hook) is not { } icon) continue;
            (icon.LocalPosition, icon.LocalScale) = (default, Vector3.One);
            icon.SetActive(true);
        }
    }

    private void Say(string clip)
    {
        voice.Clip = clip;
        voice.Play();
    }
}
