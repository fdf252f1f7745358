using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>Bends a line of text along the top of a circle; with a negative radius along the bottom.</summary>
public sealed class CircleText : Component, IMeshEffect
{
    public int radius;

    /// <summary>How far along the arc a unit of the line carries a letter.</summary>
    public float spaceCoff;

    public void Modify(GraphicMesh mesh)
    {
        if (radius == 0) return;
        for (int i = 0; i + 4 <= mesh.Quads.Count; i += 4)
        {
            var centre = mesh.Quads[i].Position + (mesh.Quads[i + 2].Position - mesh.Quads[i].Position) / 2;
            float angle = MathF.PI / 2 - spaceCoff * centre.X / radius;
            var place = Matrix4x4.CreateTranslation(-centre) * Matrix4x4.CreateRotationZ(angle - MathF.PI / 2)
                * Matrix4x4.CreateTranslation(radius * MathF.Cos(angle), radius * MathF.Sin(angle) - radius + centre.Y, 0);
            for (int j = i; j < i + 4; j++)
            {
                var vertex = mesh.Quads[j];
                vertex.Position = Vector3.Transform(vertex.Position, place);
                mesh.Quads[j] = vertex;
            }
        }
    }
}
