using System.Numerics;

namespace Engine;

/// <summary>
/// Brings touches and the mouse to the interface. An event goes to the topmost object under the pointer and from there to the nearest
/// one above it in the tree that handles this kind; all components there that are switched on get it.
/// </summary>
public sealed class Pointers
{
    /// <summary>A finger never rests quite still: this far, in pixels of the game's screen, it may move within a click.</summary>
    private const float ClickReach = 16;

    /// <summary>From so far on it is a swipe, which presses nothing even if it ends on the button where it began.</summary>
    private const float Swipe = 60;

    /// <summary>Canvas units a second from which a press only stops a list.</summary>
    private const float FastList = 100;

    /// <summary>Seconds in which a second click may follow at the same place.</summary>
    public const double DoubleClick = 0.5;

    /// <summary>Seconds between two touches of somebody who taps on without looking.</summary>
    private const double Haste = 0.75;

    private readonly Scene scene;
    private readonly List<PointerEvent> pressed = [];
    private SceneObject? hovered;
    private Vector2? hoverPosition;
    private bool passedOn, strays;
    private (Vector2 Position, double Time, SceneObject? By) taken = (default, double.NegativeInfinity, null);

    /// <summary>Quick touches at one place, as when somebody taps on to hurry things: the last one, and what the first one was for.</summary>
    private (Vector2 Position, double Time, SceneObject? For) run = (default, double.NegativeInfinity, null);

    internal Pointers(Scene scene) => this.scene = scene;

    /// <summary>The last touch was one of several quick ones that began on something else: it may not be meant for what it has met.</summary>
    public bool IsHasty => strays && scene.Clock.Elapsed - run.Time <= Haste;

    /// <summary>Whoever gets the keys, usually an input field.</summary>
    public SceneObject? Selected { get; private set; }

    public void Select(SceneObject? item)
    {
        if (Selected == item) return;
        var old = Selected;
        Selected = item;
        if (old.Exists()) Send<ISelect>(old, static handler => handler.OnDeselect());
        if (item is not null) Send<ISelect>(item, static handler => handler.OnSelect());
    }

    /// <summary>For a handler of a press or a click that has just hidden what it belongs to: what it uncovers gets the same press or click.</summary>
    public void PassOn() => passedOn = true;

    /// <summary>The topmost object that catches the pointer at that point of the screen, with the camera that shows it.</summary>
    public (SceneObject Item, Camera Camera)? Find(Vector2 screenPoint) => Find(screenPoint, null);

    /// <param name="held">What it was pressed on also counts where it lay at that moment: buttons sink and shrink under the finger.</param>
    private (SceneObject Item, Camera Camera)? Find(Vector2 screenPoint, PointerEvent? held)
    {
        foreach (var (renderer, camera) in scene.DrawList.TopDown())
            if (renderer is Graphic graphic && (LiesAt(graphic, screenPoint, camera) || held is not null && held.Grips(graphic, screenPoint, camera))
                && Accepted(graphic.Object, screenPoint, camera))
                return (graphic.Object, camera);
        return null;
    }

    internal void Step()
    {
        var touches = scene.Input.Touches;
        for (int i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            if (touch.Phase == TouchPhase.Began)
            {
                Follow(touch);
                // What the first click was for may have gone by now, or lie under a window: the second one isn't meant for what is there instead.
                bool again = IsDoubleClick(touch);
                if (again && Find(touch.Position) is { } hit && Taker(hit.Item) != taken.By || Press(touch) || again) scene.Input.Take(i);
                continue;
            }
            if (pressed.Find(each => each.Id == touch.Id) is not { } pointer) continue;
            Move(pointer, touch.Position);
            if (touch.Phase is TouchPhase.Ended or TouchPhase.Cancelled) Release(pointer, cancelled: touch.Phase == TouchPhase.Cancelled);
        }

        Hover(touches.Count > 0 ? touches[0].Position : scene.Input.Hover);
        if (scene.Input.WheelTurn != 0) Turn(scene.Input.WheelTurn);
        if (Selected is null) return;
        if (Selected.ActiveInHierarchy) Send<ISelect>(Selected, static handler => handler.OnUpdateSelected());
        else Select(null);
    }

    private bool IsDoubleClick(Touch touch) => Follows(touch, taken.Position, taken.Time, DoubleClick);

    private bool Follows(Touch touch, Vector2 position, double time, double within) => scene.Clock.Elapsed - time <= within && Vector2.Distance(touch.Position, position) <= ClickReach;

    private void Follow(Touch touch)
    {
        var met = Find(touch.Position) is { } hit ? Taker(hit.Item) : null;
        bool follows = Follows(touch, run.Position, run.Time, Haste);
        strays = follows && (strays || met != run.For);
        run = (touch.Position, scene.Clock.Elapsed, follows ? run.For : met);
    }

    private static SceneObject Taker(SceneObject item) => Handler<IPointerClick>(item) ?? Handler<IPointerDown>(item) ?? item;

    /// <summary>True when the interface has a use for the touch.</summary>
    private bool Press(Touch touch)
    {
        if (Find(touch.Position) is not { } hit)
        {
            Select(null);
            return false;
        }
        bool onlyStops = StopLists(hit.Item);
        Matrix3x2.Invert(hit.Item.WorldMatrix, out var fromWorld);
        var pointer = new PointerEvent
        {
            Grip = (hit.Item, fromWorld),
            Id = touch.Id,
            Position = touch.Position,
            PressPosition = touch.Position,
            Camera = hit.Camera,
            Target = hit.Item,
            Pressed = onlyStops ? null : Handler<IPointerDown>(hit.Item) ?? Handler<IPointerUp>(hit.Item),
            Clicked = onlyStops ? null : Handler<IPointerClick>(hit.Item),
            Dragged = Handler<IDrag>(hit.Item),
        };
        // Two buttons pressed at once would open two windows, or begin a level twice.
        if (pointer.Holds && pressed.Exists(other => other.Holds && other.Id != touch.Id)) return true;
        pressed.Add(pointer);
        Select(Handler<ISelect>(hit.Item));
        if (pointer.Pressed is { } down && Uncovers<IPointerDown>(down, handler => handler.OnPointerDown(pointer)))
        {
            pressed.Remove(pointer);
            return Press(touch);
        }
        if (!onlyStops && !pointer.Holds && !IsCovered(touch.Position)) return false;
        taken = (touch.Position, scene.Clock.Elapsed, Taker(hit.Item));
        return true;
    }

    /// <summary>Stops the lists that the object lies in. True when one of them was fast: that was all the finger wanted.</summary>
    private static bool StopLists(SceneObject item)
    {
        bool fast = false;
        for (var at = item; at is not null; at = at.Parent)
        {
            if (at.Get<ScrollArea>() is not { Running: true } list) continue;
            fast |= list.Velocity.Length() > FastList;
            list.StopMoving();
        }
        return fast;
    }

    /// <summary>Something there catches the pointer on the whole screen: it keeps touches from the game even if nothing happens on it.</summary>
    private bool IsCovered(Vector2 screenPoint)
    {
        foreach (var (renderer, camera) in scene.DrawList.TopDown())
            if (renderer is Graphic graphic && CoversScreen(graphic, camera) && Accepted(graphic.Object, screenPoint, camera)) return true;
        return false;
    }

    /// <summary>A wide window has room beside the screen. Only what covers all of the screen goes on there: the rest is not seen.</summary>
    private static bool LiesAt(Graphic graphic, Vector2 screenPoint, Camera camera) =>
        new Rect(0, 0, Screen.Width, Screen.Height).Contains(screenPoint) ? graphic.Catches(screenPoint, camera) : CoversScreen(graphic, camera);

    private static bool CoversScreen(Graphic graphic, Camera camera)
    {
        const float rim = 2;
        return graphic.Catches(new Vector2(rim), camera) && graphic.Catches(new Vector2(Screen.Width - rim, Screen.Height - rim), camera);
    }

    /// <summary>The object and all below it are about to be hidden: what is dragged there is let go while it can still be told.</summary>
    internal void Lose(SceneObject hidden)
    {
        foreach (var pointer in pressed.ToArray())
        {
            if (pointer is not { Dragging: true, Dragged: { } dragged } || !IsIn(dragged)) continue;
            (pointer.Dragged, pointer.Dragging) = (null, false);
            Send<IDragEnd>(dragged, handler => handler.OnDragEnd(pointer));
        }
        if (hovered is not { } left || !IsIn(left)) return;
        hovered = null;
        Send<IPointerHover>(left, static handler => handler.OnPointerExit());

        bool IsIn(SceneObject? item)
        {
            while (item is not null && item != hidden) item = item.Parent;
            return item is not null;
        }
    }

    private void Move(PointerEvent pointer, Vector2 position)
    {
        pointer.Delta = position - pointer.Position;
        pointer.Position = position;
        if (pointer.Delta == Vector2.Zero) return;
        pointer.Target = Find(position, pointer)?.Item;
        if (Vector2.Distance(position, pointer.PressPosition) > Swipe) pointer.Clicked = null;
        if (pointer.Dragged is not { } dragged) return;
        if (!pointer.Dragging)
        {
            if (Vector2.Distance(position, pointer.PressPosition) < ClickReach) return;
            pointer.Dragged = dragged = ThatScrolls(dragged, position - pointer.PressPosition);
            pointer.Dragging = true;
            pointer.Clicked = null;
            if (pointer.Pressed is { } held && held != dragged)
            {
                pointer.Pressed = null;
                Send<IPointerUp>(held, handler => handler.OnPointerUp(pointer));
            }
            Send<IDragBegin>(dragged, handler => handler.OnDragBegin(pointer));
        }
        Send<IDrag>(dragged, handler => handler.OnDrag(pointer));
    }

    private void Release(PointerEvent pointer, bool cancelled)
    {
        pressed.Remove(pointer);
        if (pointer.Pressed is { } held) Send<IPointerUp>(held, handler => handler.OnPointerUp(pointer));
        if (pointer.Dragging)
        {
            Send<IDragEnd>(pointer.Dragged!, handler => handler.OnDragEnd(pointer));
            return;
        }
        if (cancelled || pointer.Clicked is not { } clicked) return;
        // What the release handlers have hidden or moved away is not clicked, nor is what they have uncovered.
        if (Find(pointer.Position, pointer) is { } hit && Handler<IPointerClick>(hit.Item) == clicked)
            Click(clicked, pointer);
    }

    private void Click(SceneObject item, PointerEvent pointer)
    {
        if (Uncovers<IPointerClick>(item, handler => handler.OnPointerClick(pointer)) && Find(pointer.Position) is { } below
            && Handler<IPointerClick>(below.Item) is { } next) Click(next, pointer);
    }

    /// <summary>True when a handler has passed it on, and no longer lies there itself.</summary>
    private bool Uncovers<T>(SceneObject item, Action<T> call) where T : class
    {
        passedOn = false;
        Send(item, call);
        return passedOn && !(item.Exists() && item.ActiveInHierarchy);
    }

    private void Hover(Vector2? position)
    {
        if (position == hoverPosition && !scene.NeedsDrawing) return; // neither the mouse nor the picture has moved
        hoverPosition = position;
        var now = position is { } point && Find(point, pressed.FirstOrDefault()) is { } hit ? Handler<IPointerHover>(hit.Item) : null;
        if (now == hovered) return;
        var before = hovered;
        hovered = now;
        if (before.Exists()) Send<IPointerHover>(before, static handler => handler.OnPointerExit());
        if (now is not null) Send<IPointerHover>(now, static handler => handler.OnPointerEnter());
    }

    /// <summary>The list under the mouse scrolls, or else the one that fills the screen's middle: the mouse needn't go there.</summary>
    private void Turn(float notches)
    {
        var list = ListAt(scene.Input.PointerPosition) ?? ListAt(new Vector2(Screen.Width, Screen.Height) / 2);
        if (list is not null) Guard.Run(() => list.OnWheel(notches));
    }

    /// <summary>What goes sideways, as pages do, has no use for the wheel.</summary>
    private ScrollArea? ListAt(Vector2 screenPoint)
    {
        for (var item = Find(screenPoint)?.Item; item is not null; item = item.Parent)
            if (item.Get<ScrollArea>() is { Running: true, Vertical: true } list) return list;
        return null;
    }

    /// <summary>A list that can't go that way leaves it to the one around it that can, unless somebody else listens on its object.</summary>
    private static SceneObject ThatScrolls(SceneObject nearest, Vector2 way)
    {
        bool across = MathF.Abs(way.X) > MathF.Abs(way.Y);
        for (SceneObject? item = nearest; item?.Get<ScrollArea>() is { } list; item = Handler<IDrag>(item.Parent))
        {
            if (across ? list.Horizontal : list.Vertical) return item;
            if (item.Components.Any(static component => component is IDrag and not ScrollArea)) break;
        }
        return nearest;
    }

    private static bool Accepted(SceneObject graphic, Vector2 screenPoint, Camera camera)
    {
        for (var item = graphic; item is not null; item = item.Parent)
            foreach (var component in item.Components)
            {
                if (!component.Running) continue;
                if (component is CanvasGroup { CatchesPointer: false }) return false;
                if (component is IPointerFilter filter && !filter.Accepts(screenPoint, camera)) return false;
            }
        return true;
    }

    /// <summary>
    /// The object itself or the nearest one above it with a handler of that kind. A control that is switched off for the player
    /// keeps clicks, but not drags: a list scrolls under a progress bar.
    /// </summary>
    private static SceneObject? Handler<T>(SceneObject? item) where T : class
    {
        for (; item is not null; item = item.Parent)
            foreach (var component in item.Components)
                if (component is T && component.Running && (typeof(T) != typeof(IDrag) || component is not Control { Interactable: false })) return item;
        return null;
    }

    /// <summary>Handlers may add, remove and destroy components, this one's included.</summary>
    private static void Send<T>(SceneObject item, Action<T> call) where T : class
    {
        foreach (var component in item.Components.ToArray())
            if (component is T handler && component.Running) Guard.Run(handler, call);
    }
}
