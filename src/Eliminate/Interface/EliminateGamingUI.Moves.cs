using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The moves left, and the bonus that takes the targets' place after a win.</summary>
public sealed partial class EliminateGamingUI
{
    private const int CoinsLabel = 1617;

    private const string interactionPromptAnimaName = "breath";
    private const string interactionAddEndName = "addEnd";
    private const string interactionIdleAnimaName = "idle";
    private const int interactionPromptThreshold = 3;
    private const float AddInterval = 0.15f;
    private const float MedalSeen = 0.14f, MedalFlight = 0.42f;

    // Set by the template. Levels whose target is coins have a counter of their own.
    public Text[] interactionNameTexts = [];
    public SceneObject? interactionShowNormal;
    public SceneObject? interactionHeartBeatNormal;
    public SceneObject[] interactionBackgroundsNormal = [];
    public SceneObject? interactionShowCoin;
    public SceneObject? interactionHeartBeatCoin;
    public SceneObject[] interactionBackgroundCoin = [];

    /// <summary>Carries bought moves to their counter.</summary>
    public Animator? movesMedal;
    public SceneObject? bonusRoot;
    public SceneObject? bonusNumberGO;

    private int interactionCountDownOrigin; // shown; lags behind while added moves are counted up
    private SceneObject? interactionCountDownShow;
    private Animator? interactionCountDownAnimator;
    private List<Animator> interactionHeartBeats = [];
    private List<Text> interactionHeartBeatTexts = [];
    private int interactionHeartBeatIndex;
    private Routine? interactionAddSequence;
    private Animator? bonusHeartAnimator;

    private void InitializeInteraction(int interactionCount)
    {
        interactionCountDownOrigin = interactionCount;
        interactionAddSequence = null;
        Show(interactionShowNormal!, interactionHeartBeatNormal!, interactionBackgroundsNormal, !state.CollectsCoins);
        Show(interactionShowCoin!, interactionHeartBeatCoin!, interactionBackgroundCoin, state.CollectsCoins);

        var counter = state.CollectsCoins ? interactionShowCoin! : interactionShowNormal!;
        var copies = state.CollectsCoins ? interactionHeartBeatCoin! : interactionHeartBeatNormal!;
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

    /// <summary>More moves are counted up one by one.</summary>
    private void ShowMoves(bool more)
    {
        int moves = state.Moves;
        WarnWhenOut();
        if (more)
        {
            interactionAddSequence ??= StartRoutine(ShowInteractionAddAnimation());
            PlayOpenTargets("rest");
        }
        else
        {
            interactionCountDownOrigin = moves;
            SetText(interactionCountDownShow, moves.ToString());
            BearLessSteps();
            BearLose();
        }

        if (manager.isWin) InteractionMinusHeartBeat(moves);
        else if (moves <= 0 && !state.CollectsCoins) interactionCountDownAnimator?.Play(interactionIdleAnimaName);
        else if (moves <= interactionPromptThreshold && interactionAddSequence is null)
        {
            interactionCountDownAnimator?.Play(interactionPromptAnimaName);
            manager.PlaySound(EliminateSoundType.PromptBannerDownShow, GetInteractionShowPosition());
        }
    }

    private void WarnWhenOut() => interactionCountDownAnimator?.SetBool("out", state.Moves <= 0 && !state.CollectsCoins && !state.IsWon);

    /// <summary>Moves with which a lost level goes on fly to their counter, and the bear takes heart again.</summary>
    /// <param name="from">On the screen.</param>
    public void WelcomeMoves(int added, Vector2 from)
    {
        bearSkeleton!.Initialize();
        BearCheer(2);
        if (movesMedal?.Object.Find("medal") is not { } medal) return;
        SetText(medal.Find("text"), $"+{added}");
        medal.KillTweens();
        medal.Position = uiCamera.ScreenToWorld(from) with { Z = movesMedal.Object.Position.Z };
        new Sequence(medal).Interval(MedalSeen).Append(medal.LocalMoveTo(Vector3.Zero, MedalFlight).Ease(Ease.InQuad));
        movesMedal.Play("arrive");
    }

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
        while (interactionCountDownOrigin < state.Moves)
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
        SetText(interactionCountDownShow, state.Moves.ToString());
        interactionCountDownAnimator?.Play(interactionAddEndName);
        interactionAddSequence = null;
        interactionCountDownOrigin = state.Moves;
        if (!manager.isWin) copies.SetActive(false);
    }

    private void InitializeBonusTime()
    {
        var heart = bonusRoot!.Find("heart")!;
        bonusHeartAnimator = heart.Get<Animator>();
        heart.Get<EliminateMessager>()?.SetGameUI(this);
        ShowBonus();
    }

    private void ShowBonus()
    {
        SetText(bonusNumberGO, state.Bonus.ToString());
        HeartBeat(bonusHeartAnimator);
    }

    public void StartBonusShow()
    {
        if (state.CollectsCoins) return;
        foreach (var slot in slots) slot.Slot.SetActive(false);
        foreach (var label in targetNameTexts) manager.Label(label, CoinsLabel);
        bonusRoot!.SetActive(true);
    }

    public Vector3 GetBonusShowPosition() => ToBoard(bonusRoot!);
}
