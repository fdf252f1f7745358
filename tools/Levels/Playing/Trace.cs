using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine;

namespace Levels.Playing;

/// <summary>
/// What can be seen and heard of seeded games, summed up. Who tidies the board's code traces it before and after: the same sums mean that
/// nobody will notice.
/// </summary>
internal static class Trace
{
    private const int DesignsOfEachThing = 3;
    private const int Moves = 15;

    /// <summary>Between two looks at the picture. Whatever goes another way is still another way then.</summary>
    private const int LookEvery = 10;

    /// <summary>Writes a line for each level, so that a comparison names those that differ, and the sum of all last.</summary>
    public static int Run()
    {
        var clock = Stopwatch.StartNew();
        var sums = new ConcurrentDictionary<string, Sum>();
        Workers.ForEach(Games, game => sums[game.Name] = Play(game.Game));

        var all = new Sum();
        foreach (var (name, sum) in sums.OrderBy(game => game.Key, StringComparer.Ordinal))
        {
            Console.WriteLine($"{sum} {name}");
            all.Add(sum);
        }
        Console.WriteLine($"{all} {sums.Count} games");
        Console.Error.WriteLine($"{clock.Elapsed.TotalSeconds:0} s");
        return 0;
    }

    /// <summary>Lessons as a new player gets them, then boards with everything that the game has, played well and badly.</summary>
    private static IEnumerable<(string Name, Game Game)> Games =>
    [
        .. LevelBook.WithSomethingNew.Select(level => ($"level {level}", new Game(level, 1, good: true))),
        .. from design in Curriculum.Things.SelectMany(thing => LevelBook.Designs.Where(design => Curriculum.ThingsOf(design).Contains(thing)).Take(DesignsOfEachThing)).Distinct()
           from seed in new[] { 2, 3 }
           select ($"{design.Idea}, {seed}", new Game(1, seed, good: seed == 3, text: design.ToText(Moves, [500, 1000, 2000]))),
    ];

    private static Sum Play(Game game)
    {
        var sum = new Sum();
        try
        {
            game.Play(begun: level => level.Stepped = () => Look(level, sum), prepare: scene => scene.Audio.Output = new Ears(scene, sum));
        }
        catch (PlayFault fault)
        {
            sum.Add(fault.Message); // not the matter here, but it should stay the same too
        }
        foreach (ulong board in game.Digests) sum.Add(board);
        sum.Add((ulong)game.Score);
        return sum;
    }

    private static void Look(LevelInPlay level, Sum sum)
    {
        var scene = level.Scene;
        if (scene.Clock.Steps % LookEvery != 0) return;
        sum.Add((ulong)scene.Random.Branch().Below(int.MaxValue));
        sum.Add((ulong)scene.ShowRandom.Branch().Below(int.MaxValue));
        foreach (var part in scene.DrawList.Renderers)
        {
            sum.AddNumbers(part.Object.WorldMatrix);
            var (picture, colour) = part switch
            {
                SpriteRenderer sprite => (sprite.Sprite?.Name, sprite.Color),
                Image image => (image.Sprite?.Name, image.Color),
                Text text => (text.Content, text.Color),
                _ => (part.Object.Name, default),
            };
            sum.Add(picture ?? "");
            sum.AddNumbers(colour);
        }
    }

    /// <summary>Notes each sound and when it begins.</summary>
    private sealed class Ears(Scene scene, Sum sum) : IAudioOutput, IAudioVoice
    {
        public IAudioVoice Play(AudioClip clip, float volume, bool loop, float pitch = 1)
        {
            sum.Add((ulong)scene.Clock.Steps);
            sum.Add((ulong)clip.Length.GetHashCode());
            sum.Add((ulong)volume.GetHashCode());
            sum.Add((ulong)pitch.GetHashCode());
            return this;
        }

        public void SetVolume(float volume) { }

        public void Stop() { }
    }

    private sealed class Sum
    {
        private ulong value = 14695981039346656037;

        public void Add(ulong next) => value = (value ^ next) * 1099511628211;

        public void Add(Sum other) => Add(other.value);

        public void Add(string text)
        {
            foreach (char letter in text) Add(letter);
        }

        public void AddNumbers<T>(T numbers) where T : unmanaged
        {
            foreach (int number in MemoryMarshal.Cast<T, int>(new ReadOnlySpan<T>(in numbers))) Add((ulong)number);
        }

        public override string ToString() => value.ToString("x16");
    }
}
