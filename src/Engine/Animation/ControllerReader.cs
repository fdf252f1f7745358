/*
 * Turns the XML of a controller, together with that of its bases, into one AnimatorController. The
 * constructor lines up the roots with the nearest first, and Read then works in two passes: Gather
 * collects parameters, states and clips by name, and only then are states, transitions and clips
 * built from them. The first entry under a name stays, which is how the nearer file wins. An
 * instance serves for one Read, because its dictionaries fill up on the way.
 */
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
    /// <summary>
    /// One reader serves all clips, because a track's Part is an index into the Children that this
    /// reader hands to the controller at the end.
    /// </summary>
    private readonly TrackReader trackReader = new();

    public ControllerReader(XElement root, Func<string, AnimatorController?> load)
    {
        if (root.Name != "controller") throw AssetXml.Wrong(root, $"The root is <{root.Name}>, not <controller>.");
        root.AllowOnly("base", "start");
        sources = [root];
        if (root.TextOrNone("base") is not { } key) return;
        var found = load(key) ?? throw AssetXml.Wrong(root, $"There is no controller '{key}' to build on.");
        // The base's Sources already hold its own bases, so a chain of any depth comes out flat:
        // this file, its base, the base of that.
        sources = [root, .. found.Sources];
    }

    public AnimatorController Read(string name)
    {
        // All files are gathered before any state is read, since a transition may name a state or
        // parameter that stands further down or in another file.
        foreach (var source in sources)
            foreach (var element in source.Elements()) Gather(element);
        var states = new Dictionary<string, AnimatorState>();
        foreach (var (key, element) in stateElements) states[key] = ReadState(key, element);
        if (states.Count == 0) throw AssetXml.Wrong(sources[0], "There is no <state>.");
        // Clips that states play are known by now; this adds those that no state uses, so they too
        // are validated and appear in Clips.
        foreach (string clip in clipElements.Keys) ReadClip(clip);
        // Children must be taken after the last clip is read. FromAny lists the nearest file's
        // ways first, and the animator takes the first that is open.
        return new AnimatorController
        {
            Name = name,
            Sources = sources,
            States = states,
            Start = FindStart(states),
            FromAny = [.. sources.SelectMany(source => source.Elements("go")).Select(ReadTransition)],
            Parameters = parameters,
            Children = [.. trackReader.Children],
            Clips = [.. clips.Values],
        };
    }

    private void Gather(XElement element)
    {
        switch (element.Name.LocalName)
        {
            case "parameters":
                element.AllowOnly("bool", "int", "trigger");
                // The index is the count before adding, so indices run from 0 without gaps and fit
                // the animator's array of values. A name that is already known keeps its index and
                // kind. A bool 'run' followed by a trigger 'jump' gives (0, 'b') and (1, 't').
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
        // The same parent means the same file, where a second element of that name is an error;
        // from another file it is an override, and the entry gathered first stays.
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
        // Without any 'start', it is the first state written in the deepest base that has one, so
        // adding states in a nearer file doesn't move the start. First finds one because Read has
        // refused an empty set of states.
        return states[sources.Reverse().SelectMany(source => source.Elements("state")).First().Text("name")];
    }

    private AnimatorState ReadState(string name, XElement element)
    {
        element.AllowOnly("name", "clip", "speed", "loop", "length", "next", "final");
        // Without 'clip' the state plays the clip of its own name, which may be keys that a base
        // wrote inside its state of that name. Only a written 'clip' has to exist; otherwise the
        // state gets null and rests.
        string clip = element.TextOrNone("clip") ?? name;
        if (!clipElements.ContainsKey(clip) && element.Attribute("clip") is { } wrong) throw AssetXml.Wrong(wrong, $"There is no clip '{clip}'.");
        var transitions = element.Elements("go").Select(ReadTransition);
        // 'next' is a way without conditions at the clip's end (After 1). It goes last because the
        // first open way is taken, so each <go> comes before it.
        if (element.Attribute("next") is { } next) transitions = transitions.Append(new AnimatorTransition(StateOf(next), 1, []));
        return new AnimatorState(name, ReadClip(clip), element.Number("speed", 1), element.Flag("final"), [.. transitions]);
    }

    /// <summary>
    /// Hands back the name, not the state, because states may lead to each other in a ring and the
    /// target may not be built yet.
    /// </summary>
    private string StateOf(XAttribute name) =>
        stateElements.ContainsKey(name.Value) ? name.Value : throw AssetXml.Wrong(name, $"There is no state '{name.Value}' to go to.");

    private AnimatorTransition ReadTransition(XElement element)
    {
        element.AllowOnly("to", "when", "after");
        element.Text("to");
        var conditions = element.Words("when").Select(word => ReadCondition(word, element)).ToArray();
        float? after = element.Attribute("after") is null ? null : element.Number("after", 1);
        // A way with neither would be open at every step.
        if (conditions.Length == 0 && after is null) throw AssetXml.Wrong(element, "<go> needs 'when' or 'after'.");
        return new AnimatorTransition(StateOf(element.Attribute("to")!), after, conditions);
    }

    private AnimatorCondition ReadCondition(string word, XElement at)
    {
        // The search starts at 1 so that a leading '!' counts as negation: '!run' has no sign and
        // becomes run = 0, while 'combo!=2' splits into 'combo', '!' and '=2'.
        int sign = word.IndexOfAny(['=', '<', '>', '!'], 1);
        string name = sign < 0 ? word.TrimStart('!') : word[..sign];
        if (!parameters.TryGetValue(name, out var parameter)) throw AssetXml.Wrong(at, $"There is no parameter '{name}'.");
        if (parameter.Kind != 'i')
            return sign < 0 ? new AnimatorCondition(parameter.Index, parameter.Kind == 't', '=', word[0] == '!' ? 0 : 1) : throw AssetXml.Wrong(at, $"'{name}' is no int.");
        if (sign < 0) throw AssetXml.Wrong(at, $"'{name}' is an int: compare it, as in {name}=2.");
        string number = word[(sign + 1)..];
        // Only the '!' was cut off as the sign, so the '=' of '!=' still stands before the number.
        if (word[sign] == '!') number = number.TrimStart('=');
        return new AnimatorCondition(parameter.Index, false, word[sign], (int)AssetXml.Number(number, at));
    }

    private AnimationClip? ReadClip(string name)
    {
        // States that name the same clip share one instance, and its tracks are read once.
        if (clips.TryGetValue(name, out var known)) return known;
        if (!clipElements.TryGetValue(name, out var element)) return null;
        if (element.Name == "clip") element.AllowOnly("name", "length", "loop");
        var tracks = element.Elements().Where(inner => inner.Name != "event" && inner.Name != "go").Select(trackReader.Read).ToArray();
        // Events of equal time keep their order in the file, as OrderBy is stable.
        var events = element.Elements("event").Select(ReadEvent).OrderBy(call => call.Time).ToArray();
        float length = tracks.Select(track => track.Keys.Length).Concat(events.Select(call => call.Time)).DefaultIfEmpty().Max();
        // The length defaults to the latest key or event, or 0 for an empty clip. With keys up to
        // 0.5 and an event at 0.8 it is 0.8; a 'length' of 1 is accepted, 0.6 is refused.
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
}
