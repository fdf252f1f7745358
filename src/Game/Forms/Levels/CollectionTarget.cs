using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A cell that shows one of a level's targets.</summary>
public sealed class CollectionTarget : BaseItem
{
    public Image _Image = null!;
    public Text _Text = null!;

    /// <summary>Takes over the picture of a target's icon, and what lies on it: the other half of a pair.</summary>
    public void SetImage(SceneObject icon)
    {
        foreach (var old in _Image.Object.Children.ToArray())
        {
            old.SetActive(false);
            old.Destroy();
        }
        _Image.Sprite = icon.Get<Image>()!.Sprite;
        float scale = _Image.Object.Area!.Width / icon.Area!.Width;
        foreach (var part in icon.Children)
        {
            var copy = part.Copy(_Image.Object);
            copy.LocalPosition *= scale;
            copy.LocalScale *= scale;
        }
    }

    public void SetText(string text) => _Text.Content = text;
}
