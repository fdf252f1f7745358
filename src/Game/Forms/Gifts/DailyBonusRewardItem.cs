using Engine;

namespace MatchGame;

/// <summary>One of the things that a day brings.</summary>
public sealed class DailyBonusRewardItem : Component
{
    public Image _ItemImg = null!;
    public Text _Num = null!;

    /// <summary>The player has it.</summary>
    public SceneObject _Hook = null!;
}
