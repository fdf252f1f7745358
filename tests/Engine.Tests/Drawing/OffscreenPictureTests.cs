using System.Numerics;

namespace Engine.Tests;

public class OffscreenPictureTests
{
    [Theory]
    [InlineData(270, 480)]
    [InlineData(331, 600)]
    public void A_merged_picture_covers_its_pieces_exactly(int width, int height)
    {
        using var picture = new Picture(width, height);
        picture.Camera.Object.Position = new Vector3(0.3f, -0.2f, -100);
        var pieces = new SceneObject("pieces");
        picture.Square("#ff0000", 1.7f, pieces, at: new Vector3(-1, 2.13f, 0));
        picture.Square("#00ff00", 0.9f, pieces, at: new Vector3(1.4f, -3.3f, 0)).Object.LocalAngle = 30;
        using var direct = picture.Paint();

        var mask = new SceneObject("mask camera") { Position = picture.Camera.Object.Position }.Add<Camera>();
        mask.Size = picture.Camera.Size;
        mask.Target = new RenderTexture(Screen.Width, Screen.Height);
        mask.Render();
        pieces.SetActive(false);
        var merged = new SceneObject("merged") { Position = new Vector3(0.3f, -0.2f, 1), LocalScale = new Vector3(7.2f, 12.8f, 0) }.Add<QuadRenderer>();
        merged.Material = new Material("plain") { MainTexture = mask.Target };
        using var flat = picture.Paint();

        Assert.Equal(direct.GetPixelSpan(), flat.GetPixelSpan());

        picture.Resize(540, 960); // stretched until drawn again, and still in place
        Assert.Equal("#ff0000", picture.At(-1 - 0.8f, 2.13f + 0.8f));
        Assert.Equal("#000000", picture.At(-1 - 0.9f, 2.13f + 0.9f));
    }
}
