using Engine;

namespace EliminateModule;

/// <summary>Colours a text or image from one side to the other, in place of its own colour.</summary>
public sealed class TextGradient : Component, IMeshEffect
{
    public enum Direction { None = 0, Horizon = 1, Vertical = 2 }

    public Direction direction;
    public Gradient gradientColor = new([(0, Color.White)], []);

    protected override void OnEnable() => Get<Graphic>()?.Rebuild();

    public void Modify(GraphicMesh mesh)
    {
        var quads = mesh.Quads;
        if (direction == Direction.None || quads.Count == 0) return;
        float least = quads.Min(Along), span = quads.Max(Along) - least;
        for (int i = 0; i < quads.Count; i++)
            quads[i] = quads[i] with { Color = gradientColor.Evaluate(span == 0 ? 0 : (Along(quads[i]) - least) / span) };
    }

    private float Along(MeshVertex vertex) => direction == Direction.Horizon ? vertex.Position.X : vertex.Position.Y;
}
