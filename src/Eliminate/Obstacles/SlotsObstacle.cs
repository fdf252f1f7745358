using System.Numerics;
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A slot machine: every hit spins its three reels, which pay in specials.</summary>
internal sealed class SlotsObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Slots] = new() { Template = ITEM_SLOTS, Cells = (SlotsListener, 3, 2), Behaviour = () => new SlotsObstacle() },
        [SlotsListener] = new() { Template = ITEM_SLOTS_LISTENER, Clearance = Clearance.StaysWithOneHit },
    };

    // The outcomes in the order of their weights; the last one is the miss.
    private static readonly (EliminateItemType Type, float Size)[] outcomes = [(Missle, 0.55f), (Horizon, 0.55f), (Vertical, 0.55f), (Bomb, 0.6f), (Exchange, 0.6f), (None, 0.25f)];

    private int[] slotRates = [];
    private int[] slotTargetIndexs = [];
    private bool isSlotScrolling;

    /// <summary>The reels have not stopped yet. The level waits for what they pay.</summary>
    private bool isSlotDrawing;

    private Routine? slotRoutine;

    private Animator? SlotAnimator => Item.slotScrollGO?.Get<Animator>();

    public override bool Read(EliminateItemData record)
    {
        SetSlotRates(record.slotRates);
        return true;
    }

    /// <summary>How likely each outcome is on every reel.</summary>
    private void SetSlotRates(int[] rates)
    {
        slotRates = rates;
        ShowBehindWindow();
    }

    public override void OnLifeLost() => Scroll();

    public void Scroll()
    {
        if (!isSlotDrawing) Manager.SomeItemWaitToGenerate();
        isSlotDrawing = isSlotScrolling = true;
        slotTargetIndexs = Array.ConvertAll(Item.slotTargetRenderers, _ => DrawSlot());
        for (int reel = 0; reel < slotTargetIndexs.Length; reel++)
        {
            if (Item.slotTargetRenderers[reel] is not { } picture) continue;
            int outcome = slotTargetIndexs[reel];
            picture.Sprite = Item.slotTargetSprites[outcome];
            picture.Object.LocalScale = new Vector3(outcomes[outcome].Size, outcomes[outcome].Size, 1);
        }
        Item.slotScrollGO?.Get<EliminateMessager>()?.SetItem(Item);
        SlotAnimator?.Play(Array.Exists(slotTargetIndexs, IsPaid) ? "yes" : "no");
        slotRoutine?.Stop();
        slotRoutine = Item.StartRoutine(SlotPropShowHide());
        Manager.PlaySound(Sound.Slots, Position);
    }

    private static bool IsPaid(int outcome) => outcome < outcomes.Length - 1;

    private int DrawSlot()
    {
        int total = slotRates.Sum(), miss = outcomes.Length - 1;
        if (total <= 0) return miss;
        int drawn = Item.Scene.Random.Below(total);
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
        foreach (var target in Item.slotTargetRenderers)
            foreach (var picture in target?.Object.Parent?.Children ?? [])
            {
                float height = picture.Position.Y - Item.slotScrollGO!.Position.Y;
                picture.SetActive(height >= Item.slotShowThresholdBottom && height <= Item.slotShowThresholdTop);
            }
    }

    /// <summary>The reels stand. Each that shows a special sends it; all three together send each twice.</summary>
    public void Pay()
    {
        var paid = Enumerable.Range(0, slotTargetIndexs.Length).Where(reel => IsPaid(slotTargetIndexs[reel])).ToList();
        if (paid.Count > 0)
        {
            if (paid.Count == slotTargetIndexs.Length) paid = [.. paid.SelectMany(reel => (int[])[reel, reel])];
            Manager.SlotGenerateItems([.. paid.Select(reel => outcomes[slotTargetIndexs[reel]].Type)],
                [.. paid.Select(reel => (Item.slotTargetTransforms[reel] ?? Item.Object).Position)]);
            Manager.PlaySound(Sound.SlotsEmit, Position);
        }
        else Item.Press();
        isSlotDrawing = false;
        Manager.ItemGenerateTarget(Item, None, 1);
        SlotAnimator?.SetBool("yes", false);
        SlotAnimator?.SetBool("no", false);
    }

    /// <summary>The window is back at rest.</summary>
    public void Rest() => isSlotScrolling = false;
}

public sealed partial class EliminateItem
{
    // Set by the template: the window with the reels, the picture of each outcome, and for each reel where it shows and pays.
    public SceneObject? slotScrollGO;
    public Sprite?[] slotTargetSprites = [];
    public SpriteRenderer?[] slotTargetRenderers = [];
    public SceneObject?[] slotTargetTransforms = [];
    public float slotShowThresholdTop = 1.2f;
    public float slotShowThresholdBottom = -1.25f;

    public void SlotScroll() => (obstacle as SlotsObstacle)?.Scroll();

    // Announced by the clips of the reels.
    public void OnSlotTargetScrollDone() => (obstacle as SlotsObstacle)?.Pay();

    public void OnSlotScrollToOriginDone() => (obstacle as SlotsObstacle)?.Rest();
}

public sealed partial class EliminateReact
{
    /// <summary>What the reels of a slot machine showed. Never in place of another special.</summary>
    public void SlotGenerateItems(EliminateItemType[] itemType, Vector3[] slotPositions)
    {
        var cells = CanGenerateGrids(cell => cell.GetMatchItem()?.itemType is not (>= Missle and <= Exchange));
        foreach (var (type, start) in itemType.Zip(slotPositions))
            if (TakeAny(cells) is { } cell) GenerateOneItemFly(Slots, type, None, start, [cell], TakeGeneratedCopy(type));
    }
}

public sealed partial class EliminateManager
{
    public void SlotGenerateItems(EliminateItemType[] itemType, Vector3[] slotPositions) => reactions!.SlotGenerateItems(itemType, slotPositions);
}

public static partial class EliminateConstant
{
    public const string ITEM_SLOTS = "e_slots";
    public const string ITEM_SLOTS_LISTENER = "e_slotsl";
}
