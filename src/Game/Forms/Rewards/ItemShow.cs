using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The cell of a reward: what it is, and how much.</summary>
public sealed class ItemShow : Component
{
    public Image _image = null!;
    public Text _text = null!;

    public GiftItemType? _giftItemType { get; private set; }

    public void Show(GiftItemType giftItemType)
    {
        _giftItemType = giftItemType;
        if (giftItemType.Path.Length > 0 && ResourcesMgr.GetInstance().LoadResource<Sprite>(giftItemType.Path) is { } sprite) _image.Sprite = sprite;
        Unit.ShopItemUnit(_text, giftItemType.typeID, giftItemType.num);
    }
}
