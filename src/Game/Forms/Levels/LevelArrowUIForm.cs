using EliminateModule;
using MatchGame;
using UIFramework;

/// <summary>A booster for coins, or as a present.</summary>
public sealed class LevelArrowUIForm : BaseUIForm
{
    /// <summary>Sells one that is used in a level.</summary>
    public void Init(int lv, PropType propType) { }

    /// <summary>Sells one that is taken into a level.</summary>
    public void Init(int lv, GameDataEnum gameDataEnum) { }

    /// <summary>Shows a present that the player has already got.</summary>
    public void Init(GameDataEnum gameDataEnum, int gift, Action? action) { }
}
