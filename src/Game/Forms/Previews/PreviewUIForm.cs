using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>A bubble that shows what a chest, a box or a row brings.</summary>
public sealed class PreviewUIForm : PreviewBubble
{
    private const int LongestRow = 4;

    // Where the middles of the cells stand above the lower edge.
    private const float LowerRow = 55, UpperRow = 150;

    private readonly List<SceneObject> ObjectPoolList = [];
    private string _TakeTemplateStr = "";
    private UnitEnum _unitEnum;

    /// <summary>As large as the cells need; they hang on it.</summary>
    public RectArea _dialoguebg = null!;

    /// <summary>Of a cell's place.</summary>
    public float _Width = 120;
    public float _Height = 100;

    /// <summary>Where the bubble hangs, seen from what was tapped.</summary>
    public enum PreviewDirection { Up, Down }

    /// <summary>For whom it is: they have different cells.</summary>
    public enum UnitEnum { None, Shop, Collect, Racing, PassCheck }

    /// <summary>Shows what a box holds that was tapped.</summary>
    /// <param name="cells">How they look.</param>
    public static void ShowBox(SceneObject box, int gift, PreviewDirection direction = PreviewDirection.Up, UnitEnum cells = UnitEnum.Shop, Vector2 shift = default, int text = 0, params object[] arguments)
    {
        if (UIMgr.GetInstance().ShowUIForms<PreviewUIForm>() is not { } bubble) return;
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        var (template, scale) = cells switch
        {
            UnitEnum.PassCheck => (ProConst.PassCheckPreviewItem, 0.85f),
            UnitEnum.Collect => (ProConst.CollectRewardItem, 0.7f),
            _ => (ProConst.PreviewRewardItem, 0.7f),
        };
        bubble.Init(direction, gift, CoordinateTransformation.CalPositionAt(box.Area!, bubble.Object.Area!) + shift, template, scale, cells, text, arguments);
    }

    /// <param name="anchor">The tapped control's place in this form (<c>CoordinateTransformation.CalPositionAt</c>).</param>
    /// <param name="template">The pool's name of an item's cell.</param>
    /// <param name="text">A line below the items; 0 for none.</param>
    public void Init(PreviewDirection direction, int gift, Vector2 anchor, string template, float scale, UnitEnum unit, int text = 0, params object[] arguments)
    {
        PutBack();
        (_TakeTemplateStr, _unitEnum) = (template, unit);
        _Text.Object.SetActive(text != 0);
        _Text.Get<Language>()!.LauguageID = text;
        _Text.Content = text == 0 ? "" : string.Format(_Text.Content, arguments);

        var items = ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(gift)!.Content.Values.ToArray();
        bool twoRows = items.Length > LongestRow;
        int upper = twoRows ? (items.Length + 1) / 2 : 0;
        _dialoguebg.SizeDelta = new Vector2(_Width * (twoRows ? upper : items.Length), _Height * (twoRows ? 2 : 1));
        ShowRow(items.AsSpan(0, upper), UpperRow, scale);
        ShowRow(items.AsSpan(upper), LowerRow, scale);
        PlaceOnScreen(direction, anchor);
    }

    /// <summary>Only a text.</summary>
    public void Init(PreviewDirection direction, Vector2 anchor, int text)
    {
        PutBack();
        _unitEnum = UnitEnum.None;
        _Text.Object.SetActive(true);
        _Text.Get<Language>()!.LauguageID = text;
        _dialoguebg.SizeDelta = Vector2.Zero;
        PlaceOnScreen(direction, anchor);
    }

    /// <summary>There is no room on that side of the anchor, so it takes the other.</summary>
    public void UpperAndLowerSuperWidth(PreviewDirection direction, Vector2 anchor) => Place(above: direction != PreviewDirection.Up, anchor);

    public override void Hiding()
    {
        base.Hiding();
        PutBack();
    }

    protected override void OnCreate() => RigisterButtonDownObjectEvent(_Btn, _ =>
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        Leave();
    });

    private void ShowRow(ReadOnlySpan<GiftItemType> items, float y, float scale)
    {
        for (int i = 0; i < items.Length; i++)
        {
            var place = new Vector3((i - (items.Length - 1) / 2f) * _Width, y, 0);
            if (ObjectPoolMgr.GetInstance().TakeTemplate(_TakeTemplateStr, _dialoguebg.Object, place) is not { } cell) continue;
            ObjectPoolList.Add(cell);
            // It would go its own way with the scale.
            if (cell.Get<Animator>() is { } animator) animator.Enabled = false;
            cell.LocalScale = new Vector3(scale, scale, 1);
            Show(cell, items[i]);
            if (_unitEnum == UnitEnum.Racing) cell.Get<CollectRewardItem>()!.plus.SetActive(i > 0);
        }
    }

    private void Show(SceneObject cell, GiftItemType item)
    {
        if (cell.Get<CollectRewardItem>() is not { } collect)
        {
            var shown = cell.Get<ItemData>()!;
            shown.image.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(item.Reward);
            Unit.ShopItemUnit(shown.text, item.typeID, item.num);
            return;
        }
        collect.Init(item.Reward, item.num, item.typeID);
        if (cell.Get<PassCheckPreviewItem>() is { } pass) Unit.PassCheckItemUnit(pass.text, pass.text2, collect.limitless, collect.limitlessText, item.typeID, item.num, collect.banner);
    }

    private void PlaceOnScreen(PreviewDirection direction, Vector2 anchor)
    {
        Place(above: direction == PreviewDirection.Up, anchor);
        if (CoordinateTransformation.DeviationOutViewVertical(_dialoguebg2, Object.Area!, default) != 0) UpperAndLowerSuperWidth(direction, anchor);
    }

    private void PutBack()
    {
        foreach (var cell in ObjectPoolList.Where(static cell => cell.Exists()))
        {
            if (_unitEnum == UnitEnum.Racing) cell.Get<CollectRewardItem>()!.plus.SetActive(false);
            if (cell.Get<Animator>() is { } animator) animator.Enabled = true;
            ObjectPoolMgr.GetInstance().SaveTemplate(_TakeTemplateStr, cell);
        }
        ObjectPoolList.Clear();
    }
}
