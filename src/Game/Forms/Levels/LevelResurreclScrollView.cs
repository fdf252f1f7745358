using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Offers that let the level go on: one page each, as far as there are any.</summary>
public sealed class LevelResurreclScrollView : BaseItem
{
    private int showPageNum;

    public float _MainPageSlidingTime = 0.3f;
    public Curve? _MainPageSlidingCurve;
    public ScrollRectBase _scrollRectBase = null!;

    /// <summary>The pages that hold the paid offer and the season pass.</summary>
    public SceneObject[] _Page = [];
    public RectArea _content = null!;
    public LevelResurreclNavigation _Navigation = null!;
    public ResurrectionActivityItem _ResurrectionActivityItem = null!;
    public PassCheckResurrectionItem _PassCheckResurrectionItem = null!;

    public int GetShowPageNum() => showPageNum;

    /// <param name="giftData">What a continue for coins brings; the season pass brings the same.</param>
    /// <param name="resurrection">Goes on after the season pass was bought.</param>
    /// <param name="resurrectionActivity">Goes on after the offer was bought.</param>
    public void Init(GiftData giftData, Action resurrection, Action resurrectionActivity)
    {
        int offer = ServiceMgr.Get<ResurrectionActivityServices>().ResurrectionActivityShow();
        _ResurrectionActivityItem.Object.SetActive(offer != 0);
        if (offer != 0) _ResurrectionActivityItem.Init(offer, resurrectionActivity);
        int steps = giftData.Content.Values.FirstOrDefault(item => item.typeID == GameDataEnum.AddSteps)?.num ?? 0;
        _PassCheckResurrectionItem.Init(steps == 0 ? 0 : steps + ServiceMgr.Get<ResurrectionServices>().GetExtraSteps(), resurrection);

        showPageNum = 0;
        foreach (var (page, shown) in _Page.Zip([_ResurrectionActivityItem.Object.ActiveSelf, _PassCheckResurrectionItem.Object.ActiveSelf]))
        {
            page.SetActive(shown);
            if (shown) showPageNum++;
            else page.SetAsLastSibling();
        }
        Object.SetActive(showPageNum > 0);
        _Navigation.Object.SetActive(showPageNum > 1);
        _scrollRectBase.UseDrag = showPageNum > 1;
        if (showPageNum <= 1) return;
        _scrollRectBase.SetPageGrid(_content, showPageNum, 0, showPageNum - 1, _MainPageSlidingTime, _MainPageSlidingCurve);
        _scrollRectBase.SetPage(0);
        _Navigation.EndDragItem(0, false);
    }

    protected override void OnCreate() => _scrollRectBase.SetEndDragItem(_Navigation.EndDragItem);
}
