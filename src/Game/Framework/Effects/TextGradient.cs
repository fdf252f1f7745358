/*
 * Recolours the corners of a text at a rebuild by their height, blending evenly between two
 * colours that Part has first mixed half and half with the text's own. OnEnable asks for a
 * rebuild; alpha is written as 255.
 */
using Engine;

namespace UIFramework;

/// <summary>Colours a text from top to bottom. Half of its own colour stays in both.</summary>
public sealed class TextGradient : Component, IMeshEffect
{
    public ByteColor topColor = new(255, 255, 255, 255);
    public ByteColor bottomColor = new(0, 0, 0, 255);

    protected override void OnEnable() => Get<Graphic>()?.Rebuild();

    public void Modify(GraphicMesh mesh)
    {
        var quads = mesh.Quads;
        if (quads.Count == 0) return;
        float lowest = quads.Min(static corner => corner.Position.Y), height = quads.Max(static corner => corner.Position.Y) - lowest;
        // The first corner speaks for the whole text.
        var own = quads[0].Color;
        for (int i = 0; i < quads.Count; i++)
        {
            float up = height == 0 ? 0 : Math.Clamp((quads[i].Position.Y - lowest) / height, 0, 1);
            quads[i] = quads[i] with
            {
                Color = new ByteColor(Part(bottomColor.R, topColor.R, own.R, up), Part(bottomColor.G, topColor.G, own.G, up), Part(bottomColor.B, topColor.B, own.B, up), 255),
            };
        }
    }

    private static byte Part(byte bottom, byte top, byte own, float up)
    {
        // Own 200 with bottom 0 and top 255 gives 100 and 227; halfway up that is 163.
        int low = (bottom + own) / 2, high = (top + own) / 2;
        return (byte)(low + up * (high - low));
    }
}
