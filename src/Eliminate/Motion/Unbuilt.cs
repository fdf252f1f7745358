// The members of this folder that are still to be built, so that others can call them already. Move each out as it is built.
#pragma warning disable IDE0060, CA1822
using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateInteraction : Component
{
    /// <summary>
    /// Hands back the component itself, so that a caller can keep the result of the call; the
    /// manager is not stored.
    /// </summary>
    public EliminateInteraction InitialInteraction(EliminateManager manager) => this;
    public void Interaction() { }
    /// <summary>
    /// The default of bool, so the answer is false on every call.
    /// </summary>
    public bool WinInteraction() => default;
    public void ClearInteractInfo() { }
    /// <summary>
    /// False for every pair of cells, whatever they hold.
    /// </summary>
    public bool IsSwitch(EliminateGrid gridA, EliminateGrid gridB) => default;
}

public sealed partial class EliminateMove : Component
{
    public Curve switchCurve = Curve.Line(0, 1);

    /// <summary>
    /// Returns this instance and keeps no reference to the manager.
    /// </summary>
    public EliminateMove InitialMove(EliminateManager manager) => this;
    public void CheckFalling() { }
    /// <summary>
    /// False whether or not a reset is asked for, so a caller that waits for the falling to end
    /// goes on at once.
    /// </summary>
    public bool IsSomethingFalling(bool shouldReset) => default;
    /// <summary>
    /// The array passed by reference stays the caller's own, with its entries untouched.
    /// </summary>
    public void FloodSetWeight(ref EliminateGrid?[,] grids) { }
    /// <summary>
    /// Out parameters must be assigned, so each call makes three new arrays of 12 by 9, all false:
    /// no cell gives or takes a piece. Valid indices run from 0 to 11 and from 0 to 8.
    /// </summary>
    public void GetFallInfor(out bool[,] canFallFrom, out bool[,] canFallTo, out bool[,] highWeights) =>
        (canFallFrom, canFallTo, highWeights) = (new bool[12, 9], new bool[12, 9], new bool[12, 9]);
    public void TryExitMove(EliminateGrid grid) { }

    /// <summary>
    /// The lone yield break makes this an iterator: the caller gets a real enumerator, not null,
    /// which ends at its first step. The object is not moved and onComplete is not called, so only
    /// waiting for the routine itself tells that it is over.
    /// </summary>
    public IEnumerator<Wait> BezierMove(SceneObject go, Vector3 start, Vector3 corner, Vector3 end, float timeCost, float delay, bool shouldRotate,
        Curve? animaCurve, float cornerScale, float cornerAngle, Action<bool, float, float>? onComplete, bool shouldResetSortingOrder,
        bool shouldPlayTargetCollectSound, float speedScale, float speedAccelerate, bool needCurve) { yield break; }
    public IEnumerator<Wait> PopFly(SceneObject go, float delay, float popTimeCost, Vector3 originAngle, Vector3 originScale, float moveTimeCost,
        Vector3 start, Vector3 corner, Vector3 end, Action<bool, float, float>? onComplete) { yield break; }
    public IEnumerator<Wait> ShakeFly(SceneObject go, float delay, float shakeTimeCost, Vector3 originAngle, Vector3 originScale, float moveTimeCost,
        Vector3 start, Vector3 corner, Vector3 end, Action<bool, float, float>? onComplete) { yield break; }
    public IEnumerator<Wait> RotateFly(SceneObject go, float startRadiunAngle, Vector3 end, float speed, float delay, Action<bool, float, float>? onComplete) { yield break; }
    /// <summary>
    /// None of the arrays is read, so their lengths play no part here.
    /// </summary>
    public IEnumerator<Wait> SegmentMove(SceneObject go, Vector3[] path, SegmentMoveType moveType, float[] angles, float[] scales, Vector3[] shadowOffsets,
        float delay, Action<bool, float, float>? onComplete, bool shouldResetSortingOrder, bool shouldPlayTargetCollectSound) { yield break; }
    public IEnumerator<Wait> StepAddFly(SceneObject go, Vector3 start, Vector3 corner, Vector3 end, float timeCost, float delay, Action<bool>? onComplete) { yield break; }
    /// <summary>
    /// The exclamation mark only quiets the compiler's null warning; no routine is started, and the
    /// result is the type's default.
    /// </summary>
    public Routine MissleFly(EliminateGrid missleGrid, Vector3 targetPosition, SceneObject go, float delay, EliminateItemType combineType, Action<bool, float, float>? onComplete) => default!;
    public void PropToBonusFly(Vector2 startP, SceneObject flyGO, float delay, Action<bool, float, float>? onComplete) { }
    public void InteractionToPropFly(Vector2 startP, Vector2 cornerP, Vector2 endP, SceneObject flyGO, float delay, Action<bool, float, float>? onComplete) { }
    public void ResetSortingOrderCount() { }

    public void ShowHint(EliminateHintInfo? hintInfo, float delay) { }
    public void ReShowHint() { }
    public void HideHint() { }

    /// <summary>
    /// Nested here because the signature of SegmentMove names it.
    /// </summary>
    public enum SegmentMoveType { Normal = 0, Coin = 1 }

    /// <summary>The shape of a multi-cell item, recorded once, so that it falls as one block.</summary>
    public sealed class ControllerMove
    {
        /// <summary>
        /// Reads and records nothing of the item.
        /// </summary>
        public void Initialize(EliminateItem item) { }
    }
}
