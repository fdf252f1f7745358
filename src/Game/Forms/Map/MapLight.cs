using Engine;

namespace MatchGame;

/// <summary>The landscapes come again and again, and each time in another light: the way leads through evening, night and morning.</summary>
internal static class MapLight
{
    private static readonly Color[] lights = [Color.White, Color.Parse("#96a4f4"), Color.Parse("#ffc8c4")];

    /// <summary>Of the last landscape of a round, this part is under way to the next light.</summary>
    private const float Change = 0.75f;

    /// <param name="landscapes">How many there are before they come again.</param>
    /// <param name="height">Above the first level, in landscapes.</param>
    public static Color At(int landscapes, float height)
    {
        int round = Math.Max(0, (int)(height / landscapes));
        float left = (round + 1) * landscapes - height;
        return Color.Lerp(lights[(round + 1) % lights.Length], lights[round % lights.Length], Math.Clamp(left / Change, 0, 1));
    }
}
