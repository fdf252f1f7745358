namespace Engine;

/// <summary>
/// A sound that comes again and again tires when it is always the same. Each time that it comes soon after the last, it takes
/// the next of these pitches; after a pause it begins with the first again.
/// </summary>
/// <param name="semitones">Above the sound as it was made.</param>
public sealed class PitchRun(params int[] semitones)
{
    private const double Pause = 0.4;

    private double last = double.NegativeInfinity;
    private int step;

    /// <param name="now">In seconds, by any clock.</param>
    public float Next(double now)
    {
        step = now - last < Pause && semitones.Length > 0 ? (step + 1) % semitones.Length : 0;
        last = now;
        return semitones.Length > 0 ? MathF.Pow(2, semitones[step] / 12f) : 1;
    }
}
