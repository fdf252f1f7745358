namespace Engine.Desktop;

/// <summary>
/// Tells when steps are due. The steps follow the display as long as it shows about one picture a step, and the clock
/// otherwise. All times are seconds on any steady clock.
/// </summary>
public sealed class FramePacer(double now)
{
    public const double Step = 1 / 60.0;

    /// <summary>A display frame that is off by less counts as exactly one step, or pictures would judder.</summary>
    private const double Tolerance = 0.15 * Step;

    /// <summary>After a stall no more steps than this are made up; the rest is dropped.</summary>
    private const int MostSteps = 4;

    private double due = now;
    private bool waited;

    /// <summary>How long to rest before the next step; 0 when it is due. Asked at least once before each <see cref="Take"/>.</summary>
    public double Wait(double now)
    {
        if (waited ? now >= due : now >= due - Tolerance) return 0;
        waited = true;
        return due - now;
    }

    /// <summary>How many steps to run now.</summary>
    public int Take(double now)
    {
        double late = now - due;
        int steps = 1 + Math.Max(0, (int)((late + Tolerance) / Step));
        if (steps > MostSteps)
        {
            steps = MostSteps;
            due = now + Step;
        }
        else if (steps == 1 && !waited && late <= Tolerance) due = now + Step;
        else due += steps * Step;
        waited = false;
        return steps;
    }

    /// <summary>Forgets the time that went by while the game was paused.</summary>
    public void Restart(double now)
    {
        due = now;
        waited = false;
    }
}
