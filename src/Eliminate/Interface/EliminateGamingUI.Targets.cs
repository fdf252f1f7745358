using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The level's targets and what is left of them.</summary>
public sealed partial class EliminateGamingUI
{
    private const string heartBeatAnimaName = "beat";

    // Set by the template. Each layout has as many slots as its name says.
    public Text[] targetNameTexts = [];
    public SceneObject? targetRootGO;
    public SceneObject[] oneTargets = [];
    public SceneObject[] twoTargets = [];
    public SceneObject[] threeTargets = [];
    public SceneObject[] fourTargets = [];
    public SceneObject? targetPanelNornmal;
    public SceneObject? targetPanelHard;

    private TargetSlot[]? targets;
    private bool existCoinTarget;
    private int targetTotalCount;
    private bool isHeartBeating; // one beat at a time, whoever's

    private sealed class TargetSlot(SceneObject slot, EliminateTargetData data)
    {
        public readonly SceneObject Slot = slot;
        public readonly SceneObject Hook = slot.Find("hook")!;
        public readonly SceneObject Number = slot.Find("number")!;
        public readonly SceneObject Done = slot.Find("ok")!;
        public readonly EliminateItemType Type = MergeNoNecessaryType(data.targetType);
        public Animator? Heart;

        /// <summary>Still to collect; of coins those collected.</summary>
        public int Count = data.Count;

        /// <summary>Of these, as many are on their way to the bar.</summary>
        public int Flying;

        public int Needed => Count - Flying;

        public void ShowNumber(bool done)
        {
            SetText(Number, Count.ToString());
            Number.SetActive(!done);
            Done.SetActive(done);
        }
    }

    private void InitialTargets(EliminateTargetData[]? targetData)
    {
        // Coins have no number to reach: theirs is what the player has.
        bool countsCoins = targetData?.Any(data => data.targetType == EliminateItemType.Coin) == true;
        foreach (var label in targetNameTexts) manager.Label(label, countsCoins ? 161 : 171);
        targets = null;
        if (targetData is null) return;

        var slots = targetData.Length switch { 1 => oneTargets, 2 => twoTargets, 3 => threeTargets, _ => fourTargets };
        targets = [.. slots.Zip(targetData, (slot, data) => new TargetSlot(slot, data))];
        existCoinTarget = targets.Any(target => target.Type == EliminateItemType.Coin);
        targetTotalCount = targetData.Sum(data => data.Count);
        for (int i = 0; i < targets.Length; i++)
        {
            targets[i].Slot.SetActive(true);
            targets[i].ShowNumber(done: false);
            InitialTargetInstance(targets[i], targetData[i].targetType);
            targets[i].Hook.SetActive(true);
        }
        ShowPanel(targetPanelNornmal!, targetPanelHard!, ["panel_left", "panel_right"], ["panel_super_hard_left", "panel_super_hard_right"]);
    }

    private void InitialTargetInstance(TargetSlot target, EliminateItemType targetType) => manager.GetTargetInstance(targetType, template =>
    {
        if (template is null)
        {
            Log.Error($"The target {targetType} has no icon.");
            return;
        }
        var icon = template.Copy(target.Hook);
        icon.Rest();
        icon.SetActive(true);
        var heart = icon.Find("heart")!;
        target.Heart = heart.Get<Animator>();
        heart.Get<EliminateMessager>()?.SetGameUI(this);
    });

    /// <summary>None when the level has no list of targets.</summary>
    public EliminateItemType[]? GetTargetItemTypes() => targets?.Select(target => target.Type).ToArray();

    public int TargetTotalCount() => targetTotalCount;

    public int TargetCurrentCount() => targets?.Sum(target => target.Needed) ?? 0;

    public bool ExistCoinTarget() => existCoinTarget;

    public bool IsTarget(EliminateItemType itemType)
    {
        itemType = MergeNoNecessaryType(itemType);
        return targets?.Any(target => target.Type == itemType && (itemType == EliminateItemType.Coin || target.Count > 0)) ?? false;
    }

    /// <summary>What the bar shows; without <paramref name="includePreCount"/> less what is on its way.</summary>
    public int TargetCount(EliminateItemType itemType, bool includePreCount = false) =>
        Find(itemType) is { } target ? includePreCount ? target.Count : target.Needed : 0;

    private TargetSlot? Find(EliminateItemType itemType)
    {
        itemType = MergeNoNecessaryType(itemType);
        return targets is null ? null : Array.Find(targets, target => target.Type == itemType);
    }

    /// <summary>
    /// −1 is one piece done, a positive count more to do. A copy that flies to the bar is promised at its start (+1 with
    /// <paramref name="isPreFresh"/>); when it lands the promise is taken back and the piece counted.
    /// </summary>
    public void FreshTarget(EliminateItemType itemType, int count, bool isPreFresh)
    {
        if (targets is null || manager.isWinBonusTimeEnd) return;
        itemType = MergeNoNecessaryType(itemType);
        foreach (var target in targets)
        {
            if (target.Type != itemType) continue;
            if (isPreFresh)
            {
                if (itemType != EliminateItemType.Coin) target.Flying += count;
                break;
            }
            if (itemType == EliminateItemType.Coin) CountCoins(target, count);
            else CountPieces(target, count);
        }
        CheckHammerPromptState();
    }

    private void CountCoins(TargetSlot target, int count)
    {
        target.Count -= count;
        target.ShowNumber(done: false);
        PlayTargetCollectSound(target.Type, target.Hook.Position);
        HeartBeat(target.Heart);
        BonusCount = target.Count;
    }

    private void CountPieces(TargetSlot target, int count)
    {
        bool wasDone = target.Done.ActiveSelf;
        target.Count = Math.Max(target.Count + count, 0);
        if (target.Count > 0)
        {
            target.ShowNumber(done: false);
            PlayTargetCollectSound(target.Type, target.Hook.Position);
            HeartBeat(target.Heart);
        }
        else if (!wasDone)
        {
            target.ShowNumber(done: true);
            manager.OnTargetCollectDone(target.Type);
            manager.PlaySound(EliminateSoundType.TargetCollectDone, target.Hook.Position);
        }
    }

    public void PlayTargetCollectSound(EliminateItemType targetType, Vector3 position) => manager.PlaySound(targetType switch
    {
        EliminateItemType.Coin => EliminateSoundType.CoinCollect,
        EliminateItemType.PiggyBank => EliminateSoundType.PiggyBankCollect,
        _ => EliminateSoundType.HeartBeat,
    }, position);

    public void HeartBeat(Animator? animator)
    {
        if (isHeartBeating || animator is not { Running: true }) return;
        isHeartBeating = true;
        animator.SetBool(heartBeatAnimaName, true);
    }

    /// <summary>The relay tells the end of a beat.</summary>
    public void OnAnimationDone(Animator animator)
    {
        isHeartBeating = false;
        animator.SetBool(heartBeatAnimaName, false);
    }

    /// <summary>With <paramref name="isJustState"/> pieces still flying count and nothing else happens; without it a win changes the whole bar.</summary>
    public bool IsWinned(bool isJustState)
    {
        if (targets is null) return false;
        if (existCoinTarget)
        {
            if (interactionCountDown > 0) return false;
            BonusCount = Find(EliminateItemType.Coin)!.Count;
        }
        else if (!Array.TrueForAll(targets, target => (isJustState ? target.Needed : target.Count) <= 0)) return false;
        if (!isJustState) ShowWinState();
        return true;
    }

    private void ShowWinState()
    {
        interactionHeartBeats[0].Object.Parent!.SetActive(true);
        isHeartBeating = false;
        interactionCountDownAnimator?.Play(interactionIdleAnimaName);
        CheckHammerPromptState();
        ClearFunctionButtonState();
        SettingPanelForceHide();
        BearWin();
        StartBonusShow();
    }

    /// <summary>Where flying copies of that target land, in the board's world.</summary>
    public bool GetTargetInfo(EliminateItemType itemType, out Vector3 position, out Vector3 scale, out Vector3 angle)
    {
        (position, scale, angle) = (Vector3.Zero, Vector3.One, Vector3.Zero);
        if (Find(itemType) is not { } target) return false;
        position = ToBoard(target.Slot);
        return true;
    }

    public void GetTargetCurrentInfo(out SceneObject?[] targetIcons, out int[] targetCounts)
    {
        targetIcons = [.. (targets ?? []).Select(target => target.Hook.Children.FirstOrDefault()?.Find("show"))];
        targetCounts = [.. (targets ?? []).Select(target => target.Count)];
    }
}
