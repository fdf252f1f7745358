using static Sounds.Noise;

namespace Sounds;

/// <summary>
/// Who plays the music. The voices of the sound effects are soft and dark, so that nobody tires of them; here each gets the overtones and
/// the touch of a finger or a stick that make an instrument out of a tone.
/// </summary>
static class Instruments
{
    public static Sound Bass(Pitch note, float seconds) =>
        (Struck.Pluck(note) + Struck.Guitar(note).Below(1800) * 0.5f + Burst(500, 2500, 0.001f, 0.02f) * 0.08f).Stopped(seconds);

    public static Sound Guitar(Pitch note, float seconds) => Struck.Guitar(note).Stopped(seconds + 0.05f) * 1.7f;

    public static Sound Kalimba(Pitch note, float seconds) =>
        (Struck.Kalimba(note) + Struck.Celesta(note.Up(12)) * 0.26f + Struck.Guitar(note) * 0.27f + Burst(2000, 7000, 0.0005f, 0.02f) * 0.2f).Stopped(seconds + 0.15f);

    public static Sound Marimba(Pitch note, float seconds) =>
        (Struck.Marimba(note) + Struck.Wood(note.Up(24)) * 0.1f + Burst(1500, 6000, 0.0005f, 0.015f) * 0.1f).Stopped(seconds + 0.1f);

    public static Sound Celesta(Pitch note, float seconds) => Struck.Celesta(note).Stopped(seconds + 0.4f) * 1.4f;

    /// <summary>The clay flute, with its breath.</summary>
    public static Sound Flute(Pitch note, float seconds)
    {
        float held = seconds * 0.92f;
        return (Tone.Flute(note, held) + Tone.Flute(note.Up(12), held) * 0.25f + Tone.Flute(note.Up(19), held) * 0.12f + Tone.Flute(note.Up(24), held) * 0.07f
            + Burst(2200, 8000, 0.03f, 0.25f + held) * 0.06f) * 0.75f;
    }

    public static Sound Pipe(Pitch note, float seconds) => Tone.Pipe(note, seconds * 0.85f);

    /// <summary>A little squeeze-box that only fills the room.</summary>
    public static Sound Reed(Pitch note, float seconds) => Tone.Reed(note, seconds) + Tone.Reed(note.Up(12), seconds) * 0.2f + Tone.Reed(note.Up(24), seconds) * 0.06f;

    /// <summary>A clay jug, played with the flat hand.</summary>
    public static Sound Udu(Pitch note, float seconds) =>
        Tone.Glide(note.Up(-7), note.Up(-12), 0.35f) + Struck.Clay(note).Damped(0.1f) * 0.3f + Burst(800, 4000, 0.001f, 0.025f) * 0.15f;

    /// <summary>Seeds in a gourd. Another note is another shake of the hand.</summary>
    public static Sound Shaker(Pitch note, float seconds) => Burst(1800 + note.Hertz, 6500, 0.018f, 0.09f) * 1.5f;

    /// <summary>Twigs that are drawn over a skin.</summary>
    public static Sound Brush(Pitch note, float seconds) => Burst(900 + note.Hertz, 5500, 0.006f, 0.16f) * 2.4f;

    public static Sound Block(Pitch note, float seconds) => Struck.Wood(note) * 2 + Burst(1500, 6000, 0.0005f, 0.01f) * 0.4f;
}
