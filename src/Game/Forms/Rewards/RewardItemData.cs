using Engine;

namespace MatchGame;

/// <summary>A place for a reward's cell.</summary>
public sealed class RewardItemData : Component
{
    /// <summary>How many appear before it.</summary>
    public int _SequentialOrderOfOccurrence;

    /// <summary>How many fly out before it.</summary>
    public int _FlyOutInSequence;

    public int GetSequentialOrderOfOccurrence() => _SequentialOrderOfOccurrence;

    public int GetFlyOutInSequence() => _FlyOutInSequence;
}
