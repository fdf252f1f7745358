using System.Numerics;
using Engine;

namespace MatchGame;

/// <summary>Pieces on a lawn that bob and turn, and spin when they are clicked.</summary>
internal static class ShortScene
{
    private const float Cell = 0.76f;
    private static readonly string[] pieces = ["red", "green", "blue", "yellow", "purple", "orange"];

    public static void Open(Scene scene)
    {
        new SceneObject("camera").Add(new Camera { Size = 6.4f });
        Show(scene, "eliminate/map/background/normal", Vector3.Zero, -2);
        for (int row = 0; row < 7; row++)
            for (int column = 0; column < 7; column++)
            {
                var place = new Vector3(column - 3, row - 3, 0) * Cell;
                Show(scene, (row + column) % 2 == 0 ? "art/board/cell" : "art/board/cell_alt", place, -1);
                var piece = Show(scene, $"art/pieces/{scene.Random.Pick(pieces)}", place, 0);
                piece.Add<BobbingPiece>().Phase = row + column;
                piece.Add<AudioSource>().Clip = "Audios/click";
            }
    }

    private static SceneObject Show(Scene scene, string picture, Vector3 place, int order)
    {
        var item = new SceneObject(picture, scene.Root) { LocalPosition = place };
        item.Add(new SpriteRenderer { Sprite = scene.Assets.Load<Sprite>(picture), SortingOrder = order });
        return item;
    }
}
