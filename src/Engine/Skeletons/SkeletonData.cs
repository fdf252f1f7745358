namespace Engine;

/// <summary>The parts, clips and skins that skeletons of one kind share. The README in assets/animations describes its file.</summary>
public sealed class SkeletonData : ISharedData
{
    public string Name { get; init; } = "";

    /// <summary>In their order in the file; the length is in seconds.</summary>
    public IReadOnlyList<(string Name, float Length)> Clips { get; init; } = [];

    public IReadOnlyList<string> Skins { get; init; } = [];

    public IEnumerable<string> PartNames => Parts.Select(part => part.Name);

    /// <summary>From the back to the front.</summary>
    internal SkeletonPart[] Parts { get; init; } = [];

    /// <summary>The indices of the parts, parents before children.</summary>
    internal int[] Hierarchy { get; init; } = [];

    internal Dictionary<string, AnimationClip> Motions { get; init; } = [];

    internal SkeletonSkin[] Looks { get; init; } = [];

    /// <summary>The keys of all pictures that it shows.</summary>
    internal string[] Pictures { get; init; } = [];

    /// <summary>The whole picture, whose parts these are, and how wide it is drawn: together they give the size of a unit.</summary>
    internal string? Drawing { get; init; }

    internal float DrawingWidth { get; init; }

    /// <summary>Seconds in which one clip goes over into the next.</summary>
    internal float Mix { get; init; }

    /// <exception cref="AssetException">The file says something wrong.</exception>
    public static SkeletonData Read(AssetFile file)
    {
        var data = Parse(file.Key, file.ReadText(), file.Place);
        foreach (string picture in data.Pictures)
            if (!file.Assets.Has<Sprite>(picture)) file.Report(1, $"There is no picture '{picture}'.");
        return data;
    }

    /// <exception cref="AssetException">The text says something wrong.</exception>
    public static SkeletonData Parse(string name, string text, string file) => new SkeletonReader(AssetXml.Parse(text, file)).Read(name);
}
