/*
 * Shifts the graphic by each pairing of -1, 0 and 1 times EffectDistance, bar the centre, so
 * CopyTo leaves nine times the vertices.
 */
using Engine;

namespace VertexEffect;

/// <summary>Eight copies around the graphic.</summary>
public sealed class Outline8 : ModifiedShadow
{
    public override void ModifyVertices(List<MeshVertex> verts)
    {
        var offsets = new List<(float, float)>(8);
        for (int i = -1; i <= 1; i++)
            for (int j = -1; j <= 1; j++)
                if ((i, j) != (0, 0)) offsets.Add((EffectDistance.X * i, EffectDistance.Y * j));
        CopyTo(verts, offsets);
    }
}
