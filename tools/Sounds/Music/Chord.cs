namespace Sounds;

/// <summary>A chord by its name: "F", "Dm", "C7".</summary>
sealed class Chord
{
    readonly int[] tones;

    public Chord(string name)
    {
        int root = "C D EF G A B".IndexOf(name[0]) + (name.Contains('b') ? -1 : 0);
        int third = name.Contains('m') ? 3 : 4;
        tones = name.EndsWith('7') ? [root, root + third, root + 7, root + 10] : [root, root + third, root + 7];
    }

    public int Root(int floor) => AtOrAbove(floor, tones[0]);

    public int Fifth(int floor) => AtOrAbove(floor, tones[2]);

    /// <summary>The chord's tones counted upwards from the floor, 1 is the lowest.</summary>
    public int Tone(int floor, int number)
    {
        var upwards = tones.Select(tone => AtOrAbove(floor, tone)).Order().ToArray();
        return upwards[(number - 1) % upwards.Length] + 12 * ((number - 1) / upwards.Length);
    }

    static int AtOrAbove(int floor, int tone) => floor + ((tone - floor) % 12 + 12) % 12;
}
