using System.Numerics;

/// <summary>What both sides draw: small sprites that circle, turn and stretch, each out of step with the others.</summary>
static class Crowd
{
    public const int Count = 5000;
    public const int Width = 540;
    public const int Height = 960;
    public const float Scale = Width / (float)Engine.Screen.Width;
    public const int WarmUp = 30;
    public const int Frames = 100;

    public static readonly string[] Pieces = ["red", "green", "blue", "yellow", "purple", "orange"];

    /// <summary>Place in pixels of the window, degrees, and size as parts of a sprite of 24 pixels.</summary>
    public static (Vector2 Place, float Angle, Vector2 Size) Pose(int sprite, int frame)
    {
        float time = frame / 60f + sprite * 0.37f;
        var (sin, cos) = MathF.SinCos(time);
        return (new Vector2(sprite * 97 % Width + 12 * cos, sprite * 61 % Height + 12 * sin), time * 60, new Vector2(1 + 0.3f * sin, 1 - 0.3f * sin));
    }
}
