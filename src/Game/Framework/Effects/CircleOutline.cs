/*
 * Spreads copies over circleCount ellipses that grow evenly to EffectDistance, then hands the
 * offsets to CopyTo. The defaults give 4 + 6 = 10 copies.
 */
using Engine;

namespace VertexEffect;

/// <summary>Rings of copies around the graphic, each with more of them than the one inside it.</summary>
public sealed class CircleOutline : ModifiedShadow
{
    public int circleCount { get; set => Change(ref field, Math.Max(value, 1)); } = 2;

    public int firstSample { get; set => Change(ref field, Math.Max(value, 2)); } = 4;

    public int sampleIncrement { get; set => Change(ref field, Math.Max(value, 1)); } = 2;

    public override void ModifyVertices(List<MeshVertex> verts)
    {
        var offsets = new List<(float, float)>();
        for (int circle = 1; circle <= circleCount; circle++)
        {
            int samples = firstSample + sampleIncrement * (circle - 1);
            float x = EffectDistance.X * circle / circleCount, y = EffectDistance.Y * circle / circleCount;
            // Odd rings start half a step round, even ones at angle 0: ring 1 with 4 samples
            // begins at 45 degrees, ring 2 with 6 at 0.
            float step = MathF.Tau / samples, first = circle % 2 * step / 2;
            for (int i = 0; i < samples; i++) offsets.Add((x * MathF.Cos(first + i * step), y * MathF.Sin(first + i * step)));
        }
        CopyTo(verts, offsets);
    }
}
