using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

public class SpriteRendererTests
{
    /// <summary>Four by four fields; each has its column in red and its row from the top in green.</summary>
    private static Sprite Fields(float border = 0)
    {
        var bitmap = new SKBitmap(32, 32);
        for (int y = 0; y < 32; y++)
            for (int x = 0; x < 32; x++) bitmap.SetPixel(x, y, new SKColor((byte)(x / 8 * 60 + 20), (byte)(y / 8 * 60 + 20), 0));
        return new Sprite
        {
            Name = "fields", Texture = new ImageTexture(SKImage.FromBitmap(bitmap)), Area = new Rect(0, 0, 32, 32), Size = new Vector2(4),
            Pivot = new Vector2(0), Border = new Vector4(border),
        };
    }

    // The fields' columns from left to right and their rows from the bottom up, read at each unit of the screen.
    [Theory]
    [InlineData(SpriteDrawMode.Simple, 4, false, false, "0123", "3210")]
    [InlineData(SpriteDrawMode.Simple, 4, true, false, "3210", "3210")]
    [InlineData(SpriteDrawMode.Simple, 4, false, true, "0123", "0123")]
    [InlineData(SpriteDrawMode.Sliced, 6, false, false, "011223", "322110")]
    [InlineData(SpriteDrawMode.Sliced, 2, false, false, "03", "30")]
    [InlineData(SpriteDrawMode.Tiled, 7, false, false, "0121213", "3212120")]
    public void Fills_its_size(SpriteDrawMode mode, int size, bool flipX, bool flipY, string across, string up)
    {
        using var picture = new Picture(720, 1280);
        picture.Camera.Size = 12.8f;
        var renderer = new SceneObject("fields").Add<SpriteRenderer>();
        renderer.Sprite = Fields(mode == SpriteDrawMode.Simple ? 0 : 0.25f);
        renderer.DrawMode = mode;
        renderer.Size = new Vector2(size);
        (renderer.FlipX, renderer.FlipY) = (flipX, flipY);
        using var bitmap = picture.Paint();

        // Mirrored about its pivot, the lower left corner, it lies on the other side of it.
        var corner = new Vector2(flipX ? -size : 0, flipY ? -size : 0);
        SKColor Pixel(float x, float y)
        {
            var place = picture.Camera.WorldToScreen(new Vector3(corner + new Vector2(x, y), 0)) * (bitmap.Height / (float)Screen.Height);
            return bitmap.GetPixel((int)place.X, bitmap.Height - (int)place.Y);
        }
        Assert.Equal(across, string.Concat(Enumerable.Range(0, size).Select(i => Math.Round((Pixel(i + 0.5f, size / 2f).Red - 20) / 60f))));
        Assert.Equal(up, string.Concat(Enumerable.Range(0, size).Select(i => Math.Round((Pixel(size / 2f, i + 0.5f).Green - 20) / 60f))));
    }
}
