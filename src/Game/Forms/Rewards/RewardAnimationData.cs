using Engine;

namespace MatchGame;

/// <summary>One thing that flies to its counter.</summary>
/// <param name="itemShow">The cell from which it starts; the middle of the screen without one.</param>
/// <param name="sequence">How many others start before it.</param>
public sealed record RewardAnimationData(GiftItemType giftItemType, SceneObject? itemShow, int sequence)
{
    public GiftItemType giftItemType { get; set; } = giftItemType;

    /// <summary>Seconds before it shows.</summary>
    public float Wait { get; init; }

    /// <summary>Runs until then.</summary>
    public Tween? Waiting { get; set; }
}
