/*
 * Draws the balloon race's button on the main screen and routes a tap by the state of the race.
 * Init redraws the button on creation, on race updates and on the return to the map. A tap leads
 * to the start window for somebody who hasn't joined, otherwise to the standings, which are first
 * set up and then animated. Collect flies won balloons to the button and then passes the turn to
 * the next entrance.
 */
using System.Globalization;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The race on the main screen.</summary>
public sealed class HotAirBalloonEntrance : BaseItem
{
    private const int NoConnection = 823, Claim = 1902, Over = 2752;

    private int countdownId = -1;

    public SceneObject _Entrance = null!;
    public Text _Timing = null!;
    public Language _Finished = null!;

    /// <summary>Lets a balloon fly here after a won level.</summary>
    public PassCheckIconAni _PassCheckIconAni = null!;

    /// <summary>The player hasn't joined yet.</summary>
    public SceneObject _RedDot = null!;

    /// <summary>The player's place.</summary>
    public Text _Ranking = null!;
    public SceneObject _RankingBG = null!;
    public Image _Bg = null!;
    public Image _TimingBG = null!;

    /// <summary>As long as the race runs, and while its prize waits.</summary>
    public Sprite[] _BgSpr = [];
    public Sprite[] _TimingBgSpr = [];

    private static HotAirBalloonScervices Race => ServiceMgr.Get<HotAirBalloonScervices>();

    protected override void OnCreate()
    {
        ReceiveMessage(ProConst.MESSAGE_HOT_AIR_BALLOON_UPDATE, _ => Init());
        ReceiveMessage(ProConst.MESSAGE_MAP_BACK_MAP, _ => Init()); // there is a level less
        ReceiveMessage(ProConst.MESSAGE_HOT_AIR_BALLOON_COLLECT, _ => Collect());
        OnClick(_Entrance, OnEntrance);
        Init();
    }

    public override void Init()
    {
        var (state, race) = (Race.State, Race.GetHotAirBalloonData());
        _Entrance.SetActive(state != HotAirBalloonEnum.None);
        bool won = Race.IsWon;
        // ActiveSelf was set just above and is read here: a won race, like a hidden entrance, gets
        // the default date in place of the end time.
        TimeLeft.Show(ref countdownId, _Timing, _Finished.Object, won || !_Entrance.ActiveSelf ? default : race.endTime);
        _Finished.LauguageID = won ? Claim : Over;
        _Bg.Sprite = _BgSpr[won ? 1 : 0];
        _TimingBG.Sprite = _TimingBgSpr[won ? 1 : 0];

        bool joined = state is not (HotAirBalloonEnum.None or HotAirBalloonEnum.NotJoined);
        _RedDot.SetActive(!joined);
        // Joining is not enough for a place to be shown: without an own id there is nothing to
        // look up in the ranking, so the badge is hidden and its text left as it was.
        _RankingBG.SetActive(joined && HotAirBalloonScervices.OwnId is not null);
        if (joined && HotAirBalloonScervices.OwnId is { } id) _Ranking.Content = Race.NewRanking(id).ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>The next entrance waits for the answer.</summary>
    private void Collect()
    {
        // No balloons means no flight that could call Next at its end, so it is called directly to
        // keep the chain of entrances going.
        if (Race.CrownNum == 0) Next();
        else _PassCheckIconAni.CreatFly(ProConst.MESSAGE_HOT_AIR_BALLOON_COLLECT, Race.CrownNum, isDouble: false, Next, isAudio: true);

        static void Next() => SendMessage(ProConst.MESSAGE_MAIN_ICON_SERVICES);
    }

    private static void OnEntrance()
    {
        var race = Race.GetHotAirBalloonData();
        // Somebody who hasn't joined has no standings to see, so this case returns before the
        // standings window is opened.
        if (race.hotAirBalloonEnum == HotAirBalloonEnum.NotJoined)
        {
            UIMgr.GetInstance().ShowUIForms<HotAirBalloonStartUIForm>()?.Init(null);
            return;
        }
        if (UIMgr.GetInstance().ShowUIForms<HotAirBalloonUIForm>() is not { } standings) return;
        // Init comes before the animation, which starts from what Init has drawn. With 4 wins here
        // and 3 in the player's own entry, the count is sent; with equal counts, or no own entry,
        // the service is only queried. In the Receive state the animation starts at once, without
        // asking.
        standings.Init(null);
        // A count that never reached the others is sent with the question how they are doing.
        if (race.hotAirBalloonEnum == HotAirBalloonEnum.Open && Race.OwnEntry is { } own && own.HotAirBalloonLevel != race.HotAirBalloonLevel) Race.SendServicse(standings.Animation, Failed);
        else if (race.hotAirBalloonEnum == HotAirBalloonEnum.Receive) standings.Animation();
        else Race.Query(standings.Animation, Failed);

        void Failed()
        {
            // A failed request still ends in the animation, so the standings play with the data at
            // hand behind the prompt.
            UIMgr.GetInstance().ShowUIForms<ErrorPromptUIForm>()?.Init(NoConnection, "");
            standings.Animation();
        }
    }
}
