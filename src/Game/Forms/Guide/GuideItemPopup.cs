using UIFramework;

namespace MatchGame;

/// <summary>A step that hands out a prop: its form tells what the prop does.</summary>
public sealed class GuideItemPopup : GuideItem
{
    public GameDataEnum _gameDataEnum;

    public override void EnableGuideStep(Action action, Tables.Guide.Sheet1 sheet)
    {
        (_Action, _GuideSheet) = (action, sheet);
        if (UIMgr.GetInstance().ShowUIForms<LevelArrowUIForm>() is { } present) present.Init(_gameDataEnum, sheet.Gift, action);
        else action();
    }
}
