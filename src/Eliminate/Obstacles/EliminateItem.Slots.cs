using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>A slot machine: every hit spins its three reels, which pay in specials.</summary>
public sealed partial class EliminateItem
{
    // The outcomes in the order of their weights; the last one is the miss.
    private static readonly (EliminateItemType Type, float Size)[] slotOutcomes =
    [
        (EliminateItemType.Missle, 0.55f), (EliminateItemType.Horizon, 0.55f), (EliminateItemType.Vertical, 0.55f),
        (EliminateItemType.Bomb, 0.6f), (EliminateItemType.Exchange, 0.6f), (EliminateItemType.None, 0.25f),
    ];

    // Set by the template: the window with the reels, the picture of each outcome, and for each reel where it shows and pays.
    public SceneObject? slotScrollGO;
    public Sprite?[] slotTargetSprites = [];
    public SpriteRenderer?[] slotTargetRenderers = [];
    public SceneObject?[] slotTargetTransforms = [];
    public float slotShowThresholdTop = 1.2f;
    public float slotShowThresholdBottom = -1.25f;

    private int[] slotRates = [];
    private int[] slotTargetIndexs = [];
    private bool isSlotScrolling;

    /// <summary>The reels have not stopped yet. The level waits for what they pay.</summary>
    private bool isSlotDrawing;

    private Routine? slotRoutine;

    private Animator? SlotAnimator => slotScrollGO?.Get<Animator>();

    /// <summary>How likely each outcome is on every reel.</summary>
    public void SetSlotRates(int[] rates)
    {
        slotRates = rates;
        ShowBehindWindow();
    }

    public void SlotScroll()
    {
        if (!isSlotDrawing) Manager.SomeItemWaitToGenerate();
        isSlotDrawing = isSlotScrolling = true;
        slotTargetIndexs = Array.ConvertAll(slotTargetRenderers, _ => DrawSlot());
        for (int reel = 0; reel < slotTargetRenderers.Length; reel++)
        {
            if (slotTargetRenderers[reel] is not { } picture) continue;
            int outcome = slotTargetIndexs[reel];
            picture.Sprite = slotTargetSprites[outcome];
            picture.Object.LocalScale = new Vector3(slotOutcomes[outcome].Size, slotOutcomes[outcome].Size, 1);
        }
        slotScrollGO?.Get<EliminateMessager>()?.SetItem(this);
        SlotAnimator?.Play(Array.Exists(slotTargetIndexs, IsPaid) ? "yes" : "no");
        slotRoutine?.Stop();
        slotRoutine = StartRoutine(SlotPropShowHide());
        Manager.PlaySound(EliminateSoundType.Slots, Object.Position);
    }

    private static bool IsPaid(int outcome) => outcome < slotOutcomes.Length - 1;

    private int DrawSlot()
    {
        int total = slotRates.Sum(), miss = slotOutcomes.Length - 1;
        if (total <= 0) return miss;
        int drawn = Scene.Random.Below(total);
        for (int outcome = 0; outcome < slotRates.Length; outcome++)
            if (slotRates[outcome] > 0 && (drawn -= slotRates[outcome]) <= 0) return outcome;
        return miss;
    }

    private IEnumerator<Wait> SlotPropShowHide()
    {
        while (isSlotScrolling)
        {
            ShowBehindWindow();
            yield return Wait.Step;
        }
        ShowBehindWindow();
    }

    /// <summary>Nothing else is seen of the strips.</summary>
    private void ShowBehindWindow()
    {
        foreach (var target in slotTargetRenderers)
            foreach (var picture in target?.Object.Parent?.Children ?? [])
            {
                float height = picture.Position.Y - slotScrollGO!.Position.Y;
                picture.SetActive(height >= slotShowThresholdBottom && height <= slotShowThresholdTop);
            }
    }

    /// <summary>The reels stand. Each that shows a special sends it; all three together send each twice.</summary>
    public void OnSlotTargetScrollDone()
    {
        var paid = Enumerable.Range(0, slotTargetIndexs.Length).Where(reel => IsPaid(slotTargetIndexs[reel])).ToList();
        if (paid.Count > 0)
        {
            if (paid.Count == slotTargetIndexs.Length) paid = [.. paid.SelectMany(reel => (int[])[reel, reel])];
            Manager.SlotGenerateItems([.. paid.Select(reel => slotOutcomes[slotTargetIndexs[reel]].Type)],
                [.. paid.Select(reel => (slotTargetTransforms[reel] ?? Object).Position)]);
            Manager.PlaySound(EliminateSoundType.SlotsEmit, Object.Position);
        }
        isSlotDrawing = false;
        Manager.ItemGenerateTarget(this, EliminateItemType.None, 1);
        SlotAnimator?.SetBool("yes", false);
        SlotAnimator?.SetBool("no", false);
    }

    /// <summary>The window is back at rest.</summary>
    public void OnSlotScrollToOriginDone() => isSlotScrolling = false;
}
