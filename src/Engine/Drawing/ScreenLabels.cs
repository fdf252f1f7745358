using System.Numerics;

namespace Engine;

/// <summary>
/// Texts over the finished picture, for test displays. Nothing is set up and nothing put away: a label is seen as long as somebody
/// shows it in every step.
/// </summary>
public sealed class ScreenLabels
{
    private readonly Scene scene;
    private List<Label> labels = [];
    private List<Label> before = [];

    internal ScreenLabels(Scene scene) => this.scene = scene;

    /// <param name="corner">The upper left one, in pixels of the game's screen from its upper left corner.</param>
    /// <param name="text">With colour and size marks.</param>
    public void Show(Vector2 corner, Vector2 size, string text, LabelStyle style)
    {
        var known = before.Find(label => label.Holds(corner, size, text, style));
        if (known is null) scene.Changed();
        labels.Add(known ?? new Label(corner, size, text, style));
    }

    internal void BeginStep()
    {
        (before, labels) = (labels, before);
        labels.Clear();
    }

    internal void EndStep()
    {
        if (labels.Count < before.Count) scene.Changed();
    }

    /// <param name="batch">Takes pixels of the game's screen, counted from its upper left corner.</param>
    internal void Draw(QuadBatch batch)
    {
        foreach (var label in labels) label.Draw(batch, scene);
    }

    private sealed class Label
    {
        private const float Lean = 0.2f;
        private readonly (Vector2, Vector2, string, LabelStyle) asked;
        private readonly TextBody body = new();
        private readonly Matrix3x2 place;
        private readonly LetterStyle letters;

        public Label(Vector2 corner, Vector2 size, string text, LabelStyle style)
        {
            asked = (corner, size, text, style);
            place = new Matrix3x2(1, 0, style.Italic ? Lean : 0, -1, corner.X, corner.Y);
            letters = LetterStyle.Plain with { Fat = style.Bold ? 0.04f : 0 };
            var rect = new Rect(style.Border, style.Border - size.Y, size.X - 2 * style.Border, size.Y - 2 * style.Border);
            var layout = new TextLayout(text, new TextFormat(Font.Default, style.FontSize) { WrapWidth = rect.Width, LetterSpacing = letters.Spacing });
            body.Build(layout, rect, TextAlignment.UpperLeft, Color.White);
        }

        public bool Holds(Vector2 corner, Vector2 size, string text, LabelStyle style) => asked == (corner, size, text, style);

        public void Draw(QuadBatch batch, Scene scene) => body.Draw(batch, scene, place, null, letters, 1);
    }
}
