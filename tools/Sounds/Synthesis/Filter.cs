namespace Sounds;

/// <summary>A second-order filter. It keeps state: one for each signal.</summary>
sealed class Filter
{
    readonly double b0, b1, b2, a1, a2;
    double x1, x2, y1, y2;

    Filter(double b0, double b1, double b2, double a0, double a1, double a2) =>
        (this.b0, this.b1, this.b2, this.a1, this.a2) = (b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0);

    public static Filter LowPass(double hertz, double q = 0.7071)
    {
        var (cos, alpha) = Angle(hertz, q);
        return new Filter((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter HighPass(double hertz, double q = 0.7071)
    {
        var (cos, alpha) = Angle(hertz, q);
        return new Filter((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    /// <summary>Lifts or lowers what lies around a frequency.</summary>
    public static Filter Bell(double hertz, double decibels, double q = 0.7071)
    {
        var (cos, alpha) = Angle(hertz, q);
        double a = Math.Pow(10, decibels / 40);
        return new Filter(1 + alpha * a, -2 * cos, 1 - alpha * a, 1 + alpha / a, -2 * cos, 1 - alpha / a);
    }

    /// <summary>Lifts everything above the corner.</summary>
    public static Filter HighShelf(double hertz, double decibels, double q = 0.7071)
    {
        var (cos, alpha) = Angle(hertz, q);
        double a = Math.Pow(10, decibels / 40), root = 2 * Math.Sqrt(a) * alpha;
        return new Filter(
            a * (a + 1 + (a - 1) * cos + root), -2 * a * (a - 1 + (a + 1) * cos), a * (a + 1 + (a - 1) * cos - root),
            a + 1 - (a - 1) * cos + root, 2 * (a - 1 - (a + 1) * cos), a + 1 - (a - 1) * cos - root);
    }

    static (double Cos, double Alpha) Angle(double hertz, double q)
    {
        double angle = 2 * Math.PI * hertz / Sound.Rate;
        return (Math.Cos(angle), Math.Sin(angle) / (2 * q));
    }

    public float Next(float input)
    {
        double output = b0 * input + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
        (x2, x1, y2, y1) = (x1, input, y1, output);
        return (float)output;
    }
}
