// The members of this folder that are still to be built, so that others can call them already. Move each out as it is built.
#pragma warning disable IDE0060, CA1822
using System.Numerics;
using Engine;

namespace EliminateModule;

public sealed partial class EliminateReact
{
    // Lines and bombs
    public void HorizonReaction(EliminateReactInfo reactInfo, Action? onComplete) { }
    /// <summary>
    /// Takes the centre as a cell instead of a reaction. onComplete is not invoked in either
    /// overload, so a step that hangs on it doesn't run.
    /// </summary>
    public void HorizonReaction(int centerH, int centerW, bool shouldPlaySound, Action? onComplete) { }
    public void VerticalReaction(EliminateReactInfo reactInfo, Action? onComplete) { }
    public void VerticalReaction(int centerH, int centerW, bool shouldPlaySound, Action? onComplete) { }
    public void BombReaction(EliminateReactInfo reactInfo, bool shouldShakeScreen, int reactionIndex, Action? onComplete) { }
    /// <summary>
    /// The position is passed beside the cell, so the two need not agree. onComplete is not
    /// invoked.
    /// </summary>
    public void BombReaction(int centerH, int centerW, Vector2 position, bool shouldShakeScreen, int reactionIndex, Action? onComplete) { }
    public void BombBombReaction(EliminateReactInfo reactInfo, Action? onComplete) { }
    /// <summary>
    /// Ends at its first step, without waiting for the delay.
    /// </summary>
    public IEnumerator<Wait> DelayShakeScreen(float delay, ScreenShakeArea area) { yield break; }

    // Missiles
    public void MissleReaction(EliminateReactInfo reactInfo, bool isExchangeReact, Action? onComplete) { }
    /// <summary>
    /// Needs the reaction type spelled out, since there is no EliminateReactInfo to read it from.
    /// </summary>
    public void MissleReaction(EliminateGrid reactGrid, EliminateReactType reactType, bool isExchangeReact, Action? onComplete) { }
    public void TrippleMissleReaction(EliminateReactInfo reactInfo, Action? onComplete) { }

    // Colour ball, ruin ball, UFO, water balloon
    public IEnumerator<Wait> ExchangeBallReaction(EliminateReactInfo reactInfo, float stagger, Action? onShineComplete, Action? onComplete) { yield break; }
    /// <summary>
    /// Being an iterator, it runs nothing until it is stepped, and then ends at once without
    /// calling onComplete.
    /// </summary>
    public IEnumerator<Wait> RuinBallReaction(EliminateReactInfo reactInfo, float delay, Action? onComplete) { yield break; }
    public IEnumerator<Wait> UFOReaction(EliminateItem item) { yield break; }
    public void WaterBalloonReaction(EliminateItem waterBalloon) { }

    // Specials placed on the board, in-level props
    public List<EliminateItemType> SortPrePropTypes(List<EliminateItemType> prePropTypes) => prePropTypes;
    /// <summary>
    /// Ends at its first step and leaves replaceGrids and prePropTypes unchanged.
    /// </summary>
    public IEnumerator<Wait> SetPreProps(EliminateGrid[] replaceGrids, EliminateItemType[] prePropTypes, bool silence) { yield break; }
    public void ReplaceOnePropToGrid(EliminateGrid replaceGrid, EliminateItemType propType, bool silence) { }
    /// <summary>
    /// The list is passed by ref, so the caller's variable could be replaced. Here it keeps its
    /// list, and the answer is false.
    /// </summary>
    public bool DestroyOneItemDefinitely(EliminateItem destroyItem, ref List<FlyInfo> flyList, bool shouldReact, int reactionIndex) => default;
    public void ActivitySendProp(ActivityPropSendShowStyle showStyle, EliminateItemType[] preProps, EliminateGrid[] grids) { }
    public void VideoPropToGrid(EliminateGrid[] replaceGrids, EliminateItemType[] prePropTypes, Vector2 startScreenPosition) { }
    /// <summary>
    /// False refuses every cell, so a caller that asks first doesn't get to HammerReaction.
    /// </summary>
    public bool CanHammerHit(EliminateGrid hammerGrid) => default;
    public void HammerReaction(EliminateGrid hammerGrid) { }
    /// <summary>
    /// Ends without a wait and without calling onComplete.
    /// </summary>
    public IEnumerator<Wait> UILineReaction(EliminateGrid grid, bool isHorizon, Action? onComplete) { yield break; }

    // Reshuffle
    public bool IsRefreshing(bool shouldReset) => default;
    /// <summary>
    /// Leaves refreshList as it came: no piece is moved, added or taken off.
    /// </summary>
    public void RefreshGrids(List<EliminateRefreshInfo> refreshList) { }

    // Win bonus
    public bool IsWinPropReact() => default;
    /// <summary>
    /// False tells callers that no special of the win bonus is at work, so they needn't wait for
    /// one.
    /// </summary>
    public void SetInteractionToProps(bool[,] canGenerateMap) { }
    public void AddOneBonusCount(Vector3 position, float index, float delay, bool shouldAddBonus) { }
    /// <summary>
    /// Zero, so a sum over coins gains nothing from it.
    /// </summary>
    public int PropCoveredCoinCount() => default;
}
