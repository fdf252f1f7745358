using System.Numerics;
using System.Xml.Linq;

namespace Engine;

/// <summary>
/// Values at times, up to four numbers each. Between two keys the line runs smoothly and never beyond them,
/// or as the ease of the later key says; it is constant before the first and after the last.
/// </summary>
internal sealed class KeyLine
{
    private readonly float[] times;
    private readonly Vector4[] values;
    private readonly Vector4[] slopes;
    private readonly Func<float, float>?[] eases;

    public KeyLine(float[] times, Vector4[] values, Func<float, float>?[] eases)
    {
        (this.times, this.values, this.eases) = (times, values, eases);
        slopes = new Vector4[times.Length];
        for (int i = 1; i < times.Length - 1; i++)
        {
            var before = (values[i] - values[i - 1]) / (times[i] - times[i - 1]);
            var after = (values[i + 1] - values[i]) / (times[i + 1] - times[i]);
            for (int part = 0; part < 4; part++)
                if (before[part] * after[part] > 0) slopes[i][part] = 2 * before[part] * after[part] / (before[part] + after[part]);
        }
    }

    public float Length => times[^1];

    /// <summary>Reads "time:value" or "time:value:ease", separated by gaps. The ease is that of the way to this key.</summary>
    public static KeyLine Read(XAttribute keys, Func<string, Vector4> value, Func<float, float>? ease)
    {
        var words = TemplateText.Words(keys.Value);
        if (words.Length == 0) throw AssetXml.Wrong(keys, "There are no keys.");
        var times = new float[words.Length];
        var values = new Vector4[words.Length];
        var eases = new Func<float, float>?[words.Length];
        for (int i = 0; i < words.Length; i++)
        {
            var parts = words[i].Split(':');
            if (parts.Length is not (2 or 3)) throw AssetXml.Wrong(keys, $"'{words[i]}' is not of the form time:value or time:value:ease.");
            times[i] = AssetXml.Number(parts[0], keys);
            values[i] = value(parts[1]);
            eases[i] = parts.Length == 3 ? FindEase(parts[2], keys) : ease;
            if (times[i] < 0 || i > 0 && times[i] <= times[i - 1]) throw AssetXml.Wrong(keys, $"'{words[i]}' does not come after the key before it.");
        }
        return new KeyLine(times, values, eases);
    }

    public static Func<float, float> FindEase(string name, XObject at) =>
        Ease.Find(name) ?? throw AssetXml.Wrong(at, $"There is no ease '{name}'; there are {string.Join(", ", Ease.Names)}.");

    public Vector4 Evaluate(float time)
    {
        if (time <= times[0]) return values[0];
        if (time >= times[^1]) return values[^1];
        int next = 1;
        while (times[next] <= time) next++;
        float span = times[next] - times[next - 1], t = (time - times[next - 1]) / span;
        var (a, b) = (values[next - 1], values[next]);
        if (eases[next] is { } ease) return a + (b - a) * ease(t);
        float t2 = t * t, t3 = t2 * t;
        return a + (b - a) * (3 * t2 - 2 * t3) + slopes[next - 1] * ((t3 - 2 * t2 + t) * span) + slopes[next] * ((t3 - t2) * span);
    }
}
