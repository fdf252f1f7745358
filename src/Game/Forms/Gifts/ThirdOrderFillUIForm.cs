using MatchGame;

/// <summary>Out of moves: the earlier form, which tells at once what the defeat would cost.</summary>
public sealed class ThirdOrderFillUIForm : LevelResurreclUIForm
{
    public ThirdOrderRisk _Risk = null!;

    public void Init()
    {
        ResurreclInit();
        if (_Risk.Show()) CoverGift();
    }
}
