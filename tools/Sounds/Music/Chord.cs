namespace Sounds;

/// <summary>A chord by its name: "F", "Dm", "C7", "Gm7", "BbM7", "Csus". After a slash stands what the bass plays: "F/A".</summary>
sealed class Chord
{
    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["M7"] = [0, 4, 7, 11], ["sus"] = [0, 5, 7],
    };

    readonly int[] tones;
    readonly int bass;

    public Chord(string name)
    {
        string[] halves = name.Split('/');
        int letters = halves[0].Length > 1 && halves[0][1] == 'b' ? 2 : 1, root = Tone(halves[0][..letters]);
        tones = [.. kinds[halves[0][letters..]].Select(tone => root + tone)];
        bass = halves.Length == 1 ? root : Tone(halves[1]);
    }

    public int Root(int floor) => AtOrAbove(floor, bass);

    public int Fifth(int floor) => AtOrAbove(floor, tones[2]);

    /// <summary>
    /// The chord's tones counted upwards from the floor, 1 is the lowest. Where there are four, the root is left to the bass: beside the
    /// seventh it would grate.
    /// </summary>
    public int Tone(int floor, int number)
    {
        var upwards = tones[^3..].Select(tone => AtOrAbove(floor, tone)).Order().ToArray();
        return upwards[(number - 1) % upwards.Length] + 12 * ((number - 1) / upwards.Length);
    }

    static int Tone(string name) => "C D EF G A B".IndexOf(name[0]) - (name.EndsWith('b') ? 1 : 0);

    static int AtOrAbove(int floor, int tone) => floor + ((tone - floor) % 12 + 12) % 12;
}
