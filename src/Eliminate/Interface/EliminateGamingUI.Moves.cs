using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The moves left, and the bonus that takes the targets' place after a win.</summary>
public sealed partial class EliminateGamingUI
{
    private const string interactionPromptAnimaName = "breath";
    private const string interactionAddEndName = "addEnd";
    private const string interactionIdleAnimaName = "idle";
    private const int interactionPromptThreshold = 3;
    private const float AddInterval = 0.15f;

    // Set by the template. Levels whose target is coins have a counter of their own.
    public Text[] interactionNameTexts = [];
    public SceneObject? interactionShowNormal;
    public SceneObject? interactionHeartBeatNormal;
    public SceneObject[] interactionBackgroundsNormal = [];
    public SceneObject? interactionShowCoin;
    public SceneObject? interactionHeartBeatCoin;
    public SceneObject[] interactionBackgroundCoin = [];
    public SceneObject? bonusRoot;
    public SceneObject? bonusNumberGO;

    private int interactionCountDown;
    private int interactionCountDownOrigin; // shown; lags behind while added moves are counted up
    private SceneObject? interactionCountDownShow;
    private Animator? interactionCountDownAnimator;
    private List<Animator> interactionHeartBeats = [];
    private List<Text> interactionHeartBeatTexts = [];
    private int interactionHeartBeatIndex;
    private Routine? interactionAddSequence;
    private Animator? bonusHeartAnimator;
    private int bonusNumber;

    private void InitializeInteraction(int interactionCount)
    {
        interactionCountDown = interactionCountDownOrigin = interactionCount;
        interactionAddSequence = null;
        Show(interactionShowNormal!, interactionHeartBeatNormal!, interactionBackgroundsNormal, !existCoinTarget);
        Show(interactionShowCoin!, interactionHeartBeatCoin!, interactionBackgroundCoin, existCoinTarget);

        var counter = existCoinTarget ? interactionShowCoin! : interactionShowNormal!;
        var copies = existCoinTarget ? interactionHeartBeatCoin! : interactionHeartBeatNormal!;
        interactionCountDownShow = counter.Find("interactionCount/normal");
        interactionCountDownAnimator = counter.Get<Animator>();
        interactionHeartBeats = copies.GetAll<Animator>();
        interactionHeartBeatTexts = copies.GetAll<Text>();
        foreach (var label in interactionNameTexts) manager.Label(label, 172);
        SetText(interactionCountDownShow, interactionCount.ToString());
        interactionCountDownShow!.SetActive(true);

        static void Show(SceneObject counter, SceneObject copies, SceneObject[] backgrounds, bool show)
        {
            counter.SetActive(show);
            copies.SetActive(show);
            foreach (var background in backgrounds) background.SetActive(show);
        }
    }

    /// <summary>The moves left. More of them are counted up one by one.</summary>
    public int InteractionCountDown
    {
        get => interactionCountDown;
        internal set
        {
            bool more = value > interactionCountDown;
            interactionCountDown = value;
            if (more) interactionAddSequence ??= StartRoutine(ShowInteractionAddAnimation());
            else
            {
                interactionCountDownOrigin = value;
                SetText(interactionCountDownShow, value.ToString());
                BearLessSteps();
                BearLose();
            }

            if (manager.isWin) InteractionMinusHeartBeat(value);
            else if (value <= 0 && !existCoinTarget) interactionCountDownAnimator?.Play(interactionIdleAnimaName);
            else if (value <= interactionPromptThreshold && interactionAddSequence is null) interactionCountDownAnimator?.Play(interactionPromptAnimaName);
            CheckHammerPromptState();
        }
    }

    public bool IsLosed() => interactionCountDown <= 0 && !existCoinTarget;

    public Vector3 GetInteractionShowPosition() => ToBoard(interactionCountDownShow!);

    /// <summary>Copies of the number fly off in turn, so that quick changes each get their own beat.</summary>
    private void InteractionMinusHeartBeat(int count)
    {
        interactionHeartBeatTexts[interactionHeartBeatIndex].Content = count.ToString();
        interactionHeartBeats[interactionHeartBeatIndex].SetTrigger("beat");
        interactionHeartBeatIndex = (interactionHeartBeatIndex + 1) % interactionHeartBeats.Count;
    }

    private IEnumerator<Wait> ShowInteractionAddAnimation()
    {
        var copies = interactionHeartBeats[0].Object.Parent!;
        copies.SetActive(true);
        float left = 0;
        while (interactionCountDownOrigin < interactionCountDown)
        {
            left -= Scene.Clock.StepTime;
            if (left < 0)
            {
                manager.PlaySound(EliminateSoundType.AddStep, GetInteractionShowPosition(), timeControl: false);
                left += AddInterval;
                interactionCountDownOrigin++;
                InteractionMinusHeartBeat(interactionCountDownOrigin);
                SetText(interactionCountDownShow, interactionCountDownOrigin.ToString());
            }
            yield return Wait.Step;
        }
        SetText(interactionCountDownShow, interactionCountDown.ToString());
        interactionCountDownAnimator?.Play(interactionAddEndName);
        interactionAddSequence = null;
        interactionCountDownOrigin = interactionCountDown;
        if (!manager.isWin) copies.SetActive(false);
    }

    private void InitializeBonusTime()
    {
        var heart = bonusRoot!.Find("heart")!;
        bonusHeartAnimator = heart.Get<Animator>();
        heart.Get<EliminateMessager>()?.SetGameUI(this);
        BonusCount = manager.levelDifficulty switch { LevelDifficulty.Normal => 10, LevelDifficulty.Hard => 100, LevelDifficulty.SuperHard => 150, _ => 0 };
    }

    /// <summary>What the host hears at the end of a won level.</summary>
    public int BonusCount
    {
        get => bonusNumber;
        internal set
        {
            bonusNumber = value;
            SetText(bonusNumberGO, value.ToString());
            HeartBeat(bonusHeartAnimator);
        }
    }

    public void StartBonusShow()
    {
        if (existCoinTarget) return;
        foreach (var target in targets ?? []) target.Slot.SetActive(false);
        bonusRoot!.SetActive(true);
    }

    public Vector3 GetBonusShowPosition() => ToBoard(bonusRoot!);
}
