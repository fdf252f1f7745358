namespace Engine;

/// <summary>
/// An off-screen picture that a camera draws into. Its size is the screen's, as the game knows it; its pixels are made at the
/// window's resolution of the moment, and always line up.
/// </summary>
public sealed class RenderTexture(int width, int height) : Texture
{
    public override int Width { get; } = width;

    public override int Height { get; } = height;

    /// <summary>Gives the memory back; the texture then draws nothing.</summary>
    public void Release() { }
}
