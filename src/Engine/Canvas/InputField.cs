using System.Numerics;

namespace Engine;

/// <summary>A line that the player writes into while the field is selected.</summary>
public sealed class InputField : Control, ISelect, IPointerDown
{
    private const float BlinkTime = 0.5f;

    /// <summary>A correction may add something, but one that does so each time would go on for ever.</summary>
    private const int MostAdded = 16;

    private static readonly Color marked = Color.Parse("#7ac0ff80");
    private string content = "";
    private Image? caret;
    private int place;
    private float blink;
    private bool writing;
    private bool allChosen;
    private bool telling;
    private bool toldOld;

    /// <summary>Shows what is written.</summary>
    public Text? Text { get; set => Change(ref field, value); }

    /// <summary>Shown while nothing is written and nobody writes: the caret would stand in the middle of its words.</summary>
    public SceneObject? Placeholder;

    /// <summary>The most characters it takes; 0 for no limit.</summary>
    public int Limit;

    public string Content
    {
        get => content;
        set => Write(value ?? "", telling ? CaretIn(value ?? "") : int.MaxValue);
    }

    /// <summary>Every change, by the player or by code; a paste is one. A handler that corrects the text is told again, after it has returned.</summary>
    public event Action<string>? Changed;

    /// <summary>The player has finished: by Enter, Escape or a press elsewhere, or because the field was hidden.</summary>
    public event Action<string>? Ended;

    /// <summary>Enter was pressed, after <see cref="Ended"/>: the form may do what its button does.</summary>
    public event Action<string>? Submitted;

    /// <summary>Marks all that is written: the next letter takes its place. Whoever moves the caret first writes on.</summary>
    public void SelectAll() => allChosen = content.Length > 0;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Text?.Object.Area is not { } area) return;
        float x = area.FromScreen(pointer.Position, pointer.Camera).X;
        MoveCaret(Enumerable.Range(0, content.Length + 1).Where(index => !SplitsSign(content, index)).MinBy(index => MathF.Abs(Text.CaretAt(index) - x)));
    }

    public void OnSelect()
    {
        if (!Responds || Text is null) return;
        if (caret is null)
        {
            var item = new SceneObject("caret", Text.Object) { Layer = Text.Object.Layer };
            item.Add<RectArea>();
            caret = item.Add<Image>();
            caret.CatchesPointer = false;
        }
        Scene.Input.TakesText = writing = true;
        blink = 0;
        caret.Object.SetActive(true);
        Show();
    }

    public void OnUpdateSelected()
    {
        if (!writing) return;
        var input = Scene.Input;
        if (input.WasStruck(Key.Left)) MoveCaret(Before(place));
        if (input.WasStruck(Key.Right)) MoveCaret(After(place));
        if (input.WasStruck(Key.Home)) MoveCaret(0);
        if (input.WasStruck(Key.End)) MoveCaret(content.Length);
        if (allChosen && (input.WasStruck(Key.Backspace) || input.WasStruck(Key.Delete))) Write("", 0);
        if (input.WasStruck(Key.Backspace) && place > 0) Write(content.Remove(Before(place), place - Before(place)), Before(place));
        if (input.WasStruck(Key.Delete) && place < content.Length) Write(content.Remove(place, After(place) - place), place);
        if (input.TypedText.Length > 0)
        {
            string typed = string.Concat(input.TypedText.Where(letter => !char.IsControl(letter)));
            if (allChosen && typed.Length > 0) (content, place) = ("", 0);
            int room = Limit > 0 ? Math.Clamp(Limit - content.Length, 0, typed.Length) : typed.Length;
            typed = typed[..(SplitsSign(typed, room) ? room - 1 : room)];
            if (typed.Length > 0) Write(content.Insert(place, typed), place + typed.Length);
        }
        bool submits = input.WasPressed(Key.Enter);
        if (submits || input.WasPressed(Key.Escape))
        {
            input.Use(Key.Escape); // it must not close the form as well
            Scene.Pointers.Select(null);
            if (submits) Submitted?.Invoke(content);
        }
        else ShowCaret();
    }

    public void OnDeselect() => End();

    protected override void OnDisable() => End();

    private void End()
    {
        if (!writing) return;
        Scene.Input.TakesText = writing = false;
        caret?.Object.SetActive(false);
        Show();
        Ended?.Invoke(content);
    }

    private void MoveCaret(int to) => (place, blink, allChosen) = (to, 0, false);

    /// <summary>Signs beyond the first plane, such as faces, take two places.</summary>
    private static bool SplitsSign(string text, int index) => index > 0 && index < text.Length && char.IsSurrogatePair(text, index - 1);

    private int Before(int index) => index >= 2 && char.IsLowSurrogate(content[index - 1]) ? index - 2 : Math.Max(0, index - 1);

    private int After(int index) => index + 2 <= content.Length && char.IsHighSurrogate(content[index]) ? index + 2 : Math.Min(content.Length, index + 1);

    /// <summary>Where the caret belongs in a corrected text: between the same letters, whether some were taken out, cut off or exchanged.</summary>
    private int CaretIn(string corrected)
    {
        if (corrected.EndsWith(content[place..], StringComparison.Ordinal)) return corrected.Length - (content.Length - place);
        int lost = content.Length - corrected.Length, kept = 0;
        foreach (char letter in content.AsSpan(0, place))
        {
            if (kept < corrected.Length && (corrected[kept] == letter || lost-- <= 0)) kept++;
        }
        return kept;
    }

    private void Write(string value, int caretPlace)
    {
        place = Math.Min(caretPlace, value.Length);
        (blink, allChosen) = (0, false);
        if (content == value) return;
        content = value;
        Show();
        toldOld = true;
        if (telling) return;
        telling = true;
        try
        {
            // Neither would corrections end that undo each other: a text that comes back is told no more.
            var told = new HashSet<string>();
            int longest = content.Length + MostAdded;
            while (toldOld && content.Length <= longest && told.Add(content))
            {
                toldOld = false;
                Changed?.Invoke(content);
            }
        }
        finally
        {
            telling = toldOld = false;
        }
    }

    protected override void Show()
    {
        Placeholder?.SetActive(content.Length == 0 && !writing);
        if (Text is null) return;
        Text.Tags = Text.Wraps = false;
        Text.Content = content;
    }

    private void ShowCaret()
    {
        if (caret is null || Text is null) return;
        blink += Scene.Clock.StepTime;
        caret.Enabled = allChosen || blink % (2 * BlinkTime) < BlinkTime;
        caret.Color = allChosen ? marked : Text.Color;
        var (from, to) = allChosen ? (Text.CaretAt(0), Text.CaretAt(content.Length)) : (Text.CaretAt(place), Text.CaretAt(place));
        caret.Object.Area!.SetSize(new Vector2(Math.Max(to - from, Math.Max(2, Text.FontSize / 14)), Text.FontSize * 1.1f));
        caret.Object.LocalPosition = new Vector3((from + to) / 2, Text.Object.Area!.Rect.Center.Y, 0);
    }
}
