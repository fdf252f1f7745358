using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>An underlined text that leads somewhere.</summary>
public sealed class MultipleLinkButton : Component, IUpdate, IPointerDown, IPointerUp
{
    private const float Pressed = 0.7f;
    private readonly List<Image> _lines = [];
    private Text _text = null!;
    private int _curCharacterCount = -1;

    public Action? ClickEvent { get; set; }

    public void Update()
    {
        if (_text.Lines.Count == 0 || _text.CharacterCount == _curCharacterCount) return;
        _curCharacterCount = _text.CharacterCount;
        Underline();
    }

    public void OnPointerDown(PointerEvent pointer) => Fade(Pressed);

    public void OnPointerUp(PointerEvent pointer) => Fade(1 / Pressed);

    protected override void OnStart()
    {
        _text = Get<Text>()!;
        Object.GetOrAdd<Button>().Clicked += () => ClickEvent?.Invoke();
    }

    private void Fade(float part)
    {
        foreach (var line in _lines) line.Color = line.Color.WithAlpha(line.Color.A * part);
    }

    private void Underline()
    {
        foreach (var child in Object.Children.ToArray()) child.Destroy();
        _lines.Clear();
        foreach (var line in Properties())
        {
            var item = new SceneObject($"underline{_lines.Count}", Object) { Layer = Object.Layer };
            var area = item.Add<RectArea>();
            (area.Pivot, area.SizeDelta, area.AnchoredPosition) = (line._privot, new Vector2(line._width, line._height), line._position);
            _lines.Add(item.Add(new Image { Color = line._color, CatchesPointer = false }));
        }
    }

    /// <summary>Each line of the text gets one of its own width, at its own foot.</summary>
    private IEnumerable<UnderlineProperty> Properties()
    {
        var lines = _text.Lines;
        float height = _text.PreferredHeight, thickness = _text.FontSize < 10 ? 1 : MathF.Floor(_text.FontSize / 10);
        var side = new Vector2((int)_text.Alignment % 3 / 2f, 1 - (int)_text.Alignment / 3 / 2f);
        for (int i = 0; i < lines.Count; i++)
        {
            float x = side.X switch { 0 => lines[i].X, 1 => lines[i].X + lines[i].Width, _ => 0 };
            yield return new(_text.Color, new Vector2(x, height / 2 - height * (i + 1) / lines.Count), lines[i].Width, thickness, side);
        }
    }
}
