using static Sounds.Noise;
using static Sounds.Sound;
using static Sounds.Struck;
using static Sounds.Tone;

namespace Sounds;

/// <summary>
/// Moves, matches, specials and rewards. All notes are F G A C D, the scale on which nothing clashes: what sounds
/// together by chance is still music, and the music of the levels is in F too.
/// </summary>
static class BoardSounds
{
    static readonly Pitch[] Scale = ["C4", "D4", "F4", "G4", "A4", "C5", "D5", "F5", "G5", "A5", "C6", "D6", "F6", "G6", "A6"];

    const int FirstMatch = 5, MatchSteps = 7;

    public static IEnumerable<Effect> All =>
    [
        .. Enumerable.Range(0, MatchSteps).Select(step => new Effect($"match_{step}", Level.Plain, () => Match(step))),

        new("select", Level.Plain, () => Wood("F4") + Marimba("F5").Damped(0.2f) * 0.4f),
        // Every swap begins with it; only a swap that goes back has it twice.
        new("swap_back", Level.Plain, () => Clay("F5").Damped(0.08f) + Wood("C5").At(0.045f) * 0.8f + Sweep(500, 1200, 0.12f) * 0.15f),
        new("swap_hand", Level.Plain, () => Sweep(350, 900, 0.3f) * 0.4f + Run(0.12f, Marimba("C5"), Marimba("F5")).Damped(0.6f)),
        new("fall", Level.Hush, () => Sweep(1000, 400, 0.16f, 0.4f)),
        new("land", Level.Hush, () => (Wood("C4").Damped(0.3f) + Wood("F5").Damped(0.2f) * 0.5f).Soft(0.003f)),
        new("shuffle", Level.Plain, () => Scatter(14, 0.8f, i => Wood(Scale[i * 5 % 9 + 2])) + Sweep(300, 1100, 0.9f) * 0.5f),

        // It is born of a match, whose note it leads on from.
        new("special_born", Level.Plain, () => (Rise(0.055f, 7, 9, 10, 12).InRoom(0.2f) + Glass("F6").At(0.17f) * 0.08f).At(0.05f)),
        new("special_send", Level.Soft, () => Sweep(300, 1500, 0.4f, 0.7f) * 0.7f + Kalimba("C5").Soft(0.05f).Damped(0.6f) * 0.5f),
        new("line", Level.Strong, () => (Thump(130, 55, 0.3f) * 0.8f + Sweep(350, 2200, 0.45f, 0.25f) * 0.35f
            + Roll(2, 4, 5, 7, 9, 10)).InRoom(0.15f)),
        new("bomb", Level.Strong, () => Blast(1).InRoom(0.2f)),
        new("line_bomb", Level.Strong, () => (Blast(1.2f) + Sweep(300, 2400, 0.6f, 0.3f) * 0.4f
            + Roll(0, 2, 4, 5, 7, 9, 10)).InRoom(0.2f)),
        new("bomb_bomb", Level.Strong, () => (Blast(1.5f) + Blast(1).At(0.13f) * 0.6f).InRoom(0.3f, 0.9f)),
        new("missile_start", Level.Plain, () => Sweep(500, 2800, 0.45f, 0.3f) * 0.6f + Thump(170, 90, 0.15f) * 0.6f
            + Flutter("F5", 0.4f) * 0.25f),
        new("missile_hit", Level.Plain, () => (Thump(190, 70, 0.2f) + Clay("C4") * 0.5f + Burst(1200, 7000, 0.001f, 0.7f) * 0.6f + Crumbs(9, 0.25f, 600, 6000) * 0.6f)
            .InRoom(0.12f)),
        new("colorball", Level.Strong, () => (Thump(90, 60, 0.7f) * 0.7f + Reed("F3", 0.5f) * 0.35f
            + Rise(0.06f, 5, 7, 9, 10, 12, 10, 12) * 0.6f + Sweep(250, 1200, 0.9f, 0.6f) * 0.2f).InRoom(0.25f, 0.8f)),
        new("colorball_shoot", Level.Soft, () => Kalimba("A5").Damped(0.35f) + Glide(300, 900, 0.12f) * 0.35f),
        new("colorball_fade", Level.Soft, () => Rise(0.07f, 12, 10, 9, 7, 5).Below(2500).Damped(2) + Sweep(1200, 300, 0.5f) * 0.2f),
        new("colorball_two", Level.Strong, () => (Blast(1.6f).At(0.45f) + Rise(0.06f, 2, 4, 5, 7, 9, 10, 12) * 0.5f
            + Sweep(200, 1500, 0.55f, 0.85f) * 0.5f).InRoom(0.3f, 1)),

        new("hammer", Level.Soft, () => Sweep(350, 1600, 0.7f, 0.5f) + Sweep(400, 2200, 0.3f, 0.9f).At(1.25f)),
        new("hammer_hit", Level.Strong, () => (Thump(150, 60, 0.25f) + Clay("F3") * 0.8f + Wood("C4") * 0.5f + Burst(1200, 6000, 0.001f, 0.3f) * 0.5f).InRoom(0.15f).At(1.5f)), // it starts with the swing
        new("brush", Level.Plain, () => Sweep(400, 1800, 0.55f, 0.6f) * 0.4f + Roll(5, 6, 7, 8, 9, 10)),
        // A heart that beats below the notes of the match with which it comes.
        new("last_moves", Level.Plain, () => Run(0.2f, Bar("F3"), Bar("C3") * 0.8f).Damped(0.9f) + Run(0.2f, Thump(120, 75, 0.12f), Thump(110, 70, 0.12f) * 0.8f) * 0.4f
            + Run(0.2f, Wood("F4"), Wood("C4") * 0.8f) * 0.9f),
        new("moves_add", Level.Soft, () => Marimba("C5").Damped(0.3f) + Kalimba("F5").Damped(0.3f).At(0.04f) * 0.6f),

        // The player's harvest: above the notes of the matches, where nothing else plays.
        new("target_fly", Level.Soft, () => Sweep(1100, 3800, 0.35f, 0.6f) * 0.7f + Flutter("F6", 0.25f) * 0.4f),
        new("target_land", Level.Reward, () => (Bell("F6") + Bell("C7") * 0.4f).Damped(0.15f) + Wood("F5") * 0.3f + Crumbs(7, 0.1f, 2000, 9000) * 0.5f),
        new("target_done", Level.Reward, () => (Rise(0.09f, 7, 9, 10) + Bell("F6").At(0.27f) * 0.25f).InRoom(0.25f, 0.8f)),
        new("coin", Level.Plain, () => Run(0.06f, Bell("C6"), Bell("F6")).Damped(0.5f) + Clay("C5") * 0.2f),
        new("bonus", Level.Soft, () => Kalimba("F6").Damped(0.2f) + Bell("F6").Damped(0.1f) * 0.25f),
        new("bonus_much", Level.Reward, () => (Rise(0.05f, 7, 8, 9, 10, 11, 12) + Bell("F6").At(0.3f) * 0.25f).InRoom(0.2f, 0.8f)),
        new("bonus_time", Level.Reward, () => Fanfare().InRoom(0.3f, 1.1f)),
        new("praise", Level.Reward, () => (Rise(0.08f, 5, 7, 9) + Chord(Marimba, "F4", "C5", "A5", "F5").At(0.26f) * 0.8f)
            .InRoom(0.25f, 0.8f)),
        new("praise_big", Level.Reward, () => (Rise(0.06f, 2, 4, 5, 7, 9, 10) + Chord(Marimba, "F3", "C5", "A5", "C6").At(0.38f)
            + Chord(Bell, "F5", "C6").At(0.38f) * 0.25f).InRoom(0.3f, 1)),
        new("banner_in", Level.Soft, () => Sweep(300, 800, 0.3f, 0.6f) * 0.6f + Run(0.1f, Marimba("F4"), Marimba("C5")).Damped(0.7f).At(0.12f) * 0.8f),
        new("banner_out", Level.Hush, () => Sweep(1200, 400, 0.3f, 0.4f) + Marimba("F4").Damped(0.3f) * 0.6f),
    ];

    /// <summary>Each step of a cascade stands one note higher and glitters a little more.</summary>
    static Sound Match(int step)
    {
        var note = Scale[FirstMatch + step];
        return (Marimba(note) + Clay(note.Up(-12)) * 0.4f + Crumbs(4, 0.07f, 600, 3000) * 0.12f
            + Kalimba(note.Up(12)) * (0.1f + 0.02f * step) + Glass(note.Up(12)) * (0.015f * step)).InRoom(0.15f);
    }

    static Sound Blast(float size) =>
        Thump(150 / MathF.Sqrt(size), 45, 0.5f * size) * 0.7f + Burst(90, 1100, 0.002f, 0.45f * size) * 0.8f
        + (Clay("F3") + Clay("C4") * 0.6f) * 0.6f + Burst(1200, 5000, 0.001f, 1.8f * size) * 1.2f + Crumbs((int)(14 * size), 0.5f * size, 500, 6000).At(0.04f) * 0.6f + Burst(60, 350, 0.08f, 1.1f * size) * 0.25f;

    /// <summary>In the time of the music that goes on under it.</summary>
    static Sound Fanfare() =>
        Call(0, 0.1f, "C5") + Call(0.125f, 0.1f, "C5") + Call(0.25f, 0.2f, "F5") + Call(0.5f, 0.2f, "A5") + Call(0.75f, 0.6f, "C6", "A5", "F5")
        + Call(1.5f, 0.2f, "A5", "F5") + Call(1.75f, 0.2f, "C6", "A5") + Call(2, 0.9f, "F6", "C6", "A5", "F5")
        + (Thump(120, 70, 0.25f) + Chord(Marimba, "F3", "C4", "A4")).At(0.75f) * 0.6f + (Thump(120, 70, 0.3f) + Chord(Marimba, "F3", "C4", "A4", "F5")).At(2) * 0.8f
        + Rise(0.07f, 9, 10, 11, 12, 14).At(2.1f) * 0.3f;

    static Sound Call(float at, float seconds, params Pitch[] notes) =>
        notes.Select((note, i) => (Horn(note.Up(-12), seconds) + Flute(note, seconds) * 0.3f + Marimba(note) * 0.4f) * (i == 0 ? 0.6f : 0.35f))
            .Aggregate(Silence, (sum, voice) => sum + voice).At(at);

    static Sound Rise(float gap, params int[] steps) => Arpeggio(gap, [.. steps.Select(step => Scale[step])]);

    /// <summary>A mallet drawn over the bars.</summary>
    static Sound Roll(params int[] steps) => Run(0.045f, steps.Select(step => Marimba(Scale[step]).Damped(0.5f)));

    static Sound Chord(Func<Pitch, Sound> voice, params Pitch[] notes) =>
        notes.Aggregate(Silence, (sum, note) => sum + voice(note)).Normalised();

    /// <summary>A flute note with a fast trill, as of small wings.</summary>
    static Sound Flutter(Pitch note, float seconds) =>
        Flute(note, seconds).Shape(t => 0.6f + 0.4f * MathF.Sin(2 * MathF.PI * 22 * t));
}
