namespace Sounds;

/// <summary>A pitch, written as a note ("F#4") or as a frequency.</summary>
readonly record struct Pitch(float Hertz)
{
    public static implicit operator Pitch(float hertz) => new(hertz);

    public static implicit operator Pitch(string note)
    {
        int half = "C D EF G A B".IndexOf(note[0]);
        if (half < 0 || !int.TryParse(note.AsSpan(note.Length - 1), out int octave))
            throw new FormatException($"'{note}' is no note.");
        if (note.Contains('#')) half++;
        if (note.Contains('b')) half--;
        return FromKey(12 * (octave + 1) + half);
    }

    /// <summary>Keys are counted in half tones, 69 is the A at 440 Hz.</summary>
    public static Pitch FromKey(int key) => 440 * MathF.Pow(2, (key - 69) / 12f);

    public Pitch Up(float halfTones) => Hertz * MathF.Pow(2, halfTones / 12);
}
