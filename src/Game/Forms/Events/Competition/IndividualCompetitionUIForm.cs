using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>The standings of the race for trophies: as long as it runs with the time left, afterwards with the player's place and its prize.</summary>
public sealed partial class IndividualCompetitionUIForm : BaseUIForm
{
    /// <summary>The button at the lower edge takes the place of one row, and a little more.</summary>
    private const float ButtonHeight = 130;

    private int _tagCount = -1, own = -1;
    private float ownPlace, belowList;

    /// <summary>What is seen while the race runs, and when it is over.</summary>
    public SceneObject _BG1 = null!;
    public SceneObject _BG2 = null!;
    public SceneObject _Close = null!;

    /// <summary>Leads to what the race is about.</summary>
    public SceneObject _detailed = null!;
    public SceneObject _PlayBG = null!;
    public SceneObject _Play = null!;

    /// <summary>Where a prize is claimed, somebody without one leaves.</summary>
    public SceneObject _LeaveBG = null!;
    public SceneObject _Leave = null!;

    /// <summary>Shares the player's joy, or the disappointment.</summary>
    public Skeleton _Bear = null!;
    public Text _Time = null!;
    public SceneObject _Finished = null!;

    /// <summary>The player's place, and the words above it.</summary>
    public Text _CrownText = null!;
    public SceneObject _YourPlace = null!;
    public SceneObject _GiftBox = null!;
    public Image _GiftBoxImage = null!;
    public RectArea _SlideList = null!;
    public ScrollView _ScrollView = null!;

    /// <summary>The player's own row, as long as it lies further down in the list.</summary>
    public IndividualCompetitionItem _IndividualCompetitionItem = null!;

    private static IndividualCompetitionServices Race => ServiceMgr.Get<IndividualCompetitionServices>();

    private static IndividualCompetitionEnum State => Race.GetIndividualCompetitionData().individualCompetitionEnum;

    private bool MustClaim => _PlayBG.ActiveSelf && _Play.ActiveSelf;

    private static int OwnIndex => Race.GetRanking(GroupServices.OwnId) - 1;

    public void Init()
    {
        if (State is not (IndividualCompetitionEnum.Open or IndividualCompetitionEnum.Reward))
        {
            CloseUIForm(); // it has ended under the player's finger
            return;
        }
        ShowState();
        ShowStandings();
        var top = State == IndividualCompetitionEnum.Open ? _BG1 : _BG2;
        top.LocalScale = new Vector3(0.6f, 0.6f, 1);
        top.ScaleTo(1, 0.35f).Ease(Ease.OutBack).Then(ShowOwnRow);
    }

    public override void Hiding()
    {
        base.Hiding();
        TimeMgr.GetInstance().ClearTimer(_tagCount);
    }

    /// <summary>A prize is claimed before anybody leaves.</summary>
    public override void OnClose()
    {
        if (MustClaim) return;
        if (Race.IsFinal) Race.EndOfActivity();
        CloseUIForm();
    }

    protected override void OnCreate()
    {
        (ownPlace, belowList) = (_IndividualCompetitionItem.Object.LocalPosition.Y, _ScrollView.below);
        List.Scrolled += ShowOwnRow;
        Race.Ranked += ShowPlaces;
        OnClick(_Close, OnClose);
        OnClick(_Leave, OnClose);
        OnClick(_detailed, () =>
        {
            UIMgr.GetInstance().ShowUIForms<IndividualCompetitionStartUIForm>()?.Init(first: false, () =>
            {
                if (!MustClaim) CloseUIForm();
            });
        });
        OnClick(_Play, Claim);
        ReceiveMessage(ProConst.MESSAGE_INDIVIDUAL_COMPETITION, _ =>
        {
            if (Object.ActiveSelf && State is IndividualCompetitionEnum.Open or IndividualCompetitionEnum.Reward) Init();
        });
    }

    protected override void OnDestroy()
    {
        Race.Ranked -= ShowPlaces;
        base.OnDestroy();
    }

    private void ShowOwnRow()
    {
        if (!overtaking) _IndividualCompetitionItem.Get<PinnedRow>()!.Follow(own);
    }

    private void ShowState()
    {
        var race = Race.GetIndividualCompetitionData();
        bool over = race.individualCompetitionEnum == IndividualCompetitionEnum.Reward;
        _BG1.SetActive(!over);
        _BG2.SetActive(over);
        TimeLeft.Show(ref _tagCount, _Time, _Finished, over ? default : race.endDateTime);

        // Until the last standings are there, the place may still change.
        var prize = over ? Race.OwnPrize : null;
        _PlayBG.SetActive(prize is not null && Race.IsFinal);
        _Play.SetActive(true);
        _Close.SetActive(!_PlayBG.ActiveSelf);
        _LeaveBG.SetActive(over && !_PlayBG.ActiveSelf);
        _ScrollView.below = over ? belowList + ButtonHeight : belowList; // the last rows come up from behind the button
        if (over) _Bear.Set(0, prize is null ? "fail2" : "victory", loop: true);
        _YourPlace.SetActive(true);
        _GiftBox.SetActive(prize is not null);
        if (prize is not null) _GiftBoxImage.Sprite = IndividualCompetitionItem.Box(prize);
        _CrownText.Content = OwnIndex >= 0 ? $"#{OwnIndex + 1}" : "";
    }

    private void ShowStandings()
    {
        _SlideList.Object.LocalPosition = _SlideList.Object.LocalPosition with { Y = 0 };
        _ScrollView.Init();
        _ScrollView.ClearData();
        _ScrollView.AddData(Race.GetIndividualCompetitionData().fakePlayer.Select(static (_, index) => new ScrollItemData(ProConst.IndividualCompetitionItem, index)));
        _ScrollView.Init(UpdateSortingLayer);
        _ScrollView.UpdateH();
        FillOwnRow();
        PinOwnRow();
        if (own < 0) return;
        // When it is over, the place that counts is told at once.
        if (State == IndividualCompetitionEnum.Open && Race.SeenPlace is > 0 and var seen && seen != own + 1) Overtake(Math.Min(seen, Race.GetIndividualCompetitionData().fakePlayer.Count) - 1);
        Race.SeenPlace = own + 1;
    }

    /// <summary>Others have won levels while the player looks on: the rows in view are filled anew, as those that come in will be.</summary>
    private void ShowPlaces()
    {
        if (!Object.ActiveInHierarchy || overtaking) return;
        _ScrollView.AllRefresh();
        FillOwnRow();
        ShowOwnRow();
        if (own >= 0) Race.SeenPlace = own + 1;
    }

    private void FillOwnRow()
    {
        _IndividualCompetitionItem.obj = own = OwnIndex;
        _IndividualCompetitionItem.RefreshData();
    }

    private void Claim()
    {
        if (Race.Claim() is not { } gift) return; // tapped twice
        _Play.SetActive(false); // on its ground stands the basket to which the prizes fly
        _GiftBox.SetActive(false);
        _YourPlace.SetActive(false); // the counters come there
        if (UIMgr.GetInstance().ShowUIForms<RewardUIForm2>() is { } shown) shown.Init(gift, CloseUIForm, "", _GiftBoxImage.Sprite);
        else CloseUIForm();
    }
}
