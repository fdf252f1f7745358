using Engine;

namespace EliminateModule;

/// <summary>The still picture behind a level, with the cells cut into it.</summary>
public sealed class EliminateBackground : Component
{
    private const string Folder = "eliminate/map/background/";

    public Material? spriteWithScreenMask;

    /// <summary>The picture for a name that has none of its own.</summary>
    public string normal = "";

    /// <summary>Where coins are gathered.</summary>
    public string gold = "";

    public Sprite? BackgroundSprite(string backgroundName) => Scene.Assets.Load<Sprite>(Key(backgroundName));

    /// <summary>What stands in that landscape and can be left out: huts, animals, boats. Each is drawn about the picture's middle.</summary>
    public IEnumerable<Sprite> Things(string backgroundName)
    {
        for (int n = 1; Thing(n) is var thing && Scene.Assets.Has<Sprite>(thing); n++) yield return Scene.Assets.Load<Sprite>(thing)!;

        string Thing(int n) => $"{Key(backgroundName)}#thing{n}";
    }

    /// <summary>The same place as a wide window sees it at both sides.</summary>
    public Sprite? WideSprite(string backgroundName) => Scene.Assets.Load<Sprite>(Key(backgroundName) + "_wide");

    private string Key(string backgroundName) => Scene.Assets.Has(Folder + backgroundName) ? Folder + backgroundName : Folder + normal;
}
