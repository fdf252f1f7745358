using static Sounds.Noise;
using static Sounds.Tone;

namespace Sounds;

/// <summary>
/// The game's music, all in F. Tunes keep to the five notes of the sound effects and leave whole bars empty:
/// in a level the player's matches fill them.
/// </summary>
static class Pieces
{
    public static readonly Score[] All = [Dusk(), Workshop(), LateWorkshop()];

    /// <summary>The map: a slow waltz.</summary>
    static Score Dusk()
    {
        const string ask = "A4 C5 F5 | D5:3 | D5 C5 A4 | C5:3 | Bb4 D5 G5 | E5:2 C5 | A4:2 G4 | G4:2 -";
        const string answer = "A4 C5 F5 | D5:2 C5:0.5 D5:0.5 | F5 D5 C5 | C5:2 A4 | Bb4 D5 G5 | G5:1.5 E5:0.5 C5 | F5:3 | -:3";
        const string night = "F4 A4 D5 | C5:3 | D5 Bb4 F4 | A4:3 | G4 Bb4 D5 | A4:2 F4 | G4 A4 Bb4 | C5:3";
        const string home = "A4 C5 F5 | D5:3 | D5 F5 G5 | A5:3 | G5 D5 Bb4 | C5:2 E5 | F5:3 | -:3";

        Part bass = new(Pluck, -8, -0.1f, "R:3 | R:2 V", "F2");
        Part chords = new(Pluck, -14, 0.35f, "- 1+2 2+3", "A3");
        Part brush = new(Shaker, -12, -0.4f, "- 1 1:0.5 1:0.5");
        return new Score("sound_main", 2, 3, 96,
            new("F Dm Bb F Gm C F C", bass, chords,
                new(Kalimba, -4, -0.15f, ask)),
            new("F Dm Bb Am Gm C7 F F", bass, brush,
                new(Flute, -9, 0.15f, answer),
                new(Marimba, -13, 0.35f, "1 2:0.5 3:0.5 2", "F3"),
                new(Kalimba, -9, -0.4f, "-:3|-:3|-:3|-:3|-:3|-:3|- C5:0.5 D5:0.5 F5|D5:0.5 C5:0.5 A4 -")),
            new("Dm Am Bb F Gm Dm Gm C", bass,
                new(Marimba, -4, -0.15f, night),
                new(Reed, -19, 0.2f, "1+2+3:3", "A3"),
                new(Udu, -8, -0.3f, "F3:3 | F3:2 C4")),
            new("F Dm Bb F Gm C F C7", bass, chords, brush,
                new(Flute, -10, 0.15f, home),
                new(Kalimba, -8, -0.25f, "A4:3|-:3|D5:3|-:3|G4:3|-:3|- A4:0.5 C5:0.5 D5|C5 G4 -")));
    }

    const string WorkshopCall =
        "A4:1.5 C5:0.5 D5 C5 | -:4 | D5:1.5 F5:0.5 D5 C5 | G4:2 -:2 | A4:1.5 C5:0.5 D5 F5 | D5:2 -:2 | Bb4:1.5 A4:0.5 G4 A4 | G4:2 -:2";
    const string WorkshopReply =
        "A4:1.5 C5:0.5 D5 C5 | F5:2 -:2 | D5:1.5 F5:0.5 G5 F5 | E5 C5:2 - | A4:1.5 C5:0.5 D5 F5 | D5:2 -:2 | Bb4:1.5 C5:0.5 D5 E5 | F5:3 -";
    const string WorkshopRest =
        "F4 A4 D5:2 | C5 A4:2 - | E4 A4 C5:2 | A4:3 - | F4 Bb4 D5:2 | C5 A4:2 - | Bb4:1.5 A4:0.5 G4:2 | G4 C5:2 -";
    const string WorkshopClose =
        "A4:1.5 C5:0.5 D5 C5 | -:4 | D5:1.5 F5:0.5 D5 C5 | A4:2 -:2 | Bb4:1.5 D5:0.5 C5 Bb4 | A4:2 F4 - | G4:1.5 A4:0.5 F4:2 | -:4";

    /// <summary>Levels: an easy walk, as when good work goes by itself.</summary>
    static Score Workshop()
    {
        Part bass = new(Pluck, -8, -0.05f, "R:1.5 R:0.5 V:2 | R:2 V:1 -", "F2");
        Part wheel = new(Marimba, -13, 0.35f, "1 3:0.5 2:0.5 -:0.5 3:0.5 2 | 1 2:0.5 3:0.5 - 2", "A3");
        Part pot = new(Udu, -8, -0.25f, "F3:1.5 C4:0.5 - C4 | F3:2 -:0.5 F3:0.5 C4");
        Part shaker = new(Shaker, -12, 0.45f, "- 1 - 1:0.5 1:0.5");
        return new Score("music_level_1", 2, 4, 120,
            new("F F Bb C Dm Bb Gm C", bass, wheel, pot,
                new(Kalimba, -5, -0.2f, WorkshopCall)),
            new("F F Bb C Dm Bb C F", bass, wheel, pot, shaker,
                new(Flute, -11, 0.1f, WorkshopReply),
                new(Kalimba, -10, -0.4f, "-:4|-:2 A4:0.5 C5:0.5 -|-:4|-:4|-:4|-:2 F4:0.5 A4:0.5 -|-:4|-:2 C5:0.5 A4:0.5 F4")),
            new("Dm Dm Am Am Bb F Gm C",
                new(Pluck, -7, -0.05f, "R:3 - | V:2 R:2", "F2"),
                new(Pluck, -5, -0.2f, WorkshopRest),
                new(Reed, -20, 0.2f, "1+2+3:4", "A3"),
                new(Udu, -9, -0.25f, "F3:4 | -:2 C4 -")),
            new("F F Bb F Gm F Gm C7", bass, pot, shaker,
                new(Marimba, -12, 0.35f, "1 3:0.5 2:0.5 -:2 | -:4", "A3"),
                new(Kalimba, -6, -0.2f, WorkshopClose),
                new(Flute, -13, 0.2f, "-:4|F4:1 A4:1 C5:2|-:4|-:4|-:4|-:4|-:4|C5:1 Bb4:1 G4:2")));
    }

    /// <summary>Hard levels: the same tunes late at night, slower, with more room to think.</summary>
    static Score LateWorkshop()
    {
        Part bass = new(Pluck, -9, 0, "R:4 | R:2 V:2", "F2");
        Part warmth = new(Reed, -19, 0, "1+2+3:4", "A3");
        return new Score("music_level_2", 1, 4, 96,
            new("F F Bb C Dm Bb Gm C", bass, warmth,
                new(Marimba, -6, 0, WorkshopCall)),
            new("Dm Dm Am Am Bb F Gm C", bass,
                new(Flute, -11, 0, WorkshopRest),
                new(Pluck, -14, 0, "- 1:0.5 2:0.5 3:2 | - 3:0.5 2:0.5 1:2", "A3")),
            new("F F Bb F Gm F Gm C7", bass, warmth,
                new(Kalimba, -7, 0, WorkshopClose),
                new(Udu, -9, 0, "F3:4 | -:2 C4 -")));
    }

    static Sound Pluck(Pitch note, float seconds) => Struck.Pluck(note).Stopped(seconds);

    static Sound Kalimba(Pitch note, float seconds) => Struck.Kalimba(note).Stopped(seconds + 0.1f);

    static Sound Marimba(Pitch note, float seconds) => Struck.Marimba(note).Stopped(seconds + 0.1f);

    static Sound Flute(Pitch note, float seconds) => Tone.Flute(note, seconds * 0.92f);

    static Sound Reed(Pitch note, float seconds) => Tone.Reed(note, seconds);

    /// <summary>A clay jug, played with the flat hand.</summary>
    static Sound Udu(Pitch note, float seconds) => Glide(note.Up(-7), note.Up(-12), 0.35f) + Struck.Clay(note).Damped(0.1f) * 0.2f;

    static Sound Shaker(Pitch note, float seconds) => Burst(1800, 5000, 0.02f, 0.09f);
}
