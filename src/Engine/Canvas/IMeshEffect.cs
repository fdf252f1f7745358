namespace Engine;

/// <summary>
/// Rewrites the vertices of the text or image on its object. The effects of an object run one after another, in the order of its
/// components, whenever the graphic is made anew. An effect whose settings change calls <see cref="Graphic.Rebuild"/>.
/// </summary>
public interface IMeshEffect
{
    void Modify(GraphicMesh mesh);
}
