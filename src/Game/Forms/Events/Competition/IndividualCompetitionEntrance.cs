/*
 * Draws the trophy race's button on the main screen and decides which window a tap opens. Init
 * rebuilds the whole button from the race service's data, on creation and again on the competition
 * message; ShowPlace, which also hangs on the service's Ranked event, refreshes just the rank.
 * Collect answers a separate message by flying won trophies to the button and then sends the
 * message that gives the next entrance its turn.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The race for trophies on the main screen.</summary>
public sealed class IndividualCompetitionEntrance : BaseItem
{
    private const int StillCounting = 722, Claim = 1902, Over = 2752;

    private int countdownId = -1;

    public SceneObject _Entrance = null!;
    public Text _Timing = null!;
    public Language _Finished = null!;

    /// <summary>The player's place, once the first trophy has opened the standings to look at.</summary>
    public Text _Ranking = null!;
    public SceneObject _RankingBG = null!;

    /// <summary>Lets trophies fly here after a won level.</summary>
    public PassCheckIconAni _PassCheckIconAni = null!;
    public Image _Bg = null!;
    public Image _TimingBG = null!;

    /// <summary>As long as the race runs, and when it is over.</summary>
    public Sprite[] _BgSpr = [];
    public Sprite[] _TimingBgSpr = [];

    private static IndividualCompetitionServices Race => ServiceMgr.Get<IndividualCompetitionServices>();

    private static bool HasStandings => Race.GetIndividualCompetitionData().crown > 0;

    public override void Init()
    {
        var race = Race.GetIndividualCompetitionData();
        _Entrance.SetActive(race.individualCompetitionEnum != IndividualCompetitionEnum.None);
        bool over = race.individualCompetitionEnum == IndividualCompetitionEnum.Reward;
        // The entrance must be switched on or off before this, because ActiveSelf is read here: a
        // hidden or finished race passes the default date instead of its end.
        TimeLeft.Show(ref countdownId, _Timing, _Finished.Object, over || !_Entrance.ActiveSelf ? default : race.endDateTime);
        _Finished.LauguageID = Race.IsFinal && Race.OwnPrize is not null ? Claim : Over;
        _Bg.Sprite = _BgSpr[over ? 1 : 0];
        _TimingBG.Sprite = _TimingBgSpr[over ? 1 : 0];
        ShowPlace();
    }

    protected override void OnCreate()
    {
        ReceiveMessage(ProConst.MESSAGE_INDIVIDUAL_COMPETITION, _ => Init());
        ReceiveMessage(ProConst.MESSAGE_INDIVIDUAL_COMPETITION_Collect, _ => Collect());
        OnClick(_Entrance, OnEntrance);
        Race.Ranked += ShowPlace;
        Init();
    }

    protected override void OnDestroy()
    {
        // The service holds this handler, so leaving it there would have ShowPlace called on a
        // destroyed entrance.
        Race.Ranked -= ShowPlace;
        base.OnDestroy();
    }

    private static void OnEntrance()
    {
        // The Reward state alone opens nothing but the prompt; the standings must be final too.
        // With 0 trophies the explanation opens instead, even while the race is Open.
        if (Race.GetIndividualCompetitionData().individualCompetitionEnum != IndividualCompetitionEnum.Open && !Race.IsFinal) UIMgr.GetInstance().ShowUIForms<ErrorPromptUIForm>()?.Init(StillCounting, "");
        else if (HasStandings) UIMgr.GetInstance().ShowUIForms<IndividualCompetitionUIForm>()?.Init();
        else UIMgr.GetInstance().ShowUIForms<IndividualCompetitionStartUIForm>()?.Init(first: false, null);
    }

    private void ShowPlace()
    {
        // Places count from 1, so 0 means the player is not ranked and the badge stays hidden.
        int place = Race.GetRanking(GroupServices.OwnId);
        _RankingBG.SetActive(place > 0 && HasStandings);
        _Ranking.Content = $"{place}";
    }

    /// <summary>The next entrance waits for the answer.</summary>
    private void Collect()
    {
        // With no trophies to fly, Next has to run at once, or the entrances waiting behind this
        // one would not go on.
        if (Race.CrownNum == 0) Next();
        else _PassCheckIconAni.CreatFly(ProConst.MESSAGE_MAIN_ICON_SERVICES, Race.CrownNum, Race.ItemCollectNumDouble, Next, isAudio: true);

        static void Next() => SendMessage(ProConst.MESSAGE_MAIN_ICON_SERVICES);
    }
}
