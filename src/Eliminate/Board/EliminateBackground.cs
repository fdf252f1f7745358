using Engine;

namespace EliminateModule;

/// <summary>The still picture behind a level, with the cells cut into it.</summary>
public sealed class EliminateBackground : Component
{
    private const string Folder = "eliminate/map/background/";

    public Material? spriteWithScreenMask;

    /// <summary>The picture for a name that has none of its own.</summary>
    public string normal = "";

    public Sprite? BackgroundSprite(string backgroundName)
    {
        var assets = Scene.Assets;
        return assets.Load<Sprite>(assets.Has(Folder + backgroundName) ? Folder + backgroundName : Folder + normal);
    }
}
