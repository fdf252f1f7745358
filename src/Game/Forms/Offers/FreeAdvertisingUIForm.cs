using Engine;
using MatchGame;
using UIFramework;

/// <summary>Presents for adverts: each time it opens, one can be taken.</summary>
public sealed class FreeAdvertisingUIForm : WindowForm
{
    private const int ProgressText = 1803;
    private static readonly Color taken = new(0.21960784f, 0.5058824f, 0.10980392f), left = new(0, 0.28235295f, 0.70588237f);

    private int _RewardNum;
    private DateOnly dateTime;
    private bool pays;

    public SceneObject _Close = null!;
    public SceneObject _ADBtn = null!;

    /// <summary>One for each present that was taken today.</summary>
    public SceneObject[] _Bar = [];
    public Text _Lauguage = null!;

    /// <summary>What the day's presents hold.</summary>
    public Text _TotalCoinText = null!;
    public Text[] _scheduleNum = [];

    /// <summary>Comes with the last one.</summary>
    public SceneObject _scheduleBox = null!;

    private static FreeAdvertisingServices Presents => ServiceMgr.Get<FreeAdvertisingServices>();

    private static GiftConfigureData Gifts => ServiceMgr.Get<GiftConfigureData>();

    private static int BoxGift => CommonTable.Reward("FreeAdvertisingStartRewardGift");

    public void Init()
    {
        (_RewardNum, dateTime, pays) = (Presents.GetRewardNum(), Presents.GetStratDateTime(), true);
        Bar(_RewardNum);
        var coins = Enumerable.Range(1, FreeAdvertisingServices.Presents).SelectMany(static number => Gifts.GetShopExcelData(GiftOf(number))!.Content.Values)
            .Where(static item => item.typeID == GameDataEnum.CION);
        _TotalCoinText.Content = $"{coins.Sum(static item => item.num)}";
        Tracker.This.TrackAdShowButton(ProConst.AD_PAGE_FREEREWARDS);
    }

    public void Bar(int count)
    {
        LanguageMgr.GetInstance().ShowText(ProgressText, _Lauguage);
        _Lauguage.Content = string.Format(_Lauguage.Content, count);
        for (int i = 0; i < _Bar.Length; i++)
        {
            _Bar[i].SetActive(i < count);
            _scheduleNum[i].EdgeColor = i < count ? taken : left;
        }
    }

    /// <summary>The video was seen. All that it brings is saved with that; the box is only shown later.</summary>
    public void Reward()
    {
        pays = false;
        // A form that was open at midnight goes on with the old day's presents. The new day keeps its own.
        if (TimeMgr.GetInstance().Today <= dateTime) Presents.AddRewardNum();
        int gift = GiftOf(++_RewardNum);
        bool last = _RewardNum == FreeAdvertisingServices.Presents;
        Gifts.ReceiveGift(gift, nameof(FreeAdvertisingUIForm), sendMessage: false);
        if (last) Gifts.ReceiveGift(BoxGift, nameof(FreeAdvertisingUIForm), sendMessage: false);
        List<RewardAnimationData> things = [.. Gifts.GetShopExcelData(gift)!.Content.Values.Select(static item => new RewardAnimationData(item, null, 1))];
        TestCard.WhenGone(() =>
        {
            Bar(_RewardNum);
            UIMgr.GetInstance().ShowUIForms<RewardAnimationUIForm2>()?.Init(things, () =>
            {
                CloseUIForm();
                if (last) UIMgr.GetInstance().ShowUIForms<RewardBoxUIForm2>()?.Giftbox(BoxGift, "normal", null);
            });
        });
    }

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        RigisterButtonObjectEvent(_ADBtn, _ => Watch());
        RigisterButtonObjectEvent(_scheduleBox, _ => PreviewUIForm.ShowBox(_scheduleBox, BoxGift));
    }

    private static int GiftOf(int number) => CommonTable.Reward($"FreeAdvertisingStartReward{number}");

    private void Watch()
    {
        // One a visit, and there is no sixth.
        if (!pays || _RewardNum >= FreeAdvertisingServices.Presents) return;
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        ServiceMgr.Get<AdvertisingServices>().ShowVideo(ProConst.AD_PAGE_FREEREWARDS, _ => Reward());
        Tracker.This.TrackAdClickButton(ProConst.AD_PAGE_FREEREWARDS);
    }
}
