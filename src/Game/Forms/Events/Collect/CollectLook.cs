using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The collection's two worlds: a garden for colours, a workshop for specials.</summary>
public sealed class CollectLook : Component
{
    public SceneObject[] colours = [];
    public SceneObject[] specials = [];

    /// <summary>They show what is collected, if it is a colour.</summary>
    public Image[] pieces = [];

    /// <param name="piece">What is collected.</param>
    public void Show(int piece)
    {
        foreach (var part in colours) part.SetActive(CollectActivityServices.IsColour(piece));
        foreach (var part in specials) part.SetActive(!CollectActivityServices.IsColour(piece));
        if (pieces.Length == 0 || !CollectActivityServices.IsColour(piece)) return;
        var picture = ResourcesMgr.GetInstance().LoadResource<Sprite>($"Texture/CollectActivity/Match{piece}");
        foreach (var one in pieces) one.Sprite = picture;
    }
}
