using Engine;

namespace MatchGame;

/// <summary>The collection's two worlds: a garden for colours, a workshop for specials.</summary>
public sealed class CollectLook : Component
{
    public SceneObject[] colours = [];
    public SceneObject[] specials = [];

    /// <param name="piece">What is collected.</param>
    public void Show(int piece)
    {
        foreach (var part in colours) part.SetActive(CollectActivityServices.IsColour(piece));
        foreach (var part in specials) part.SetActive(!CollectActivityServices.IsColour(piece));
    }
}
