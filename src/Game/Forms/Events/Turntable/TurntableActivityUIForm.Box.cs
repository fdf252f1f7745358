using Engine;
using MatchGame;
using UIFramework;

/// <summary>What the turns bring: the prizes on the wheel, and the box for every fifth.</summary>
public sealed partial class TurntableActivityUIForm
{
    private const int OneDay = 1405;

    private int marks = -1;

    /// <summary>By sector, the first one first.</summary>
    public ItemData[] _RewardLiset = [];

    /// <summary>The lit marks on the way to the box.</summary>
    public SceneObject[] _Schedule = [];
    public Text[] _scheduleNum = [];

    /// <summary>The edges of the marks' numbers.</summary>
    public Color _Reached, _Waiting;

    public SceneObject _Gift = null!;
    public SceneObject _ScheduleBG = null!;

    /// <summary>The marks stand further left for as long as the box stands beside them.</summary>
    public float _BesideBox = -28.28101f;

    public void ShowReward()
    {
        for (int i = 0; i < _RewardLiset.Length; i++)
        {
            foreach (var item in ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(TurntableActivityServices.GiftOf(i + 1))!.Content.Values)
            {
                _RewardLiset[i].image.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(item.Reward);
                Unit.ShopItemUnit(_RewardLiset[i].text, item.typeID, item.num);
            }
        }
    }

    /// <summary>There is one box a day. Once it is open, all marks stay lit.</summary>
    public void Schedule()
    {
        bool opened = Wheel.GetBoxReward() > 0;
        int reached = opened ? _Schedule.Length : Wheel.GetBoxNum();
        for (int i = 0; i < _Schedule.Length; i++)
        {
            _Schedule[i].SetActive(i < reached);
            _scheduleNum[i].EdgeColor = i < reached ? _Reached : _Waiting;
        }
        bool waits = reached < _Schedule.Length;
        _Gift.SetActive(waits);
        _ScheduleBG.LocalPosition = _ScheduleBG.LocalPosition with { X = waits ? _BesideBox : 0 };
        if (marks >= 0 && reached == marks + 1) LightUp(_Schedule[marks]);
        marks = reached;
    }

    private static void LightUp(SceneObject mark)
    {
        mark.LocalScale = new(0, 0, 1);
        mark.ScaleTo(1, 0.35f).Ease(Ease.OutBack);
        Say("icon_collect");
    }

    private void ShowBox()
    {
        if (!IsTurning) PreviewUIForm.ShowBox(_Gift, Wheel.GetNextBox(), text: OneDay, arguments: _Schedule.Length);
    }
}
