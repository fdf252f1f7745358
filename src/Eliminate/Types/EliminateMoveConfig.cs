using Engine;

namespace EliminateModule;

/// <summary>Speeds, durations and locks of everything that moves on the board. Times are seconds, distances world units, rates parts of a way a second.</summary>
public sealed class EliminateMoveConfig : Component
{
    [ThreadStatic] private static EliminateMoveConfig? instance;

    public float fallStartSpeed = 4.33f;
    public float spawnStartSpeed = 4.33f;
    public float fallSpeedAcceleration = 0.67f; // with each step
    public float fallMaxSpeed = 13.33f;
    public float fallLockCountDown = 0.03f;
    public float fallStartFollowSpeedMinus = 67;
    public float switchSpeed = 5;
    public float waveScale;
    public float waveSpeed;
    public float missleFlyDelay = 0.25f;
    public float targetFlyTimeCost = 1.8f;
    public float targetCornerScale = 1.6f;
    public float targetCornerAngle = -5;
    public float targetShakeTimeCost = 1;
    public float targetPopTimeCost = 0.8f;
    public float targetShadowCornerScale = 0.3f;
    public float stepAddCornerHeightScale = 2;
    public float stepAddFlyTimeCost = 1;
    public float stepAddFlyDelayTime = 0.1f;
    public float generateFlyTimeCost = 3;
    public float syntheticSpeed = 6.5f;
    public float itemDestroyLockGridFall = 0.2f;
    /// <summary>Seconds for which a bomb, or any other special that fires, holds the fall of the pieces around it; longer when its last hit comes later.</summary>
    public float propReactLockGridFall = 0.5f;
    public float itemSyntheticLockGridFall;
    public float exchangeBallShootSpeed = 1.67f;
    public float exchangeBallTargetFlyDelay = -1;
    public float exchangeBallBombTriggerGap = 0.03f;
    public float matchDestroyTimeGap;
    public float bonusTimeCoinFlyTimeCost = 0.1f;
    public float stepToPropFlyTimeCost = 0.03f;
    public float trainMoveSpeed = 1.5f;
    public float matchDelayTime = 0.1f;
    public float bonusTimeInteractionDelay = 1.8f;

    // Nothing reads these: the flights know their own.
    public float fallFinishShake = 0.33f;
    public float missleCornerWidthScale = 2;
    public float missleCornerHeightScale = 4;
    public float missleFlySpeed = 20;
    public float trippleMissleFlySpeed = 3.333f;
    public float targetCornerWidthScale = 3.33f;
    public float targetCornerHeightScale = 1.33f;
    public float exchangeBallStagger = 0.08f;
    public float fallPortalLock = 0.1f;

    /// <summary>The settings in force; made with the values above when nobody has set any.</summary>
    public static EliminateMoveConfig Instance
    {
        get => instance.Exists() ? instance : instance = new EliminateMoveConfig();
        set => instance = value;
    }
}
