using MatchGame;
using UIFramework;

/// <summary>After a lost level: once more, or home.</summary>
public sealed class LevelRestartUIForm : BaseUIForm
{
    public void Init(int lv, LevelBtnEnum type) { }
}
