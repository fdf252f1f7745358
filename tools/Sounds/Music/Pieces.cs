using static Sounds.Instruments;

namespace Sounds;

/// <summary>
/// The game's music, all in F. Tunes keep to the notes of the sound effects and leave whole bars empty: in a level the player's matches
/// fill them. Held chords pause there in each bar, because a tone that never stops covers the board's small sounds more than anything else.
/// </summary>
static class Pieces
{
    public static readonly Score[] All = [Dusk(), Workshop(), LateWorkshop(), Market(), Stream(), Feast(), Embers()];

    /// <summary>The map: a slow waltz.</summary>
    static Score Dusk()
    {
        const string ask = "A4 C5 F5 | D5:3 | D5 C5 A4 | C5:3 | Bb4 D5 G5 | E5:2 C5 | A4:2 G4 | G4:2 -";
        const string answer = "A4 C5 F5 | D5:2 C5:0.5 D5:0.5 | F5 D5 C5 | C5:2 A4 | Bb4 D5 G5 | G5:1.5 E5:0.5 C5 | F5:3 | -:3";
        const string night = "F4 A4 D5 | C5:3 | D5 Bb4 F4 | A4:3 | G4 Bb4 D5 | A4:2 F4 | G4 A4 Bb4 | C5:3";
        const string home = "A4 C5 F5 | D5:3 | D5 F5 G5 | A5:3 | G5 D5 Bb4 | C5:2 E5 | F5:3 | -:3";

        Part bass = new(Bass, -12, -0.1f, "R:3 | R:2 V", "F2");
        Part strum = new(Guitar, -15, 0.35f, "- 1+2 2+3 | - 2+3 1+3", "A3");
        Part brush = new(Brush, -21, -0.4f, "- 1 2:0.5 1:0.5 | - 2 1", "C4");
        Part warmth = new(Reed, -19, 0.2f, "1+2+3:3", "A3");
        Part shaker = new(Shaker, -20, 0.5f, "1:0.5 2:0.5 1 2", "C4");
        return new Score("sound_main", 2, 3, 96,
            new("F Dm7 BbM7 F/A Gm7 C7 Dm7 C", bass, strum, shaker, warmth,
                new(Kalimba, -5, -0.15f, ask),
                new(Celesta, -19, 0.5f, "-:3 | - A5 F5 | -:3 | - G5 F5 | -:3 | -:3 | -:3 | - C6 A5")),
            new("F Dm7 BbM7 Am7 Gm7 C7 F F/A", bass, brush,
                new(Flute, -10, 0.15f, answer),
                new(Guitar, -16, 0.35f, "1 2:0.5 3:0.5 4 | 1 3:0.5 2:0.5 3", "F3"),
                new(Kalimba, -10, -0.4f, "-:3|-:3|-:3|-:3|-:3|-:3|- C5:0.5 D5:0.5 F5|D5:0.5 C5:0.5 A4 -")),
            new("Dm7 Am7 BbM7 F/A Gm7 Dm7 Gm7 C7", bass, shaker, warmth,
                new(Guitar, -8.5f, -0.15f, night),
                new(Celesta, -18, 0.5f, "-:3 | - E5 G5 | -:3 | - F5 C6 | -:3 | -:3 | -:3 | C6:0.5 G5:0.5 E5 -"),
                new(Udu, -11, -0.3f, "F3:3 | F3:2 C4")),
            new("F Dm7 BbM7 F/A Gm7 C7 F C7", bass, strum, brush, shaker, warmth,
                new(Flute, -11, 0.15f, home),
                new(Celesta, -17, -0.5f, home),
                new(Kalimba, -10, -0.25f, "A4:3|-:3|D5:3|-:3|G4:3|-:3|- A4:0.5 C5:0.5 D5|C5 G4 -")));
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
        Part bass = new(Bass, -12, 0, "R:1.5 R:0.5 V:2 | R:2 V:1 -", "F2");
        Part wheel = new(Marimba, -14, 0, "1 3:0.5 2:0.5 -:0.5 3:0.5 2 | 1 2:0.5 3:0.5 - 2", "A3");
        Part pot = new(Udu, -10, 0, "F3:1.5 C4:0.5 - C4 | F3:2 -:0.5 F3:0.5 C4");
        Part shaker = new(Shaker, -20, 0, "1:0.5 2:0.5 3 1:0.5 2:0.5 3:0.5 2:0.5", "C4");
        Part warmth = new(Reed, -20, 0, "1+2+3:2 -:2", "A3");
        return new Score("music_level_1", 1, 4, 120,
            new("F F/A Bb C Dm7 BbM7 Gm7 C7", bass, wheel, pot, shaker, warmth,
                new(Kalimba, -6, 0, WorkshopCall)),
            new("F F/A BbM7 C7 Dm7 BbM7 C7 F", bass, wheel, pot, shaker,
                new(Flute, -12, 0, WorkshopReply),
                new(Celesta, -17, 0, "-:4|-:2 A5:0.5 C6:0.5 -|-:4|-:4|-:4|-:2 F5:0.5 A5:0.5 -|-:4|-:2 C6:0.5 A5:0.5 F5")),
            new("Dm7 Dm7 Am7 Am7 BbM7 F/A Gm7 C7",
                new(Bass, -11, 0, "R:3 - | V:2 R:2", "F2"),
                new(Guitar, -8, 0, WorkshopRest),
                warmth,
                new(Brush, -21, 0, "- 1 - 2:0.5 1:0.5", "C4"),
                new(Udu, -11, 0, "F3:4 | -:2 C4 -")),
            new("F F/A BbM7 F Gm7 F/A Gm7 C7", bass, pot, shaker, warmth,
                new(Guitar, -17, 0, "- 1+2+3:0.5 1+2:0.5 - 2+3", "A3"),
                new(Kalimba, -7, 0, WorkshopClose),
                new(Flute, -14, 0, "-:4|F4:1 A4:1 C5:2|-:4|-:4|-:4|-:4|-:4|C5:1 Bb4:1 G4:2")));
    }

    /// <summary>The same tunes late at night, slower, with more room to think.</summary>
    static Score LateWorkshop()
    {
        Part bass = new(Bass, -13, 0, "R:4 | R:2 V:2", "F2");
        Part warmth = new(Reed, -18, 0, "1+2+3:2 -:2", "A3");
        Part brush = new(Brush, -21, 0, "- 1 - 2 | - 1 -:0.5 1:0.5 2", "C4");
        return new Score("music_level_2", 1, 4, 96,
            new("F F/A BbM7 C Dm7 BbM7 Gm7 C7", bass, warmth, brush,
                new(Marimba, -7, 0, WorkshopCall),
                new(Celesta, -18, 0, "-:4 | A5 G5 F5 C5 | -:4 | -:2 E5 G5 | -:4 | -:2 A5 F5 | -:4 | -:2 C6 G5")),
            new("Dm7 Dm7 Am7 Am7 BbM7 F/A Gm7 C7", bass,
                new(Flute, -12, 0, WorkshopRest),
                new(Guitar, -15, 0, "1:0.5 2:0.5 3:0.5 4:0.5 3:2 | 1:0.5 3:0.5 4:0.5 3:0.5 2:2", "A3")),
            new("F F/A BbM7 F Gm7 F/A Gm7 C7", bass, warmth, brush,
                new(Kalimba, -8, 0, WorkshopClose),
                new(Guitar, -16, 0, "-:2 1:0.5 2:0.5 3 | -:4", "C4"),
                new(Udu, -11, 0, "F3:4 | -:2 C4 -")));
    }

    /// <summary>Levels: a square full of people on a bright morning.</summary>
    static Score Market()
    {
        const string stroll = "C5:0.5 D5:0.5 F5 - D5 | C5 A4:2 - | -:0.5 G4:0.5 A4 C5 D5 | C5:2 -:2 | C5:0.5 D5:0.5 F5 - G5 | A5 F5:2 -";
        const string chat = "D5:1.5 F5:0.5 D5:2 | C5:2 -:2 | Bb4:1.5 D5:0.5 C5 Bb4 | A4:2 -:2 | D5:1.5 F5:0.5 G5:2 | E5 C5:2 - | D5 C5:0.5 Bb4:0.5 A4 G4 | C5:2 -:2";

        Part bass = new(Bass, -12, 0, "R V R V | R V:0.5 R:0.5 V -", "F2");
        Part strum = new(Guitar, -17, 0, "- 1+2+3:0.5 -:0.5 - 1+2+3:0.5 2+3:0.5", "A3");
        Part shaker = new(Shaker, -20, 0, "1 2:0.5 1:0.5 3 2:0.5 1:0.5", "C4");
        Part block = new(Block, -21, 0, "-:2 -:0.5 A5:0.5 - | - D5 -:2");
        Part warmth = new(Reed, -20, 0, "1+2+3:2 -:2", "A3");
        return new Score("music_level_3", 1, 4, 116,
            new("F Dm7 Gm7 C7 F/A Dm7 Gm7 C7", bass, strum, shaker, warmth,
                new(Pipe, -13, 0, stroll + "| G5:0.5 F5:0.5 D5 C5 A4 | G4:2 -:2")),
            new("F Dm7 Gm7 C7 F/A Dm7 C7 F", bass, strum, shaker, block, warmth,
                new(Kalimba, -7, 0, stroll + "| G5:0.5 F5:0.5 D5 C5 G4 | F4:2 -:2"),
                new(Pipe, -18, 0, "-:4 | -:2 F4 G4 | A4:2 -:2 | -:2 G4:0.5 A4:0.5 C5 | -:4 | -:2 C5 A4 | -:4 | -:2 A4:0.5 C5:0.5 F5")),
            new("BbM7 Am7 Gm7 F BbM7 Am7 Gm7 C7", warmth,
                new(Bass, -12, 0, "R:2 V:2", "F2"),
                new(Flute, -12, 0, chat),
                new(Marimba, -13, 0, "1:0.5 2:0.5 3:0.5 2:0.5 4:0.5 3:0.5 2", "F3"),
                new(Brush, -21, 0, "- 1 - 2:0.5 1:0.5", "C4")),
            new("F Dm7 Gm7 C7 F/A Dm7 C7 F", bass, strum, shaker, block, warmth,
                new(Pipe, -14, 0, stroll + "| G5:0.5 F5:0.5 D5 C5 G4 | F4:2 -:2"),
                new(Celesta, -16, 0, "-:4 | -:2 C6 A5 | -:4 | E5:0.5 G5:0.5 C6 -:2 | -:4 | -:2 D6 C6 | -:4 | - C6:0.5 A5:0.5 F5 -")))
        { Swing = 0.14f };
    }

    /// <summary>Levels: water that runs by itself, and somebody who sits beside it. Counted in eighths.</summary>
    static Score Stream()
    {
        const string looks = "A4:3 D5:3 | F5:4 D5:2 | C5:3 A4:3 | G4:4 -:2 | A4:3 D5:3 | F5:3 G5:3 | D5:4 Bb4:2 | C5:4 -:2";
        const string hums = "C5:2 D5 F5:3 | E5:3 C5:3 | D5:2 C5 Bb4:3 | C5:3 -:3 | C5:2 D5 F5:3 | G5:3 F5:3 | D5:2 F5 G5:3 | E5:3 -:3";

        Part water = new(Guitar, -12, 0, "1 2 3 4 3 - | 1 3 4 5 - -", "F3");
        Part bass = new(Bass, -13, 0, "R:6 | R:3 V:3", "F2");
        Part shaker = new(Shaker, -21, 0, "1 2 2 3 2 1", "C4");
        Part warmth = new(Reed, -19, 0, "1+2+3:3 -:3", "A3");
        return new Score("music_level_4", 1, 6, 172,
            new("Dm7 BbM7 F C/E Dm7 BbM7 Gm7 C", water, bass,
                new(Flute, -11, 0, looks)),
            new("F Am7 Bb C F/A BbM7 Gm7 C7", water, bass, shaker, warmth,
                new(Kalimba, -7, 0, hums)),
            new("Dm7 BbM7 F C/E Dm7 BbM7 Gm7 C", bass, shaker, warmth,
                new(Marimba, -12, 0, "1 2 3 4 3 2 | 1 3 4 5 4 3", "F3"),
                new(Guitar, -9, 0, looks),
                new(Celesta, -17, 0, "-:6 | -:3 A5 F5 - | -:6 | G5 C6 -:4 | -:6 | -:6 | -:3 D6 Bb5 - | G5 C6 -:4"),
                new(Udu, -12, 0, "F3:5 C4 | F3:6")),
            new("F/A BbM7 Gm7 C7", water, bass, shaker, warmth,
                new(Celesta, -13, 0, "F5:3 C6:3 | A5:3 F5:3 | D5:3 G5:3 | E5:3 -:3")));
    }

    /// <summary>A level is won: what goes on under the fanfare and the counting, for as long as the player likes.</summary>
    static Score Feast()
    {
        Part bass = new(Bass, -13, 0, "R:1.5 V:0.5 R - | R:1.5 V:0.5 R:2", "F2");
        Part dance = new(Marimba, -9, 0, "1:0.5 3:0.5 4:0.5 3:0.5 2:0.5 3:0.5 4 | 1:0.5 3:0.5 4 3:0.5 2:0.5 3", "C4");
        Part shaker = new(Shaker, -23, 0, "1:0.5 2:0.5 3:0.5 2:0.5 1:0.5 2:0.5 3:0.5 1:0.5", "C4");
        Part warmth = new(Reed, -19, 0, "1+2+3:4", "A3");
        return new Score("music_won", 1, 4, 120,
            new("F F Bb C Dm7 BbM7", bass, dance, shaker, warmth,
                new(Kalimba, -13, 0, "-:4 | -:4 | -:4 | E5:0.5 G5:0.5 C6:2 - | -:4 | D5:0.5 F5:0.5 A5:2 -")),
            new("Gm7 C7 F/A Bb Gm7 C7", bass, dance, shaker, warmth,
                new(Celesta, -14, 0, "-:4 | G5:0.5 A5:0.5 C6:2 - | -:4 | D6:0.5 C6:0.5 A5:2 - | -:4 | C6:0.5 A5:0.5 G5:2 -"),
                new(Guitar, -18, 0, "- 1+2+3 - 2+3", "A3")),
            new("Dm7 Am7 BbM7 F/A Gm7 Dm7 Bb C7", bass, warmth,
                new(Flute, -15, 0, "D5:1.5 F5:0.5 A5:2 | G5 E5:2 - | D5:1.5 C5:0.5 Bb4:2 | C5:3 - | Bb4:1.5 D5:0.5 G5:2 | F5 D5:2 - | D5 F5 G5:2 | E5:3 -"),
                new(Marimba, -11, 0, "1:0.5 2:0.5 3:0.5 2:0.5 4:0.5 3:0.5 2 | 1:0.5 3:0.5 4:0.5 3:0.5 2:2", "C4"),
                new(Brush, -21, 0, "- 1 - 2:0.5 1:0.5", "C4")));
    }

    /// <summary>A level is lost: soft, and not without hope.</summary>
    static Score Embers()
    {
        Part bass = new(Bass, -14, 0, "R:3", "F2");
        Part glow = new(Guitar, -12, 0, "1:0.5 2:0.5 3:0.5 4:0.5 3 | 1:0.5 3:0.5 4:0.5 3:0.5 2", "A3");
        Part warmth = new(Reed, -20, 0, "1+2+3:3", "A3");
        return new Score("music_lost", 1, 3, 80,
            new("Dm7 BbM7 F/A C Dm7 Gm7 BbM7 C", bass, glow, warmth,
                new(Kalimba, -9, 0, "-:3 | - D5 F5 | C5:3 | -:3 | - A4 D5 | Bb4:3 | D5 C5 A4 | G4:3")),
            new("F/A BbM7 C Dm7 Gm7 F/A BbM7 C7", bass, glow,
                new(Flute, -14, 0, "A4:2 C5 | D5:3 | E5:2 C5 | D5:3 | Bb4:2 D5 | C5:2 A4 | F4 G4 A4 | G4:3"),
                new(Celesta, -18, 0, "-:3 | - A5 F5 | -:3 | - F5 A5 | -:3 | - C6 A5 | -:3 | -:3")));
    }
}
