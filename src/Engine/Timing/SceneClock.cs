namespace Engine;

/// <summary>The time of the game: steps times step time, so that a replay is exact.</summary>
public sealed class SceneClock
{
    /// <summary>
    /// A sixtieth of a second, a hair too long: waits subtract it while time is left, and with the exact
    /// value a wait of 0.1 s would take seven steps.
    /// </summary>
    public const float Sixtieth = 0.016667f;

    /// <summary>How fast game time runs; 1 is real speed.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>Seconds of game time in one step.</summary>
    public float StepTime => Sixtieth * Scale;

    public long Steps { get; private set; }

    /// <summary>Seconds of game time since the start.</summary>
    public double Elapsed { get; private set; }

    internal void Advance()
    {
        Steps++;
        Elapsed += StepTime;
    }
}
