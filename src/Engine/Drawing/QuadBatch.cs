namespace Engine;

/// <summary>Takes the quads of everything that moves, in drawing order; runs of one texture and material become one call of the canvas.</summary>
public sealed class QuadBatch
{
    /// <summary>The corners in turn about the quad, from any of them.</summary>
    public void Add(Texture texture, Material? material, in Vertex a, in Vertex b, in Vertex c, in Vertex d) { }
}
