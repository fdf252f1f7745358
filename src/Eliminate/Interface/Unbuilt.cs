// The members of this folder that are still to be built, so that others can call them already. Move each out as it is built.
#pragma warning disable IDE0060, CA1822
using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateGamingUI : Component
{
    public bool existCoinTarget;
    public bool isPropReacting;
    public int interactionCountDown;
    public int bonusNumber;
    public int targetTotalCount;

    /// <summary>
    /// Shares its storage with the public field, so a write through either one is seen through the
    /// other, and no check or event runs on the way.
    /// </summary>
    public int InteractionCountDown { get => interactionCountDown; set => interactionCountDown = value; }
    /// <summary>
    /// Backed by bonusNumber in spite of the different name: setting BonusCount to 3 makes
    /// bonusNumber 3.
    /// </summary>
    public int BonusCount { get => bonusNumber; set => bonusNumber = value; }

    /// <summary>
    /// The countdown passed in is not stored: the parameter hides the field of the same name, which
    /// keeps its old value until a caller sets it.
    /// </summary>
    public void Initialize(EliminateTargetData[]? targetData, int interactionCountDown, EliminateManager manager, Camera uiCamera, EliminateCoverUI coverUI) { }
    public void HideUI() { }
    public void HideUIOnBonusEnd() { }
    public void OnRelease() { }
    public bool IsTarget(EliminateItemType itemType) => default;
    public int TargetCount(EliminateItemType itemType, bool includePreCount) => default;
    public void FreshTarget(EliminateItemType itemType, int count, bool isPreFresh) { }
    /// <summary>
    /// On false the three values are zero, the scale too, so a caller that used them anyway would
    /// shrink its object to nothing. Test the result first.
    /// </summary>
    public bool GetTargetInfo(EliminateItemType itemType, out Vector3 position, out Vector3 scale, out Vector3 angle)
    {
        (position, scale, angle) = (default, default, default);
        return false;
    }
    /// <summary>
    /// Gives two empty arrays and not null, so a caller can loop over them at once; icon and count
    /// belong together by index.
    /// </summary>
    public void GetTargetCurrentInfo(out SceneObject?[] targetIcons, out int[] targetCounts) => (targetIcons, targetCounts) = ([], []);
    /// <summary>
    /// Reads the public field, which is 0 until someone assigns it, while TargetCurrentCount gives
    /// 0 whatever the field holds.
    /// </summary>
    public int TargetTotalCount() => targetTotalCount;
    public int TargetCurrentCount() => default;
    /// <summary>
    /// The default of an array type is null, unlike the empty arrays of GetTargetCurrentInfo, so
    /// callers must check before looping.
    /// </summary>
    public EliminateItemType[]? GetTargetItemTypes() => default;
    public bool ExistCoinTarget() => existCoinTarget;
    /// <summary>
    /// False here and in IsLosed means neither won nor lost, so a caller that relies on these two
    /// answers plays on.
    /// </summary>
    public bool IsWinned(bool isJustState) => default;
    public bool IsLosed() => default;
    public void OnAnimationDone(Animator animator) { }
    public Vector3 GetCornerPosition(EliminateSceneCorner corner) => default;
    /// <summary>
    /// Hands back the type it was given, so counts stay separate for each type.
    /// </summary>
    public static EliminateItemType MergeNoNecessaryType(EliminateItemType originType) => originType;
    public Vector3 GetInteractionShowPosition() => default;
    public void StartBonusShow() { }
    public Vector3 GetBonusShowPosition() => default;
    public bool ShouldListenScoreChangeEvent() => true;
    public void OnScoreChanged(int[] scores, int score, int star) { }
    public void OnHammerClicked() { }
    public void OnHorizonClicked() { }
    public void OnVerticalClicked() { }
    public void OnShuffleClicked() { }
    public void SetUIPropUsable(bool enableHammer, bool enableHorizon, bool enableVertical, bool enableShuffle) { }
    public void ChangePropCount(PropType propType, int count, int freeSeconds) { }
    public void OnOneGridClicked(EliminateGrid clickedGrid) { }
    public bool IsFunctionButtonClicked() => default;
    /// <summary>
    /// Answers from the public field alone; ClearFunctionButtonState does not reset it, so whoever
    /// sets it must also clear it.
    /// </summary>
    public bool IsPropReacting() => isPropReacting;
    public void ClearFunctionButtonState() { }
    public void EnableInteraction(bool enable) { }
    public Vector3 GetPropScreenPosition(PropType propType) => default;
    public void SetMusicAndSoundState() { }
}

public sealed partial class EliminateCoverUI : Component
{
    /// <summary>
    /// The tutorial calls this at the start of each page, so it has to bear being run again on the
    /// same object.
    /// </summary>
    public void InitialCoverUI(EliminateManager manager) { }
    public void SetGamingUI(EliminateGamingUI gamingUI) { }
    public void ShowTutoral(string contain, Vector3 screenPosition, RenderTexture? mask) { }
    public void ShowTutoral(string contain, Vector3 screenPosition) { }
    public void HideTutoral() { }
    /// <summary>
    /// The direction None stands for a tap on a single cell; a swap passes the way from its first
    /// cell to its second.
    /// </summary>
    public void ShowHand(Vector3 handScreenPosition, EliminateDirection moveDir) { }
    /// <summary>
    /// Also called when neither hand nor arrow is showing, so it must accept that.
    /// </summary>
    public void HideHandAndArrow() { }
    /// <summary>
    /// The tutorial passes target 1 as isTarget and target 0 as isInteraction; with a negative
    /// target both are false and propType alone says where to point.
    /// </summary>
    public void ShowTutoralArrow(bool isTarget, bool isInteraction, PropType propType) { }
    public void ShowTutoralUIHole(bool isTarget, bool isInteraction, PropType propType) { }
    public void PlayLevelCompleteAnimation(LevelDifficulty levelDifficulty) { }
    public void PlayTapToContinue() { }
    public void OnLevelCompleteAnimaDone() { }
    public void OnLevelCompletePromptStartToHide() { }
    public void OnBasketShowDone() { }
    public void OnRelease() { }
}

public sealed partial class EliminateTutoral : Component
{
    public void InitialTutoral(EliminateTutoralData? tutoralData, EliminateManager manager, SceneObject uiCover) { }
    public bool ShowTutoral(int frame) => default;
    public void NextTutoral() { }
    public void HideTutoral() { }
    public void TutoralInteractionDone() { }
    public void CloseTutoral() { }
    public bool ShouldTutoral() => default;
    public bool ShouldForbidInteraction() => default;
    public bool IsNoInteractTutoral() => default;
    /// <summary>
    /// True lets each cell be used, the same answer as when no wave is active.
    /// </summary>
    public bool IsInteractGrid(EliminateGrid interGrid, int order, bool isTap) => true;
    public bool IsInteractUIProp(PropType propType) => true;
    public bool ExistUIProp(PropType propType) => default;
    /// <summary>
    /// Null means that there is no map to heed, so callers must test for it before indexing.
    /// </summary>
    public void TutoralAllShowGrids(out bool[,]? allShowGrids) => allShowGrids = null;
    public void TutoralMissleGrids(out bool[,]? missleGrids) => missleGrids = null;
    public EliminateHintInfo? TutoralHintInfo() => default;
    public void SetTutoralEnable(bool enable) { }
}
