/*
 * Puts templates on a contact sheet: as they are, as effects over their whole length, or in the
 * states of their animator. Find turns patterns into templates, Copy places one in the current
 * scene, and Moments steps and photographs it. Effects and clips first need a trial scene that
 * yields their length, from which the moments are spread; the pictures come from a second scene
 * with a new copy.
 */
using System.IO.Enumeration;
using Engine;

// Templates, effects and clips as the game shows them.
static class TemplateSheet
{
    /// <summary>
    /// In seconds; it bounds the search for particles in Length, not the length of a clip.
    /// </summary>
    const float LongestEffect = 5;

    public static void Templates(Arguments arguments)
    {
        using var moments = new Moments(arguments, units: 1.1f, frames: 1);
        var times = moments.Times(1);
        Draw(arguments, moments, moments.Sheet(times.Length), _ => times);
    }

    public static void Effects(Arguments arguments)
    {
        using var moments = new Moments(arguments, units: 2.4f, frames: 8);
        // The sheet needs only the number of moments, which is the same for every length; the
        // moments themselves are worked out for each template.
        Draw(arguments, moments, moments.Sheet(moments.Times(1).Length), template => moments.Times(Length(moments, template)));
    }

    public static void Clips(Arguments arguments)
    {
        using var moments = new Moments(arguments, units: 1.1f, frames: 8);
        string on = arguments.Option("--on", "e_match1");
        bool grey = arguments.Flag("--grey");
        var names = arguments.Names(2);
        // A pattern given to --on may match several templates; the first is used. Find throws
        // rather than return an empty list.
        var template = Find(moments.Assets, [on])[0];
        var animator = template.GetAll<Animator>().FirstOrDefault(item => item.Controller is not null) ?? throw new UsageException($"nothing in {on} has a controller");
        var states = animator.Controller!.StateNames.Where(state => names.SkipLast(1).Any(pattern => FileSystemName.MatchesSimpleExpression(pattern, state))).ToList();
        if (states.Count == 0) throw new UsageException($"{animator.Controller.Name} has no such state; it has {string.Join(' ', animator.Controller.StateNames)}");

        var sheet = moments.Sheet(moments.Times(1).Length);
        foreach (string state in states)
        {
            float length = 0;
            // NewScene runs the callback before it returns, so length is set by the next line. The
            // scene serves only to start the state and read its length.
            moments.NewScene(_ => { var player = Player(template); player.Play(state); length = player.StateLength; });
            // Add makes a scene of its own, so the template is copied and the state started once
            // more.
            moments.Add(sheet, state, moments.Times(length), _ => Player(template).Play(state));
        }
        sheet.Save(names[^1], grey);
    }

    static Animator Player(SceneObject template) => Copy(template).GetAll<Animator>().First(item => item.Controller is not null);

    static void Draw(Arguments arguments, Moments moments, ContactSheet sheet, Func<SceneObject, float[]> times)
    {
        bool grey = arguments.Flag("--grey");
        var names = arguments.Names(2);
        foreach (var template in Find(moments.Assets, names.SkipLast(1)))
            moments.Add(sheet, template.Name, times(template), _ => Copy(template));
        sheet.Save(names[^1], grey);
    }

    // Parts of the interface need a canvas.
    static SceneObject Copy(SceneObject template)
    {
        // A template with an Area is put under a new canvas; others stand in the scene by
        // themselves.
        var copy = template.Copy(template.Area is null ? null : Canvas.CreateRoot("canvas").Object);
        copy.SetActive(true);
        return copy;
    }

    // Until the last particle has died and the last clip has ended.
    static float Length(Moments moments, SceneObject template)
    {
        // Filled by the callback while NewScene runs, hence before the loop reads it.
        SceneObject copy = null!;
        var scene = moments.NewScene(_ => copy = Copy(template));
        float length = 0.2f;
        // Goes up to step 299 or until the copy is gone. Each step with a playing particle system
        // that doesn't loop moves the end: if the last is at step 90, the length is 1.5 seconds.
        // Without any, it stays at 0.2 unless a clip is longer.
        for (int step = 1; step < LongestEffect * 60 && copy.Exists(); step++)
        {
            scene.Step();
            if (copy.GetAll<ParticleSystem>(includeInactive: false).Any(system => system.IsPlaying && !system.Loop)) length = step / 60f;
        }
        foreach (var animator in copy.GetAll<Animator>()) length = Math.Max(length, animator.StateLength);
        return length;
    }

    // By the last part of their key, or by all of it; templates/ may be left out, as in the templates themselves.
    static List<SceneObject> Find(Assets assets, IEnumerable<string> patterns)
    {
        // A pattern with a slash is held against the whole key, with and without templates/ before
        // it. One without a slash sees only what follows the key's last slash, so e_* finds
        // templates/pieces/e_match1. In a key without slashes LastIndexOf gives -1, and the slice
        // starts at 0.
        var found = assets.Templates().Where(key => patterns.Any(pattern => pattern.Contains('/')
            ? FileSystemName.MatchesSimpleExpression(pattern, key) || FileSystemName.MatchesSimpleExpression($"templates/{pattern}", key)
            : FileSystemName.MatchesSimpleExpression(pattern, key.AsSpan(key.LastIndexOf('/') + 1)))).ToList();
        return found.Count > 0 ? found.ConvertAll(key => assets.Load<SceneObject>(key)!) : throw new UsageException($"no template is called {string.Join(" or ", patterns)}");
    }
}
