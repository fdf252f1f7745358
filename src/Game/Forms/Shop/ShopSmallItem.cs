using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The card of coins or lives alone.</summary>
public sealed class ShopSmallItem : BaseItem
{
    /// <summary>Coins, lives, unlimited lives.</summary>
    private static readonly int[] shown = [1, 2, 4];

    public Text _Text = null!;
    public SceneObject _Btn = null!;
    public Text _Price = null!;
    public Image _BG = null!;
    public Image picture = null!;

    public void Init(int id)
    {
        var _Sheet = ExcelMgr.GetInstance().Get<Tables.Shop.Sheet1>(id)!;
        picture.Sprite = ExcelMgr.GetInstance().Get<Tables.SpriteData.Sheet1>(_Sheet.icon) is { } row ? ResourcesMgr.GetInstance().LoadResource<Sprite>(row.Path) : null;
        var offer = ShopOffer.Find(_Sheet);
        _Price.Content = offer?.Price ?? "";
        _Text.Content = offer?.Gift.Content.LastOrDefault(static item => shown.Contains(item.Key)).Value?.num.ToString() ?? "";
        RigisterButtonObjectEvent(_Btn, _ => offer?.Buy());
    }
}
