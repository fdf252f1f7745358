/*
 * Converts between float colours and bytes, limiting each part to 0 to 1 first.
 */
namespace Engine;

/// <summary>A colour in four bytes, as vertices carry it.</summary>
public readonly record struct ByteColor(byte R, byte G, byte B, byte A)
{
    public static implicit operator ByteColor(Color color) => new(Part(color.R), Part(color.G), Part(color.B), Part(color.A));

    public static implicit operator Color(ByteColor color) => new(color.R / 255f, color.G / 255f, color.B / 255f, color.A / 255f);

    /// <summary>
    /// Adding 0.5 rounds instead of cutting off: 0.5 becomes 128.
    /// </summary>
    private static byte Part(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
