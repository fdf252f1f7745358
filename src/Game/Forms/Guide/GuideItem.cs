using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>
/// A step of a lesson. It keeps the pointer from everything but what it points at, and ends when that is clicked: first the target does
/// what it always does, then the lesson goes on.
/// </summary>
public abstract class GuideItem : BaseItem, IPointerFilter
{
    private protected readonly Dictionary<string, SceneObject> _Tagrget = [];
    private protected readonly List<SceneObject> _CopyList = [];
    private protected Action? _Action;
    private protected Tables.Guide.Sheet1? _GuideSheet;

    /// <summary>The form whose parts the step points at.</summary>
    public string _GuideWindowName = "";

    /// <summary>A click on the step itself also ends it. With copies, and where clicks don't end it, it goes to what the step points at.</summary>
    public bool _clickNext;

    /// <summary>Shows copies of the targets above the dark, so that their own buttons are not pressed.</summary>
    public bool _Copy;

    /// <summary>Clicks don't end the step, only <see cref="ProConst.MESSAGE_GUIDE_NEXT"/> does.</summary>
    public bool _CancelNextStep;

    internal IReadOnlyList<SceneObject> Copies => _CopyList;

    /// <summary>The pointer finds the step everywhere but on its targets. Copies lie on the step and take their own clicks.</summary>
    public virtual bool Accepts(Vector2 screenPoint, Camera camera)
    {
        if (_Copy) return true;
        foreach (var target in _Tagrget.Values)
            if (target.Exists() && target.Area is { } area && area.ContainsScreenPoint(screenPoint, camera)) return false;
        return true;
    }

    /// <param name="action">Called when the step has ended.</param>
    public virtual void EnableGuideStep(Action action, Tables.Guide.Sheet1 sheet)
    {
        _GuideSheet = sheet;
        if (_CancelNextStep)
        {
            ReceiveMessage(ProConst.MESSAGE_GUIDE_NEXT, MessageNext);
            if (_clickNext) RigisterButtonObjectEvent(Object, _ => PressTarget());
            return;
        }
        foreach (var item in _Copy ? (IEnumerable<SceneObject>)_CopyList : _Tagrget.Values) RigisterButtonObjectEvent2(item, Event);
        if (_clickNext && _Copy) RigisterButtonObjectEvent(Object, _ => PressTarget());
        else if (_clickNext) RigisterButtonObjectEvent2(Object, Event);
    }

    private protected void Event(SceneObject go) => Next();

    /// <summary>Ends the step.</summary>
    private protected void Next()
    {
        foreach (var target in _Tagrget.Values) RemoveButtonObjectEvent(target, Event);
        if (_clickNext) RemoveButtonObjectEvent(Object, Event);
        // A lesson that is given again makes new ones; a click on both would end two steps.
        foreach (var copy in _CopyList)
            if (copy.Exists()) copy.Destroy();
        _CopyList.Clear();
        _Action?.Invoke();
    }

    private void PressTarget()
    {
        if ((_Copy ? (IEnumerable<SceneObject>)_CopyList : _Tagrget.Values).SelectMany(static target => target.GetAll<EventTriggerListener>()).FirstOrDefault(static listener => listener.onClick is not null) is { } listener)
            listener.onClick!(listener.Object);
    }

    private void MessageNext(object? value)
    {
        RemoveMessage(ProConst.MESSAGE_GUIDE_NEXT, MessageNext);
        Next();
    }

    /// <summary>The form that the step points at; null while it is not shown.</summary>
    private protected SceneObject? FindForm() => UIMgr.GetInstance().GetCurrentShowUIForm(_GuideWindowName)?.Object;

    /// <summary>Takes the rectangles of those names as targets, the first of each name, hidden ones included.</summary>
    private protected void Collect(SceneObject form, IReadOnlyList<string> names)
    {
        _Tagrget.Clear();
        foreach (var item in form.Walk())
            if (item.Area is not null && names.Contains(item.Name)) _Tagrget.TryAdd(item.Name, item);
    }

    /// <summary>The last rectangle of that name.</summary>
    private protected static SceneObject? FindLast(SceneObject form, string name) =>
        name.Length == 0 ? null : form.Walk().LastOrDefault(item => item.Name == name && item.Area is not null);

    /// <summary>Where the pivot of something lies on this step.</summary>
    private protected Vector2 PlaceOf(SceneObject item)
    {
        var place = Object.ToLocal(item.Position);
        return new Vector2(place.X, place.Y);
    }
}
