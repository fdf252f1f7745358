/*
 * Holds a colour as four floats, which can be mixed, multiplied or read from hexadecimal text;
 * nothing here clamps them.
 */
using System.Globalization;

namespace Engine;

/// <summary>A colour with parts from 0 to 1, not premultiplied.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>
    /// A rate outside 0 to 1 extrapolates: from 0 to 1 at 1.5 gives 1.5.
    /// </summary>
    public static Color Lerp(Color from, Color to, float rate) =>
        new(from.R + (to.R - from.R) * rate, from.G + (to.G - from.G) * rate, from.B + (to.B - from.B) * rate, from.A + (to.A - from.A) * rate);

    public static Color operator *(Color one, Color other) => new(one.R * other.R, one.G * other.G, one.B * other.B, one.A * other.A);

    /// <summary>Reads "#rrggbb" or "#rrggbbaa".</summary>
    public static Color Parse(string text)
    {
        // Null becomes an empty span, which fails the length check below with a FormatException.
        var digits = text.AsSpan().TrimStart('#');
        if (digits.Length is not (6 or 8) || !uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint value))
            throw new FormatException($"'{text}' is no colour; write #rrggbb or #rrggbbaa.");
        // Full alpha is appended, so both forms share one layout: ff8000 becomes ff8000ff, read
        // below as 1, 0.502, 0, 1.
        if (digits.Length == 6) value = value << 8 | 0xff;
        return new((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
    }
}
