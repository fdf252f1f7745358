using System.Xml.Linq;

namespace Engine;

/// <summary>Named states, each with a clip, and the transitions between them. The README in assets/animations describes its file.</summary>
public sealed class AnimatorController : ISharedData
{
    private readonly HashSet<string> told = [];

    internal AnimatorController() { }

    public string Name { get; init; } = "";

    public IReadOnlyCollection<string> StateNames => States.Keys;

    public IReadOnlyCollection<AnimationClip> Clips { get; internal init; } = [];

    internal Dictionary<string, AnimatorState> States { get; init; } = [];

    internal AnimatorState? Start { get; init; }

    internal AnimatorTransition[] FromAny { get; init; } = [];

    internal Dictionary<string, (int Index, char Kind)> Parameters { get; init; } = [];

    internal AnimatedChild[] Children { get; init; } = [];

    /// <summary>The file's root, then those of the controllers it builds on.</summary>
    internal XElement[] Sources { get; init; } = [];

    /// <exception cref="AssetException">The file says something wrong.</exception>
    public static AnimatorController Read(AssetFile file) => Parse(file.Key, file.ReadText(), file.Place, file.Assets.Load<AnimatorController>);

    /// <param name="file">What complaints call it.</param>
    /// <param name="load">Finds the controllers that this one builds on.</param>
    /// <exception cref="AssetException">The text says something wrong.</exception>
    public static AnimatorController Parse(string name, string text, string file, Func<string, AnimatorController?>? load = null) =>
        new ControllerReader(AssetXml.Parse(text, file), load ?? (static _ => null)).Read(name);

    /// <summary>
    /// What would go wrong on that object, or on copies of it: children, properties, sprites and event methods that are not there.
    /// Each complaint begins with the file and line.
    /// </summary>
    public IEnumerable<string> Check(SceneObject target, Assets assets)
    {
        foreach (var child in Children)
        {
            if (child.FindOn(target) is not { } item)
            {
                yield return $"{child.Place}: '{target}' has no child '{child.Path}'.";
                continue;
            }
            var part = new AnimatedPart(item, child.Touched, child.Values);
            if (part.Missing != 0) yield return $"{child.Place}: '{item}' has no {part.Missing} to animate.";
            for (int i = 0; i < child.Values.Count; i++)
                if (!part.Has(i)) yield return $"{child.Place}: '{item}' has no number or switch '{child.Values[i]}'.";
            foreach (string sprite in child.Sprites)
                if (!assets.Has(sprite)) yield return $"{child.Place}: There is no picture '{sprite}'.";
        }
        foreach (var call in Clips.SelectMany(clip => clip.Events))
            if (!EventCalls.Find(target, call.Method).Any()) yield return $"{call.Place}: No component on '{target}' has a method {call.Method}().";
    }

    /// <summary>Logs a complaint once, however many objects share the controller.</summary>
    internal void Tell(string complaint)
    {
        if (told.Add(complaint)) Log.Warning(complaint);
    }
}
