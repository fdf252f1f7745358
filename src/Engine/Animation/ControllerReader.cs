using System.Numerics;
using System.Xml.Linq;

namespace Engine;

/// <summary>Makes a controller of its file and of the files it builds on; what stands in the nearer file wins.</summary>
internal sealed class ControllerReader
{
    private readonly XElement[] sources;
    private readonly Dictionary<string, (int Index, char Kind)> parameters = [];
    private readonly Dictionary<string, XElement> clipElements = [];
    private readonly Dictionary<string, XElement> stateElements = [];
    private readonly Dictionary<string, AnimationClip> clips = [];
    private readonly List<AnimatedChild> children = [];

    public ControllerReader(XElement root, Func<string, AnimatorController?> load)
    {
        if (root.Name != "controller") throw AssetXml.Wrong(root, $"The root is <{root.Name}>, not <controller>.");
        root.AllowOnly("base", "start");
        sources = [root];
        if (root.TextOrNone("base") is not { } key) return;
        var found = load(key) ?? throw AssetXml.Wrong(root, $"There is no controller '{key}' to build on.");
        sources = [root, .. found.Sources];
    }

    public AnimatorController Read(string name)
    {
        foreach (var source in sources)
            foreach (var element in source.Elements()) Gather(element);
        var states = new Dictionary<string, AnimatorState>();
        foreach (var (key, element) in stateElements) states[key] = ReadState(key, element);
        if (states.Count == 0) throw AssetXml.Wrong(sources[0], "There is no <state>.");
        foreach (string clip in clipElements.Keys) ReadClip(clip);
        return new AnimatorController
        {
            Name = name,
            Sources = sources,
            States = states,
            Start = FindStart(states),
            FromAny = [.. sources.SelectMany(source => source.Elements("go")).Select(ReadTransition)],
            Parameters = parameters,
            Children = [.. children],
            Clips = [.. clips.Values],
        };
    }

    private void Gather(XElement element)
    {
        switch (element.Name.LocalName)
        {
            case "parameters":
                element.AllowOnly("bool", "int", "trigger");
                foreach (string kind in (ReadOnlySpan<string>)["bool", "int", "trigger"])
                    foreach (string parameter in element.Words(kind)) parameters.TryAdd(parameter, (parameters.Count, kind[0]));
                break;
            case "clip":
                Add(clipElements, element);
                break;
            case "state":
                Add(stateElements, element);
                if (element.Elements().All(inner => inner.Name == "go")) break;
                if (element.Attribute("clip") is { } other) throw AssetXml.Wrong(other, "A state has either a clip or keys of its own.");
                clipElements.TryAdd(element.Text("name"), element); // keys written inside a state are a clip of its name
                break;
            case "go":
                break;
            default:
                throw AssetXml.Wrong(element, $"<{element.Name}> does not belong into a controller.");
        }
    }

    private static void Add(Dictionary<string, XElement> found, XElement element)
    {
        string name = element.Text("name");
        if (found.TryGetValue(name, out var other) && other.Parent == element.Parent) throw AssetXml.Wrong(element, $"There are two <{element.Name}> '{name}'.");
        found.TryAdd(name, element);
    }

    private AnimatorState FindStart(Dictionary<string, AnimatorState> states)
    {
        foreach (var source in sources)
        {
            if (source.TextOrNone("start") is { } name)
                return states.GetValueOrDefault(name) ?? throw AssetXml.Wrong(source.Attribute("start")!, $"There is no state '{name}' to start in.");
        }
        return states[sources.Reverse().SelectMany(source => source.Elements("state")).First().Text("name")];
    }

    private AnimatorState ReadState(string name, XElement element)
    {
        element.AllowOnly("name", "clip", "speed", "loop", "length", "next", "final");
        string clip = element.TextOrNone("clip") ?? name;
        if (!clipElements.ContainsKey(clip) && element.Attribute("clip") is { } wrong) throw AssetXml.Wrong(wrong, $"There is no clip '{clip}'.");
        var transitions = element.Elements("go").Select(ReadTransition);
        if (element.Attribute("next") is { } next) transitions = transitions.Append(new AnimatorTransition(StateOf(next), 1, []));
        return new AnimatorState(name, ReadClip(clip), element.Number("speed", 1), element.Flag("final"), [.. transitions]);
    }

    private string StateOf(XAttribute name) =>
        stateElements.ContainsKey(name.Value) ? name.Value : throw AssetXml.Wrong(name, $"There is no state '{name.Value}' to go to.");

    private AnimatorTransition ReadTransition(XElement element)
    {
        element.AllowOnly("to", "when", "after");
        element.Text("to");
        var conditions = element.Words("when").Select(word => ReadCondition(word, element)).ToArray();
        float? after = element.Attribute("after") is null ? null : element.Number("after", 1);
        if (conditions.Length == 0 && after is null) throw AssetXml.Wrong(element, "<go> needs 'when' or 'after'.");
        return new AnimatorTransition(StateOf(element.Attribute("to")!), after, conditions);
    }

    private AnimatorCondition ReadCondition(string word, XElement at)
    {
        int sign = word.IndexOfAny(['=', '<', '>', '!'], 1);
        string name = sign < 0 ? word.TrimStart('!') : word[..sign];
        if (!parameters.TryGetValue(name, out var parameter)) throw AssetXml.Wrong(at, $"There is no parameter '{name}'.");
        if (parameter.Kind != 'i')
            return sign < 0 ? new AnimatorCondition(parameter.Index, parameter.Kind == 't', '=', word[0] == '!' ? 0 : 1) : throw AssetXml.Wrong(at, $"'{name}' is no int.");
        if (sign < 0) throw AssetXml.Wrong(at, $"'{name}' is an int: compare it, as in {name}=2.");
        string number = word[(sign + 1)..];
        if (word[sign] == '!') number = number.TrimStart('=');
        return new AnimatorCondition(parameter.Index, false, word[sign], (int)AssetXml.Number(number, at));
    }

    private AnimationClip? ReadClip(string name)
    {
        if (clips.TryGetValue(name, out var known)) return known;
        if (!clipElements.TryGetValue(name, out var element)) return null;
        if (element.Name == "clip") element.AllowOnly("name", "length", "loop");
        var tracks = element.Elements().Where(inner => inner.Name != "event" && inner.Name != "go").Select(ReadTrack).ToArray();
        var events = element.Elements("event").Select(ReadEvent).OrderBy(call => call.Time).ToArray();
        float length = tracks.Select(track => track.Keys.Length).Concat(events.Select(call => call.Time)).DefaultIfEmpty().Max();
        float wanted = element.Number("length", length);
        if (wanted < length) throw AssetXml.Wrong(element, $"The clip '{name}' ends at {wanted} s, but has something at {length} s.");
        var clip = new AnimationClip { Name = name, Length = wanted, Loop = element.Flag("loop"), Tracks = tracks, Events = events };
        clips.Add(name, clip);
        return clip;
    }

    private static AnimationEvent ReadEvent(XElement element)
    {
        element.AllowOnly("at", "call");
        return new AnimationEvent(AssetXml.Number(element.Text("at"), element), element.Text("call"), AssetXml.PlaceOf(element));
    }

    private AnimationTrack ReadTrack(XElement element)
    {
        element.AllowOnly("keys", "of", "ease", "pivot", "name");
        element.Text("keys");
        var keys = element.Attribute("keys")!;
        string path = element.TextOrNone("of") ?? "";
        int index = children.FindIndex(known => known.Path == path);
        if (index < 0)
        {
            index = children.Count;
            children.Add(new AnimatedChild(path, AssetXml.PlaceOf(element)));
        }
        var child = children[index];
        var texts = new List<string>();
        int which = -1;

        var (property, value) = element.Name.LocalName switch
        {
            "position" => (AnimatedProperty.Position, Numbers(2, 3)),
            "x" => (AnimatedProperty.Position, Along(Vector4.UnitX)),
            "y" => (AnimatedProperty.Position, Along(Vector4.UnitY)),
            "z" => (AnimatedProperty.Position, Along(Vector4.UnitZ)),
            "angle" => (AnimatedProperty.Angles, Along(Vector4.UnitZ)),
            "angleX" => (AnimatedProperty.Angles, Along(Vector4.UnitX)),
            "angleY" => (AnimatedProperty.Angles, Along(Vector4.UnitY)),
            "scale" => (AnimatedProperty.Scale, Scales),
            "scaleX" => (AnimatedProperty.Scale, text => new Vector4(Number(text), 1, 1, 1)),
            "scaleY" => (AnimatedProperty.Scale, text => new Vector4(1, Number(text), 1, 1)),
            "color" => (AnimatedProperty.Color, Colors),
            "alpha" => (AnimatedProperty.Alpha, Along(Vector4.UnitX)),
            "active" => (AnimatedProperty.Active, Along(Vector4.UnitX)),
            "sprite" => (AnimatedProperty.Sprite, Pictures),
            "order" => (AnimatedProperty.Order, Along(Vector4.UnitX)),
            "value" => (AnimatedProperty.Value, Along(Vector4.UnitX)),
            _ => throw AssetXml.Wrong(element, $"<{element.Name}> is nothing that a clip can animate."),
        };
        if (property == AnimatedProperty.Value)
        {
            string name = element.Text("name");
            which = child.Values.IndexOf(name);
            if (which < 0)
            {
                which = child.Values.Count;
                child.Values.Add(name);
            }
        }
        bool steps = property is AnimatedProperty.Active or AnimatedProperty.Sprite or AnimatedProperty.Order;
        var ease = element.Attribute("ease") is { } named ? KeyLine.FindEase(named.Value, named) : steps ? Ease.Step : null;
        var line = KeyLine.Read(keys, value, ease);
        Vector2? pivot = element.Attribute("pivot") is null ? null : element.Pair("pivot", default);
        child.Touched |= pivot is null ? property : property | AnimatedProperty.Position;
        child.Sprites.UnionWith(texts);
        return new AnimationTrack(index, property, line, pivot, which, [.. texts]);

        float Number(string text) => text switch { "on" => 1, "off" => 0, _ => AssetXml.Number(text, keys) };

        Func<string, Vector4> Along(Vector4 axis) => text => axis * Number(text);

        Func<string, Vector4> Numbers(int least, int most) => text =>
        {
            var parts = text.Split(',');
            if (parts.Length < least || parts.Length > most) throw AssetXml.Wrong(keys, $"'{text}' has not {least} to {most} numbers.");
            var result = Vector4.Zero;
            for (int i = 0; i < parts.Length; i++) result[i] = Number(parts[i]);
            return result;
        };

        Vector4 Scales(string text)
        {
            var parts = Numbers(1, 2)(text);
            return new Vector4(parts.X, text.Contains(',') ? parts.Y : parts.X, 1, 1);
        }

        Vector4 Colors(string text)
        {
            try
            {
                var color = Color.Parse(text);
                return new Vector4(color.R, color.G, color.B, color.A);
            }
            catch (FormatException error)
            {
                throw AssetXml.Wrong(keys, error.Message);
            }
        }

        Vector4 Pictures(string text)
        {
            texts.Add(text);
            return new Vector4(texts.Count - 1, 0, 0, 0);
        }
    }
}
