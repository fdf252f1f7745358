using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>Bombs, two bombs together, and water balloons. How long they hold the fall stands in <see cref="EliminateMoveConfig.propReactLockGridFall"/>.</summary>
public sealed partial class EliminateReact
{
    private const float TwoBombShakeDelay = 0.56f;

    private static readonly BlastPattern exploreMapBomb = BlastPattern.Square(
        delays: new[,]
        {
            { 0, 0.16f, 0.18f },
            { 0.16f, 0.18f, 0.2f },
            { 0.18f, 0.2f, 0.22f },
        },
        waves: new[,]
        {
            { 0.8f, 1, 0, 1, 0.8f },
            { 0.7f, 0.8f, 1, 0.8f, 0.7f },
            { 0.5f, 0.7f, 0.8f, 0.7f, 0.5f },
        });

    /// <summary>Its first hits wait until the merging of the two bombs has shown.</summary>
    private static readonly BlastPattern bigBomb = BlastPattern.Square(
        delays: new[,]
        {
            { 0.5f, 0.55f, 0.6f, 0.65f, 0.7f },
            { 0.55f, 0.57f, 0.62f, 0.67f, 0.72f },
            { 0.6f, 0.62f, 0.67f, 0.72f, 0.77f },
            { 0.65f, 0.67f, 0.72f, 0.77f, 0.82f },
            { 0.7f, 0.72f, 0.77f, 0.82f, 0.87f },
        },
        waves: new[,]
        {
            { 0.6f, 0.7f, 0.8f, 1, 0, 1, 0.8f, 0.7f, 0.6f },
            { 0.5f, 0.6f, 0.7f, 0.9f, 1, 0.9f, 0.7f, 0.6f, 0.5f },
            { 0.4f, 0.5f, 0.6f, 0.7f, 0.8f, 0.7f, 0.6f, 0.5f, 0.4f },
            { 0.2f, 0.3f, 0.4f, 0.5f, 0.6f, 0.5f, 0.4f, 0.3f, 0.2f },
            { 0.05f, 0.1f, 0.3f, 0.3f, 0.4f, 0.3f, 0.2f, 0.1f, 0.05f },
        });

    private static readonly BlastPattern balloonSplash = BlastPattern.Square(
        delays: new[,]
        {
            { 0, 0.2f },
            { 0.2f, 0.2f },
        },
        waves: new[,]
        {
            { 1f, 0, 1 },
            { 0.8f, 1, 0.8f },
        });

    /// <param name="reactInfo">The bomb.</param>
    /// <param name="shouldShakeScreen">Not when a colour ball fires many of them.</param>
    /// <param name="reactionIndex">Below 0 for one of its own.</param>
    /// <param name="onComplete">Called once, after the last hit.</param>
    public void BombReaction(EliminateReactInfo reactInfo, bool shouldShakeScreen, int reactionIndex, Action? onComplete)
    {
        var position = reactInfo.propItem!.Object.Position;
        var cell = TakeOffBoard(reactInfo.propItem, 2, out _);
        BombReaction(cell.hIndex, cell.wIndex, position.AsVector2(), shouldShakeScreen, reactionIndex, onComplete);
    }

    public void BombReaction(int centerH, int centerW, Vector2 position, bool shouldShakeScreen, int reactionIndex, Action? onComplete)
    {
        if (shouldShakeScreen) manager.ShakeScreen(ScreenShakeArea.Bomb);
        ShowBaseParticle(ShowsLightEffects ? EliminateConstant.PARTICLE_BOMB_LOW : EliminateConstant.PARTICLE_BOMB, new Vector3(position, 0));
        manager.PlaySound(EliminateSoundType.Bomb, manager.GetGridPosition(centerH, centerW));
        Blast(exploreMapBomb, HasGrass(centerH, centerW), centerH, centerW, EliminateItemType.Bomb, reactionIndex < 0 ? ReactionCount() : reactionIndex, position, onComplete);
    }

    public void BombBombReaction(EliminateReactInfo reactInfo, Action? onComplete)
    {
        var cell = TakeOffBoard(reactInfo.propItem!, 0, out int index);
        var position = cell.Object.Position;
        manager.StartRoutine(DelayShakeScreen(TwoBombShakeDelay, ScreenShakeArea.TwoBomb));
        manager.PlaySound(EliminateSoundType.BombBomb, position);
        Blast(bigBomb, cell.ExistGrass(), cell.hIndex, cell.wIndex, EliminateItemType.Bomb, index, position.AsVector2(), onComplete);
    }

    public IEnumerator<Wait> DelayShakeScreen(float delay, ScreenShakeArea area)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        manager.ShakeScreen(area);
    }

    /// <summary>Hits a pattern's cells, with the walls between them, and shows one count for each destroyed type.</summary>
    private void Blast(BlastPattern pattern, bool spreadsGrass, int centerH, int centerW, EliminateItemType propType, int reactionIndex, Vector2 position, Action? onComplete)
    {
        var grass = new bool[pattern.Count];
        Array.Fill(grass, spreadsGrass);
        DestroyCoveredClapBoards(pattern.Offsets, pattern.Delays, centerH, centerW);
        SpreadPropEffect(pattern.Offsets, pattern.Delays, pattern.Waves, grass, centerH, centerW, propType, true, reactionIndex, true, types =>
        {
            PropDestroyItemPop(types, position);
            onComplete?.Invoke();
        });
    }

    private bool HasGrass(int h, int w) => manager.GetCurrentGrids()?[h, w]?.ExistGrass() == true;
}
