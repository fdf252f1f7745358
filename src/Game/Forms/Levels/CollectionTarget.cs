using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A cell that shows one of a level's targets.</summary>
public sealed class CollectionTarget : BaseItem
{
    private const float LargerAlone = 1.15f;

    private float aboveNumber;

    public Image _Image = null!;
    public Text _Text = null!;

    public void SetImage(SceneObject icon) => Show(icon, _Image);

    /// <summary>Takes over the picture of a target's icon, and what lies on it: the other half of a pair, or who sits in it.</summary>
    public static void Show(SceneObject icon, Image picture)
    {
        foreach (var old in picture.Object.Children.ToArray())
        {
            old.SetActive(false);
            old.Destroy();
        }
        picture.Sprite = icon.Get<Image>()!.Sprite;
        float scale = picture.Object.Area!.Width / icon.Area!.Width;
        foreach (var part in icon.Children)
        {
            var copy = part.Copy(picture.Object);
            copy.LocalPosition *= scale;
            copy.LocalScale *= scale;
        }
    }

    public void SetText(string text) => _Text.Content = text;

    /// <summary>Without a number the picture stands in the middle, and is larger.</summary>
    public void ShowNumber(bool shown)
    {
        _Text.Object.SetActive(shown);
        _Image.Object.LocalPosition = _Image.Object.LocalPosition with { Y = shown ? aboveNumber : 0 };
        _Image.Object.LocalScale = new Vector3(new Vector2(shown ? 1 : LargerAlone), 1);
    }

    protected override void OnCreate() => aboveNumber = _Image.Object.LocalPosition.Y;
}
