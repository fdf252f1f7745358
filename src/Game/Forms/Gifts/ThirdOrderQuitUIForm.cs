using MatchGame;

/// <summary>Leave the level? The earlier form, which tells at once what that would cost.</summary>
public sealed class ThirdOrderQuitUIForm : LevelQuitUIForm
{
    public ThirdOrderRisk _Risk = null!;

    public override void Init(int lv)
    {
        base.Init(lv);
        ShowQuestion(!_Risk.Show());
    }
}
