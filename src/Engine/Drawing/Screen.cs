namespace Engine;

/// <summary>The phone screen that the game believes in, whatever the window's size.</summary>
public static class Screen
{
    public const int Width = 1080;
    public const int Height = 1920;

    /// <summary>The part of the screen that no notch or bar of the device covers, in pixels from its lower left corner.</summary>
    public static Rect SafeArea => Scene.Current.Application.SafeArea;
}
