using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A stage of the collection, with its number, its gift, and whether it is done, being filled or still to come.</summary>
public sealed class CollectItem : BaseSliderItem
{
    private static readonly Color done = new(54 / 255f, 166 / 255f, 14 / 255f), open = new(0, 76 / 255f, 196 / 255f);

    /// <summary>Behind a stage that is done.</summary>
    public SceneObject _rewardColumn1 = null!;

    /// <summary>Behind a gift that waits.</summary>
    public SceneObject _rewardColumn2 = null!;

    /// <summary>The looks of the latter: later, now, and the last one.</summary>
    public SceneObject[] _cards = [];
    public Image _circle = null!;
    public Text _text = null!;
    public SceneObject _lock = null!;
    public SceneObject _tick = null!;

    /// <summary>What joins the stages: in the middle, at the last one, at the first.</summary>
    public SceneObject _progress1 = null!;
    public SceneObject _progress2 = null!;
    public SceneObject _progress3 = null!;
    public CollectRewardItem _Prop = null!;
    public SceneObject _Chest = null!;

    /// <summary>The chest's looks: the usual one, and that of the last stage.</summary>
    public SceneObject _common = null!;
    public SceneObject _grand = null!;

    private static CollectActivityServices Collection => ServiceMgr.Get<CollectActivityServices>();

    public override void Init(int id, int mMaxIndex, int mMaxShowCount)
    {
        int last = Collection.GetCollectActivityDate().tabulation.Count - 1;
        if (Collection.GetStage(id) is not { } stage) return;
        _progress3.SetActive(id == 0);
        _progress2.SetActive(id == last && id != 0);
        _progress1.SetActive(id != last && id != 0);
        _text.Content = $"{id + 1}";
        CollectGift.Show(stage.Gift, _Prop, _Chest);
        _common.SetActive(id != last);
        _grand.SetActive(id == last);
        RigisterButtonObjectEvent(_Chest, _ => PreviewUIForm.ShowBox(_Chest, stage.Gift, PreviewUIForm.PreviewDirection.Down, PreviewUIForm.UnitEnum.Collect));

        var state = Collection.GetCollectItemEnum(id);
        bool paid = state == CollectItemEnum.Receive;
        _circle.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>($"Texture/CollectActivity/circle{(paid ? 2 : 1)}");
        _text.EdgeColor = paid ? done : open;
        _rewardColumn1.SetActive(paid);
        _tick.SetActive(paid);
        _rewardColumn2.SetActive(!paid);
        _lock.SetActive(!paid);
        int card = state == CollectItemEnum.Unlock ? 1 : id == last ? 2 : 0;
        for (int i = 0; i < _cards.Length; i++) _cards[i].SetActive(i == card);
        if (!paid) return;
        _Prop.Object.SetActive(false);
        _Chest.SetActive(false);
    }
}
