using System.Numerics;
using System.Text;

namespace Engine;

/// <summary>
/// Touches and keys as the game sees them, one state a step. The host reports what happens, at any time between two steps,
/// through the Pointer calls, <see cref="Press"/>, <see cref="Release"/> and <see cref="Type"/>; tests do the same.
/// Positions are pixels of the game's screen (<see cref="Screen"/>) from its lower left corner.
/// </summary>
public sealed class Input
{
    /// <summary>The mouse's number. It stays over the window when its button is released; all others are fingers, which then are gone.</summary>
    public const int Mouse = 0;

    private readonly List<Pointer> pointers = [];
    private readonly List<Pointer> again = [];
    private readonly List<Touch> touches = [];
    private readonly KeyStates keys = new();
    private readonly StringBuilder typed = new();
    private Vector2? hover;
    private float wheel;

    /// <summary>This step's touches in the order in which they began.</summary>
    public IReadOnlyList<Touch> Touches => touches;

    /// <summary>Where the first touch is, or else where the mouse was last seen.</summary>
    public Vector2 PointerPosition { get; private set; }

    /// <summary>The first touch began in this step.</summary>
    public bool PointerPressed => touches is [{ Phase: TouchPhase.Began }, ..];

    public bool PointerHeld => touches is [{ Phase: TouchPhase.Began or TouchPhase.Moved or TouchPhase.Stationary }, ..];

    public bool PointerReleased => touches is [{ Phase: TouchPhase.Ended or TouchPhase.Cancelled }, ..];

    /// <summary>Somebody writes: the host turns on the system's help with accents and foreign scripts, and a screen keyboard.</summary>
    public bool TakesText { get; set; }

    /// <summary>The text written since the last step; a paste comes as one piece.</summary>
    public string TypedText { get; private set; } = "";

    /// <summary>Notches that the mouse wheel turned since the last step, positive away from the player.</summary>
    public float WheelTurn { get; private set; }

    /// <summary>The mouse rests or moves over the window with no button held; null where there is none.</summary>
    internal Vector2? Hover => pointers.Count == 0 ? hover : null;

    public void PointerDown(int id, Vector2 position) => Find(id, make: true)!.Reports.Enqueue((TouchPhase.Began, position));

    /// <summary>Also for a mouse without a held button.</summary>
    public void PointerMoved(int id, Vector2 position)
    {
        if (Find(id) is { Lifted: false } pointer) pointer.Reports.Enqueue((TouchPhase.Moved, position));
        else hover = position;
    }

    public void PointerUp(int id, Vector2 position, bool cancelled = false)
    {
        if (Find(id) is not { Lifted: false } pointer) return;
        pointer.Reports.Enqueue((cancelled ? TouchPhase.Cancelled : TouchPhase.Ended, position));
        if (id == Mouse) hover = position;
    }

    /// <summary>The mouse left the window.</summary>
    public void PointerLeft() => hover = null;

    public void Wheel(float notches) => wheel += notches;

    /// <summary>A key went down, or repeats because it is held.</summary>
    public void Press(Key key) => keys.Report(key, true);

    public void Release(Key key) => keys.Report(key, false);

    public void Type(string text) => typed.Append(text);

    public bool WasPressed(Key key) => keys.Pressed(key);

    public bool IsHeld(Key key) => keys.Held(key);

    public bool WasReleased(Key key) => keys.Released(key);

    /// <summary>Pressed in this step, or repeating while held.</summary>
    public bool WasStruck(Key key) => keys.Struck(key);

    /// <summary>Keeps this step's press from everybody who asks later.</summary>
    public void Use(Key key) => keys.Use(key);

    internal void BeginStep()
    {
        keys.BeginStep();
        TypedText = typed.ToString();
        typed.Clear();
        (WheelTurn, wheel) = (wheel, 0);

        touches.Clear();
        for (int i = 0; i < pointers.Count; i++)
        {
            var touch = pointers[i].Step();
            touches.Add(touch);
            if (touch.Phase is not (TouchPhase.Ended or TouchPhase.Cancelled)) continue;
            // Pressed again between the same two steps: that is the next touch, and it comes last.
            var over = pointers[i];
            pointers.RemoveAt(i--);
            if (over.Reports.Count == 0) continue;
            over.ForgetOldTouches();
            again.Add(over);
        }
        foreach (var pointer in again) pointers.Add(new Pointer(pointer.Id, pointer.Reports));
        again.Clear();
        if (touches.Count > 0) PointerPosition = touches[0].Position;
        else if (hover is { } place) PointerPosition = place;
    }

    /// <summary>Marks a touch that the interface has taken, for as long as it lasts.</summary>
    internal void Take(int index)
    {
        touches[index] = touches[index] with { OnInterface = true };
        if (Find(touches[index].Id) is { } pointer) pointer.OnInterface = true;
    }

    private Pointer? Find(int id, bool make = false)
    {
        foreach (var pointer in pointers)
            if (pointer.Id == id) return pointer;
        if (!make) return null;
        var added = new Pointer(id, new Queue<(TouchPhase, Vector2)>());
        pointers.Add(added);
        return added;
    }

    private sealed class Pointer(int id, Queue<(TouchPhase Phase, Vector2 Position)> reports)
    {
        /// <summary>Faster input than the game can play is dropped: it would go on for long after the finger has stopped.</summary>
        private const int MostWaiting = 3;

        private Vector2 position;

        public int Id { get; } = id;

        public Queue<(TouchPhase Phase, Vector2 Position)> Reports { get; } = reports;

        public bool OnInterface { get; set; }

        /// <summary>Its end is reported, though the game may not have seen it yet: what comes then is another touch, or a mouse without a held button.</summary>
        public bool Lifted => Reports.LastOrDefault().Phase is TouchPhase.Ended or TouchPhase.Cancelled;

        public void ForgetOldTouches()
        {
            for (int waiting = Reports.Count(report => report.Phase == TouchPhase.Began); waiting > MostWaiting; waiting--)
                do Reports.Dequeue();
                while (Reports.Peek().Phase != TouchPhase.Began);
        }

        /// <summary>One phase a step: a press is seen before anything that follows it, moves are taken together.</summary>
        public Touch Step()
        {
            var phase = TouchPhase.Stationary;
            var before = position;
            while (phase is TouchPhase.Stationary or TouchPhase.Moved && Reports.TryDequeue(out var report))
            {
                position = report.Position;
                phase = report.Phase != TouchPhase.Moved ? report.Phase : position == before ? TouchPhase.Stationary : TouchPhase.Moved;
            }
            return new Touch(Id, position, phase, OnInterface);
        }
    }
}
