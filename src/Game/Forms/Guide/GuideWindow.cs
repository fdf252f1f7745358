using Engine;
using MatchGame;
using UIFramework;

/// <summary>A lesson: it darkens the screen but for what the player should press, one step after the other.</summary>
public sealed class GuideWindow : BaseUIForm
{
    private Action? _action;

    public GuideItem[] _guideList = [];

    /// <summary>The first step.</summary>
    public int _next;

    /// <summary>What the step of now shows again above the dark.</summary>
    internal IEnumerable<SceneObject> Copies => _guideList.Where(static step => step.Object.ActiveSelf).SelectMany(static step => step.Copies);

    public override void Display()
    {
        base.Display();
        SoundMgr.GetInstance().PlayAudioEffect("UI_PopUp");
    }

    /// <param name="action">What follows the lesson, if its row wants that.</param>
    public void Init(MatchGame.Tables.Guide.Sheet1 sheet, Action? action)
    {
        _action = action;
        _guideList[_next].Object.SetActive(true);
        _guideList[_next].EnableGuideStep(() => Next(_next, sheet), sheet);
    }

    /// <summary>Ends that step and begins the one after it.</summary>
    public void Next(int num, MatchGame.Tables.Guide.Sheet1 sheet)
    {
        UIMgr.GetInstance().ReviseSortOrder(this);
        UpdateSortingLayer();
        _guideList[num].Object.SetActive(false);
        int next = num + 1;
        if (next < _guideList.Length)
        {
            _guideList[next].Object.SetActive(true);
            _guideList[next].EnableGuideStep(() => Next(next, sheet), sheet);
            return;
        }
        if (sheet.Action) _action?.Invoke();
        CloseUIForm(Object.Name.Split('(')[0]);
    }
}
