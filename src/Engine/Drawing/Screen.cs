namespace Engine;

/// <summary>The phone screen that the game believes in, whatever the window's size.</summary>
public static class Screen
{
    public const int Width = 1080;
    public const int Height = 1920;
}
