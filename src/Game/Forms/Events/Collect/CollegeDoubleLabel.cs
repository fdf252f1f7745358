/*
 * Shows how many times over a level's pieces count, with a clock while a timed bonus runs. Init
 * decides whether the label is seen at all, then sets look, clock and text; the countdown's
 * callback runs Init again with the same level, so the label is judged anew from the seconds left.
 * A touch on the button opens a bubble that explains the same multiple.
 */
using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Tells before a level how often its pieces count for the collection.</summary>
public sealed class CollegeDoubleLabel : BaseItem
{
    private const int Times = 2611, Explanation = 2612;
    private const float Below = 50;

    private int timer;

    /// <summary>Explains it.</summary>
    public SceneObject _Button = null!;
    public SceneObject _clock = null!;
    public Text _clockText = null!;
    public Language _Double = null!;
    public CollectLook _look = null!;

    public void Init(int lv, LevelBtnEnum levelBtnEnum)
    {
        // Comes before the early return, so a label that is set up again and hidden leaves no
        // earlier countdown behind to call Init.
        TimeMgr.GetInstance().ClearTimer(timer);
        int seconds = GameData.GetInstance().GetData(GameDataEnum.COLLECT_DOUBLE);
        int multiple = EventLevel.Worth(levelBtnEnum);
        bool counts = lv == MapLevels.Current && ServiceMgr.Get<CollectActivityServices>().GetCollectActivityDate().collectActivityEnum == CollectActivityEnum.Open;
        // Either reason is enough: a Hard level with 0 seconds left shows the label without its
        // clock, and another kind of level needs seconds above 0. Neither helps unless the level
        // is the current one and the collection is open.
        Object.SetActive(counts && (seconds > 0 || levelBtnEnum is LevelBtnEnum.Hard or LevelBtnEnum.SuperHard));
        if (!Object.ActiveSelf) return;

        _look.Show(ServiceMgr.Get<CollectActivityServices>().GetCollectActivityDate().id);
        _clock.SetActive(seconds > 0);
        if (seconds > 0) timer = TimeMgr.GetInstance().SetCountdown(seconds, _clockText, CountdownEnum.UpperLimitDay, _ => Init(lv, levelBtnEnum));
        _Double.LauguageID = Times;
        var text = _Double.Get<Text>()!;
        text.Content = string.Format(text.Content, multiple);
        RigisterButtonObjectEvent(_Button, _ => Explain(multiple));
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        TimeMgr.GetInstance().ClearTimer(timer);
    }

    private void Explain(int multiple)
    {
        if (UIMgr.GetInstance().ShowUIForms<PreviewTextUIForm>() is not { } bubble) return;
        // The label's place is worked out in the bubble's own area, then moved down by 50.
        var anchor = CoordinateTransformation.CalPositionAt(Object.Area!, bubble.Object.Area!) - new Vector2(0, Below);
        bubble.Init(PreviewTextUIForm.PreviewDirection.Down, string.Format(LanguageMgr.GetInstance().GetLanguageStr(Explanation), multiple), anchor);
    }
}
