/*
 * Lays copies on an evenly spaced grid that reaches EffectDistance each way, leaves out the centre
 * and hands the offsets to CopyTo.
 */
using Engine;

namespace VertexEffect;

/// <summary>A grid of copies around the graphic.</summary>
public sealed class BoxOutline : ModifiedShadow
{
    /// <summary>
    /// Caps the cost: at 20 both ways there are 41 * 41 - 1 = 1680 copies of the mesh, at 1 just 8.
    /// </summary>
    private const int maxHalfSampleCount = 20;

    public int halfSampleCountX { get; set => Change(ref field, Math.Clamp(value, 1, maxHalfSampleCount)); } = 1;

    public int halfSampleCountY { get; set => Change(ref field, Math.Clamp(value, 1, maxHalfSampleCount)); } = 1;

    public override void ModifyVertices(List<MeshVertex> verts)
    {
        var offsets = new List<(float, float)>();
        for (int i = -halfSampleCountX; i <= halfSampleCountX; i++)
            for (int j = -halfSampleCountY; j <= halfSampleCountY; j++)
                if ((i, j) != (0, 0)) offsets.Add((EffectDistance.X * i / halfSampleCountX, EffectDistance.Y * j / halfSampleCountY));
        CopyTo(verts, offsets);
    }
}
