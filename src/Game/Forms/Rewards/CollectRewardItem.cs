using Engine;

namespace MatchGame;

/// <summary>A cell that may stand in a sum of several.</summary>
public sealed class CollectRewardItem : GeneralRewardItem
{
    /// <summary>Joins it to the one before.</summary>
    public SceneObject plus = null!;
}
