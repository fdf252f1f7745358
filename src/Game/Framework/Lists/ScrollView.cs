using System.Numerics;
using Engine;
using MatchGame;

namespace UIFramework;

/// <summary>
/// Makes a vertical scroll area a list of any length. Only the rows in view and a little beyond have views, taken from pools. It stands after
/// the scroll area on the same object, so that it follows each move before it is seen.
/// </summary>
public sealed class ScrollView : Component, ILateUpdate
{
    private readonly ScrollData<ScrollItemData> _scrollData = new();
    private readonly List<ScrollViewItem> shown = [];
    private readonly Dictionary<string, float> heights = [];
    private RectArea? content;
    private Action? _UpdateAction;
    private int changes;
    private bool moved;

    /// <summary>Free room beside rows that are fitted to the width.</summary>
    public float mAdaptationNum;

    /// <summary>Between two rows.</summary>
    public float spacing;

    /// <summary>Above the first row.</summary>
    public float _Down;

    /// <summary>Free room below the last row, where something lies over the list's lower end.</summary>
    public float below;

    /// <summary>Stays the first child of the content.</summary>
    public SceneObject? _Master;

    internal ScrollViewItem? FirstView => shown.Count > 0 ? shown[0] : null;

    internal ScrollViewItem? LastView => shown.Count > 0 ? shown[^1] : null;

    /// <summary>Adds records at the end.</summary>
    public void AddData(IEnumerable<ScrollItemData> t) => _scrollData.AddData(t);

    /// <summary>Adds one at the beginning.</summary>
    public void AddData(ScrollItemData t)
    {
        _scrollData.AddData(t);
        if (content is not null) moved = MeasureContent();
    }

    /// <summary>Shows the records that were added.</summary>
    /// <param name="action">Called after each view that is newly made from now on.</param>
    public void Init(Action? action = null)
    {
        content = Get<ScrollArea>()!.Content!;
        OnAddHead();
        if (MeasureContent()) _UpdateAction = action;
    }

    /// <summary>Brings the views in line with the content's place at once, for whoever has moved it.</summary>
    public void UpdateH()
    {
        if (content is null || _scrollData.allDatas.Count == 0) return;
        if (moved || shown.Count == 0 || HasLostView()) StartAtView();
        for (int before = -1, rounds = _scrollData.allDatas.Count; changes != before && rounds > 0; rounds--)
        {
            before = changes;
            for (int i = shown.Count - 1; i >= 0; i--)
                if (i < shown.Count) shown[i].OnRecyclingItem();
        }
    }

    void ILateUpdate.LateUpdate() => UpdateH();

    public void AllRefresh()
    {
        foreach (var view in shown.ToArray()) Guard.Run(view.RefreshData);
    }

    public void ClearData()
    {
        _scrollData.Clear();
        shown.Clear();
        heights.Clear();
        if (content is null) return;
        foreach (var view in Views().Reverse().ToArray())
        {
            view.onAddHead = view.onRemoveHead = view.onAddEnd = view.onRemoveEnd = null;
            if (view.Show) Release(view);
            view.StopListening(); // it begins again when it is taken out of the pool
            (view.obj, view.UniqueTag) = (null, 0);
            ObjectPoolMgr.GetInstance().SaveTemplate(view.Object.Name, view.Object);
        }
        content.SetHeight(0);
    }

    /// <summary>How far below the content's top that record ends, with the room below it. Without such a record, how long the list is.</summary>
    public float AppointItemH(int index) => LengthOf(index >= 0 && index < _scrollData.allDatas.Count ? index + 1 : _scrollData.allDatas.Count);

    public void OnAddHead()
    {
        if (shown.Count == 0)
        {
            OnAddEnd();
            return;
        }
        var next = shown[0];
        if (_scrollData.GetHeadData() is not { } record || GetChildItem(record) is not { } view) return;
        shown.Insert(0, view);
        Guard.Run(view.RefreshData);
        view.Object.SetAsFirstSibling();
        if (_Master.Exists()) _Master.SetAsFirstSibling();
        view.Object.LocalPosition = next.Object.LocalPosition + new Vector3(0, view.Height + spacing, 0);
    }

    public void OnAddEnd()
    {
        int index = _scrollData.GetFirstIndex() + _scrollData.ShownCount;
        if (_scrollData.GetEndData() is not { } record || GetChildItem(record) is not { } view) return;
        var last = LastView;
        shown.Add(view);
        view.Object.SiblingIndex = last is null ? 0 : last.Object.SiblingIndex + 1;
        if (_Master.Exists()) _Master.SetAsFirstSibling();
        Guard.Run(view.RefreshData);
        view.Object.LocalPosition = last is not null
            ? last.Object.LocalPosition - new Vector3(0, last.Height + spacing, 0)
            : new Vector3(view.Object.LocalPosition.X, content!.Rect.Top - LengthOf(index), 0);
    }

    public void OnRemoveHead()
    {
        if (_scrollData.RemoveHeadData()) Drop(0);
    }

    public void OnRemoveEnd()
    {
        if (_scrollData.RemoveEndData()) Drop(shown.Count - 1);
    }

    private IEnumerable<ScrollViewItem> Views() => content!.Object.Children.Select(static child => child.Get<ScrollViewItem>()).OfType<ScrollViewItem>();

    private ScrollViewItem? GetChildItem(ScrollItemData record)
    {
        changes++;
        var view = Views().FirstOrDefault(item => !item.Show && item.Object.Name == record.InstantiateName) ?? Make(record.InstantiateName);
        if (view is null) return null;
        (view.Show, view.obj) = (true, record.obj);
        view.Object.SetActive(true);
        return view;
    }

    private ScrollViewItem? Make(string name)
    {
        if (ObjectPoolMgr.GetInstance().TakeTemplate(name, content!.Object) is not { } item) return null;
        Adaptation(item);
        item.Name = name;
        var view = item.GetOrAdd<ScrollViewItem>();
        view.List = this;
        if (item.Get<ChatLinkListener>() is { } drags) drags.Scroll = Get<ScrollArea>();
        (view.onAddHead, view.onRemoveHead, view.onAddEnd, view.onRemoveEnd) = (OnAddHead, OnRemoveHead, OnAddEnd, OnRemoveEnd);
        view.UniqueTag = content.Object.Children.Count;
        view.Init();
        var area = item.Area!;
        (area.AnchorMin, area.AnchorMax) = (new Vector2(0.5f, 1), new Vector2(0.5f, 1));
        item.LocalPosition = item.LocalPosition with { X = content.Rect.X + content.Width / 2 };
        area.Pivot = new Vector2(0.5f, 1);
        _UpdateAction?.Invoke();
        return view;
    }

    private void Drop(int index)
    {
        changes++;
        var view = shown[index];
        shown.RemoveAt(index);
        Release(view);
        view.Object.SetActive(false); // or it would lie below the row that takes its place
        view.Object.SetAsLastSibling(); // the rows in view come first: a lesson points at the first of them
    }

    private static void Release(ScrollViewItem view)
    {
        view.Show = false;
        Guard.Run(view.LogOff);
    }

    /// <summary>The content has jumped away from under all views: they would have to pass every row in between.</summary>
    private bool HasLostView()
    {
        var view = content!.Object.Parent!.Area!.WorldCorners();
        return shown[0].Object.Area!.WorldCorners()[1].Y < view[0].Y || shown[^1].Object.Area!.WorldCorners()[0].Y > view[1].Y;
    }

    private void StartAtView()
    {
        moved = false;
        while (shown.Count > 0) Drop(shown.Count - 1);
        float top = content!.Rect.Top - content.Object.ToLocal(content.Object.Parent!.Area!.WorldCorners()[1]).Y, length = _Down;
        int index = 0;
        for (; index < _scrollData.allDatas.Count - 1; index++)
            if ((length += HeightOf(_scrollData.allDatas[index])) > top) break;
        _scrollData.ClearCurData(index);
        OnAddEnd();
    }

    private bool MeasureContent()
    {
        foreach (string name in _scrollData.allDatas.Select(static record => record.InstantiateName).Distinct())
        {
            if (ObjectPoolMgr.GetInstance().PreloadingTemplate(name, 1) is not { Area: { } area } idle)
            {
                Log.Error($" content的高度 {name}");
                return false;
            }
            Adaptation(idle);
            heights[name] = area.Height * idle.LocalScale.Y + spacing;
        }
        content!.SetHeight(LengthOf(_scrollData.allDatas.Count) + below);
        return true;
    }

    private float LengthOf(int records)
    {
        float length = _Down;
        for (int i = 0; i < records; i++) length += HeightOf(_scrollData.allDatas[i]);
        return length;
    }

    /// <summary>With the room below it.</summary>
    private float HeightOf(ScrollItemData record) => heights.GetValueOrDefault(record.InstantiateName);

    /// <summary>Rows that are not as wide as the list are scaled to it.</summary>
    private void Adaptation(SceneObject item)
    {
        float width = item.Area!.Width;
        if (width != content!.Width - mAdaptationNum) item.LocalScale = new Vector3(content.Width / (width + mAdaptationNum));
    }
}
