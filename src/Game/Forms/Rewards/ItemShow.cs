using System.Numerics;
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
        _text.Object.SetActive(giftItemType.typeID != GameDataEnum.REMOVEADS); // once and for all
    }

    /// <summary>Takes a cell from the pool. One that was still moving when it was put away stands still.</summary>
    public static ItemShow? Take(SceneObject parent, Vector3 place, GiftItemType item)
    {
        if (ObjectPoolMgr.GetInstance().TakeTemplate(ProConst.ITEM_SHOW, parent, place)?.Get<ItemShow>() is not { } cell) return null;
        cell.Object.KillTweens();
        cell.Object.Get<CanvasGroup>()!.Alpha = 1;
        cell.Show(item);
        return cell;
    }

    public void PutAway()
    {
        Object.KillTweens();
        ObjectPoolMgr.GetInstance().SaveTemplate(ProConst.ITEM_SHOW, Object);
    }
}
