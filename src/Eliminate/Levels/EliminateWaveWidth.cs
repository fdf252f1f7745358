/*
 * Turns one row of wind directions into a string of digits and back, one character per cell. With
 * no separator between them, each direction's number has to stay a single digit.
 */
namespace EliminateModule;

/// <summary>The wind's directions in one row.</summary>
public sealed class EliminateWaveWidth
{
    public EliminateDirection[] W = [];

    public static EliminateWaveWidth ToWaveWidthData(string waveWidthString)
    {
        var fields = new LevelFields(nameof(EliminateWaveWidth), waveWidthString, 0, required: 1);
        return new() { W = Array.ConvertAll(waveWidthString.ToCharArray(), digit => fields.ParseDirection(digit - '0', nameof(W))) };
    }

    public static string ToWaveWidthString(EliminateWaveWidth waveWidth) =>
        string.Concat(waveWidth.W.Select(direction => (int)direction));
}
