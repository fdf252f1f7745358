using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// What a camera drew into an off-screen picture, kept so that it can be drawn again when the window has another size. Only what
/// is drawn is kept: the objects may long be hidden or gone.
/// </summary>
/// <param name="view">From the world to pixels of the game's screen.</param>
internal sealed class Recording(Matrix3x2 view)
{
    private readonly List<Run> runs = [];
    private readonly List<(RenderTexture Picture, int Drawing)> pictures = [];

    public Matrix3x2 View { get; } = view;

    public List<(Vector2 Offset, float Blur, Color Color)> Shadows { get; } = [];

    /// <summary>Set when something can't be drawn again.</summary>
    public bool Broken { get; set; }

    /// <summary>Whether it would show the same: the off-screen pictures in it must not have been drawn anew since.</summary>
    public bool Holds => !Broken && pictures.TrueForAll(static used => used.Picture.Drawing == used.Drawing);

    public void Add(Run run)
    {
        Note(run.Texture);
        if (run.Material is { } material)
        {
            foreach (var texture in material.Textures.Values) Note(texture);
            run = run with { Material = material.Copy() };
        }
        runs.Add(run);
    }

    public void Play(QuadBatch batch)
    {
        foreach (var run in runs) batch.Play(run);
    }

    private void Note(Texture? texture)
    {
        if (texture is RenderTexture picture) pictures.Add((picture, picture.Drawing));
    }

    /// <summary>Quads of one texture and material, or, without corners, a whole off-screen picture on the square about its object.</summary>
    public sealed record Run(Texture Texture, Material? Material, Matrix3x2 World, SKPoint[] Positions, SKPoint[] Textures, SKColor[] Colors,
        Vector2 Shift, Rect Area);
}
