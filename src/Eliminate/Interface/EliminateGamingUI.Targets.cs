using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>The slots in which the level's targets are shown.</summary>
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

    private TargetSlot[] slots = [];
    private bool isHeartBeating; // one beat at a time, whoever's

    private sealed class TargetSlot(SceneObject slot, LevelTarget target)
    {
        public readonly SceneObject Slot = slot;
        public readonly SceneObject Hook = slot.Find("hook")!;
        public readonly LevelTarget Target = target;
        public Animator? Heart;
        private int shown = target.Count;

        public void ShowNumber()
        {
            if (Target.Count > shown && !Target.IsCoins) Slot.Get<Animator>()?.Play("more");
            shown = Target.Count;
            var number = Slot.Find("number")!;
            SetText(number, Target.Count.ToString());
            number.SetActive(!Target.Done);
            Slot.Find("ok")!.SetActive(Target.Done);
        }
    }

    private void InitialTargets(EliminateTargetData[]? targetData)
    {
        foreach (var label in targetNameTexts) manager.Label(label, state.CollectsCoins ? 161 : 171);
        if (targetData is null) return;

        var layout = targetData.Length switch { 1 => oneTargets, 2 => twoTargets, 3 => threeTargets, _ => fourTargets };
        slots = [.. layout.Zip(state.Targets!, (slot, target) => new TargetSlot(slot, target))];
        for (int i = 0; i < slots.Length; i++)
        {
            slots[i].Slot.SetActive(true);
            slots[i].ShowNumber();
            InitialTargetInstance(slots[i], targetData[i].targetType);
            slots[i].Hook.SetActive(true);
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

    /// <summary>The last move is made: the targets that it left open call for more, until there is more.</summary>
    public void ShowMissing() => PlayOpenTargets("missing");

    private void PlayOpenTargets(string animation)
    {
        foreach (var slot in slots)
            if (!slot.Target.Done) slot.Slot.Get<Animator>()?.Play(animation);
    }

    private TargetSlot? Find(EliminateItemType itemType)
    {
        itemType = Obstacles.CountedAs(itemType);
        return Array.Find(slots, slot => slot.Target.Type == itemType);
    }

    private void ShowTarget(LevelTarget target)
    {
        var slot = Array.Find(slots, slot => slot.Target == target)!;
        slot.ShowNumber();
        if (target.Done)
        {
            manager.PlaySound(EliminateSoundType.TargetCollectDone, slot.Hook.Position);
            return;
        }
        PlayTargetCollectSound(target.Type, slot.Hook.Position);
        HeartBeat(slot.Heart);
    }

    /// <summary>Some targets take hits of one colour only, and of another one after each move.</summary>
    public void ShowWantedColour(EliminateItemType itemType, EliminateItemType colour)
    {
        if (Find(itemType)?.Hook.Children.FirstOrDefault()?.Find("show/with")?.Get<Image>() is { } picture) picture.Sprite = manager.GetItemIcon(colour);
    }

    public void PlayTargetCollectSound(EliminateItemType targetType, Vector3 position) => manager.PlaySound(Obstacles.Of(targetType).CountSound, position);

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

    /// <summary>A win changes the whole bar.</summary>
    public void ShowWinState()
    {
        interactionHeartBeats[0].Object.Parent!.SetActive(true);
        isHeartBeating = false;
        interactionCountDownAnimator?.Play(interactionIdleAnimaName);
        CheckHammerPromptState();
        ClearFunctionButtonState();
        SettingPanelForceHide();
        BearWin();
        StartBonusShow();
        StartRoutine(HideForEnding());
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
        targetIcons = Array.ConvertAll(slots, slot => slot.Hook.Children.FirstOrDefault()?.Find("show"));
        targetCounts = Array.ConvertAll(slots, slot => slot.Target.Count);
    }
}
