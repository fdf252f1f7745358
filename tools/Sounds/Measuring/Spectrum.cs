using System.Numerics;

namespace Sounds;

static class Spectrum
{
    /// <summary>Power at 0, Rate / size, 2 · Rate / size, … around one moment. The size is a power of two.</summary>
    public static float[] At(ReadOnlySpan<float> samples, int middle, int size)
    {
        var values = new Complex[size];
        for (int i = 0; i < size; i++)
        {
            int at = middle - size / 2 + i;
            double window = 0.5 - 0.5 * Math.Cos(2 * Math.PI * i / size);
            if (at >= 0 && at < samples.Length) values[i] = samples[at] * window;
        }
        Transform(values);
        return [.. values.Take(size / 2).Select(value => (float)(value.Real * value.Real + value.Imaginary * value.Imaginary))];
    }

    public static float[] Whole(float[] samples)
    {
        const int size = 2048;
        var sum = new float[size / 2];
        for (int middle = 0; middle < samples.Length + size / 2; middle += size / 2)
        {
            var power = At(samples, middle, size);
            for (int i = 0; i < sum.Length; i++) sum[i] += power[i];
        }
        return sum;
    }

    static void Transform(Complex[] values)
    {
        int size = values.Length;
        for (int i = 1, j = 0; i < size; i++)
        {
            int bit = size >> 1;
            for (; (j & bit) != 0; bit >>= 1) j ^= bit;
            j ^= bit;
            if (i < j) (values[i], values[j]) = (values[j], values[i]);
        }
        for (int length = 2; length <= size; length <<= 1)
        {
            var turn = Complex.FromPolarCoordinates(1, -2 * Math.PI / length);
            for (int start = 0; start < size; start += length)
            {
                var factor = Complex.One;
                for (int i = start; i < start + length / 2; i++, factor *= turn)
                {
                    var (even, odd) = (values[i], values[i + length / 2] * factor);
                    (values[i], values[i + length / 2]) = (even + odd, even - odd);
                }
            }
        }
    }
}
