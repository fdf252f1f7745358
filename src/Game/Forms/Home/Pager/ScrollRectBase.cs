using Engine;

namespace MatchGame;

/// <summary>
/// A scroll area that can turn pages: a drag turns at most one, and what code asks for is eased. As a plain list it leaves out the
/// paging, and <see cref="MainUIScrollRectInsideCtrl"/> hands its sideways drags on to the pager around it.
/// </summary>
public class ScrollRectBase : ScrollArea, IUpdate
{
    /// <summary>Pixels of the game's screen that turn the page however slow the finger was.</summary>
    private const float LongWay = 400;

    /// <summary>Canvas units between two pages.</summary>
    private const float Gap = 10;

    /// <summary>Canvas units from which a settling page jumps to its place.</summary>
    private const float Arrived = 2;

    private const float SettlingSpeed = 5;

    private Tween? turning;
    private bool _usegrag = true;
    private bool _dragging;
    private bool _sendfinish;

    public float _MainPageSlidingTime;
    public Curve? _MainPageSlidingCurve;

    /// <summary>Pixels in the last step of a drag above which the page turns however short the way was.</summary>
    public float SpeedCritical = 20;

    /// <summary>From one page to the next, in canvas units.</summary>
    public float Page_PerOne;

    private Action<int>? DragPage;
    private Action<PointerEvent>? Drag;
    private Action<int, bool>? EndDragItem;
    private Action<int>? mPageAniFinish;
    private Action? _UpdataPage;
    private float BeginDragPos;
    private float speed;
    private bool bUpdateEnd;

    public bool UsePage { get; private set; }

    public int Page_Count { get; private set; }

    public float AllWidth { get; private set; }

    /// <summary>The chosen page; it may still be on its way.</summary>
    public int currentPage { get; private set; }

    /// <summary>Where the chosen page lies, as <see cref="ScrollArea.HorizontalPosition"/> counts.</summary>
    public float scrollendpos { get; private set; }

    /// <summary>The lowest page that a drag may choose.</summary>
    public int m_ClampMin { get; private set; }

    public int m_ClampMax { get; private set; }

    public bool UseDrag
    {
        get => _usegrag;
        set
        {
            _usegrag = value;
            if (!value) _dragging = false;
        }
    }

    public bool bDragging
    {
        get => _dragging;
        internal set
        {
            _dragging = value;
            if (value) _sendfinish = false;
        }
    }

    /// <summary>Nothing is left to settle since the last drag.</summary>
    public bool bSendFinish => _sendfinish;

    /// <summary>Called when code turns the page, before it moves.</summary>
    public void SetDragPageEvent(Action<int>? call) => DragPage = call;

    /// <summary>Called with every step of a drag.</summary>
    public void SetDragEvent(Action<PointerEvent>? call) => Drag = call;

    /// <summary>Called as soon as a page is chosen; true when code chose it.</summary>
    public void SetEndDragItem(Action<int, bool>? call) => EndDragItem = call;

    /// <summary>Called when the page has arrived.</summary>
    public void SetPageAniFinish(Action<int>? call) => mPageAniFinish = call;

    /// <summary>Called with every step of settling.</summary>
    public void SetUpdataPage(Action? call) => _UpdataPage = call;

    /// <summary>Lays the children of <paramref name="grid"/> side by side, each as wide as the viewport.</summary>
    public void SetPageGrid(RectArea grid, int count, int min, int max, float slidingTime, Curve? slidingCurve)
    {
        (_MainPageSlidingTime, _MainPageSlidingCurve) = (slidingTime, slidingCurve);
        (m_ClampMin, m_ClampMax, UsePage) = (min, max, true);
        if (Horizontal) Page_PerOne = Canvas.Size.X + Gap;
        Page_Count = count;
        AllWidth = Page_PerOne * (count - 1);
        grid.SizeDelta = new(AllWidth, 0);
        for (int i = 0; i < grid.Object.Children.Count; i++)
        {
            if (grid.Object.Children[i].Area is not { } page) continue;
            page.AnchoredPosition = new(Page_PerOne * i - AllWidth / 2, 0);
            page.SizeDelta = new(-AllWidth, 0);
        }
    }

    /// <summary>The move is always eased.</summary>
    public void SetPage(int page, bool animate = true)
    {
        if (page == currentPage) return;
        currentPage = page;
        DragPage?.Invoke(page);
        UpdateScrollEndPos();
        turning?.Kill();
        turning = Tween.Number(HorizontalPosition, scrollendpos, _MainPageSlidingTime, place => HorizontalPosition = place, Object)
            .Then(() => mPageAniFinish?.Invoke(page));
        if (_MainPageSlidingCurve is not null) turning.Ease(_MainPageSlidingCurve);
        EndDragItem?.Invoke(currentPage, true);
    }

    public static int GetNextPage(int current, bool left) => left ? current - 1 : current + 1;

    public void UpdateScrollEndPos() => scrollendpos = currentPage / (Page_Count - 1f);

    public override void OnDragBegin(PointerEvent pointer)
    {
        if (UseDrag) OnBeginDragInternal(pointer);
    }

    public override void OnDrag(PointerEvent pointer)
    {
        if (UseDrag) OnDragInternal(pointer);
    }

    public override void OnDragEnd(PointerEvent pointer)
    {
        if (UseDrag) OnEndDragInternal(pointer);
    }

    public void OnBeginDragInternal(PointerEvent pointer)
    {
        turning?.Kill(); // the page would jump about under the finger
        base.OnDragBegin(pointer);
        if (UsePage) OnBeginDragPage(pointer);
    }

    public void OnDragInternal(PointerEvent pointer)
    {
        base.OnDrag(pointer);
        if (UsePage) OnDragPage(pointer);
        Drag?.Invoke(pointer);
    }

    public void OnEndDragInternal(PointerEvent pointer)
    {
        base.OnDragEnd(pointer);
        if (UsePage) OnEndDragPage(pointer);
    }

    public void OnBeginDragPage(PointerEvent pointer)
    {
        bDragging = true;
        BeginDragPos = pointer.PressPosition.X; // a flick may be over within the first step
    }

    public void OnDragPage(PointerEvent pointer) => speed = pointer.Delta.X;

    public void OnEndDragPage(PointerEvent pointer)
    {
        float way = BeginDragPos - pointer.Position.X;
        if (MathF.Abs(speed) > SpeedCritical || MathF.Abs(way) > LongWay)
            currentPage = Math.Clamp(GetNextPage(currentPage, left: way < 0), m_ClampMin, m_ClampMax);
        (bUpdateEnd, _dragging, speed, BeginDragPos) = (false, false, 0, 0);
        UpdateScrollEndPos();
        EndDragItem?.Invoke(currentPage, false);
    }

    public virtual void Update()
    {
        if (UsePage) OnUpdatePage();
    }

    private void OnUpdatePage()
    {
        if (_dragging || _sendfinish) return;
        if (Horizontal && Content is not null)
        {
            float place = HorizontalPosition;
            place += (scrollendpos - place) * Math.Clamp(Scene.Clock.StepTime * SettlingSpeed, 0, 1);
            if (MathF.Abs(place - scrollendpos) * Content.Width < Arrived) (place, bUpdateEnd) = (scrollendpos, true);
            HorizontalPosition = place;
        }
        _UpdataPage?.Invoke();
        if (!bUpdateEnd) return;
        _sendfinish = true;
        mPageAniFinish?.Invoke(currentPage);
    }
}
