using System.Globalization;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Somebody's balloon in the standings.</summary>
public sealed class HotAirBalloonItem : BaseItem
{
    /// <summary>Everybody is seen where they were before they move.</summary>
    private const float Patience = 0.4f;

    private const float RiseTime = 0.7f, PrizeTime = 1;

    /// <summary>Seconds to read who has won, when it isn't the player. A touch leads on earlier.</summary>
    private const float ReadingTime = 12;

    /// <summary>The prize of a rival hangs so much lower, below the name.</summary>
    private const float NameHeight = 62;

    /// <summary>Whoever hasn't won yet stays in the lower half: the top belongs to the winner.</summary>
    private const float HighestUnderWay = 0.5f;

    private static readonly Color own = Color.Parse("#21672f"), others = Color.Parse("#803e1d");

    private Action? _action;
    private string _userid = "";
    private int _stage, shown;
    private float place;

    public HeadItem _Head = null!;
    public Image _BG = null!;
    public NameItem _Name = null!;

    /// <summary>The leader's crown.</summary>
    public SceneObject _Ranking = null!;

    /// <summary>The winner's.</summary>
    public SceneObject _Crown = null!;

    /// <summary>The way up.</summary>
    public SceneObject _Lane = null!;

    /// <summary>The wins in a row; hidden with none.</summary>
    public SceneObject _LevelObj = null!;
    public Text _Level = null!;

    /// <summary>The balloon's height.</summary>
    public Slider _Slider = null!;

    /// <summary>The prize that comes down to the winner: to the player, who can claim it, or to somebody else.</summary>
    public SceneObject _Claim = null!;
    public SceneObject _Claim2 = null!;
    public Image _Box = null!;
    public Image _Box2 = null!;

    /// <summary>Somebody else's balloon, and the player's.</summary>
    public SceneObject _HotAirBalloonRed = null!;
    public SceneObject _HotAirBalloonPurple = null!;

    /// <summary>Sparks that a rising balloon leaves below it.</summary>
    public ParticleSystem _Wake = null!;
    public ParticleSystem _ColoredRibbon = null!;

    /// <summary>The player's, and others'.</summary>
    public Sprite[] _BGSpr = [];

    /// <summary>The stages' prizes.</summary>
    public Sprite[] _BoxSpr = [];

    private static HotAirBalloonScervices Race => ServiceMgr.Get<HotAirBalloonScervices>();

    private float Top => Object.Area!.Height / 2;

    private float PrizePlace => Top - (IsPlayer ? 100 : 100 + NameHeight);

    private SceneObject Prize => IsPlayer ? _Claim : _Claim2;

    private bool IsPlayer => HotAirBalloonRacer.IsPlayer(_userid);

    /// <param name="maxLevel">So many wins in a row end the race.</param>
    /// <param name="personHotAirBalloonData">Null for a place that nobody has.</param>
    /// <param name="action">Closes the standings.</param>
    public void Init(string ID, int stage, int maxLevel, PersonHotAirBalloonData? personHotAirBalloonData, Action? action)
    {
        (_userid, _stage, _action) = (ID, stage, action);
        Object.KillTweens();
        _ColoredRibbon.Object.SetActive(false);
        Object.SetActive(personHotAirBalloonData is not null);
        if (personHotAirBalloonData is null) return;

        _HotAirBalloonPurple.SetActive(IsPlayer);
        _HotAirBalloonRed.SetActive(!IsPlayer);
        _Box.Sprite = _Box2.Sprite = _BoxSpr[stage];
        _BG.Sprite = _BGSpr[IsPlayer ? 0 : 1];
        HotAirBalloonRacer.Show(_Head, _Name, ID, personHotAirBalloonData, own, others);

        int wins = personHotAirBalloonData.HotAirBalloonLevel;
        bool won = HasWon(wins, maxLevel);
        _Ranking.SetActive(wins < maxLevel && Race.OldRanking(ID) == 1);
        Crown(won);
        ShowLevel(wins);
        _Slider.Value = Height(wins, maxLevel);
        Object.LocalPosition = Object.LocalPosition with { X = won && IsPlayer ? 0 : place };
        if (won && IsPlayer) Object.SetAsLastSibling(); // in front of whoever is on the way in the middle
        foreach (var prize in (SceneObject[])[_Claim, _Claim2])
        {
            prize.SetActive(won && prize == Prize);
            Place(prize, won ? PrizePlace : Top + prize.Area!.Height);
        }
        OnClick(_Ranking, () => HotAirBalloonPrize.Preview(_Ranking, _stage));
        OnClick(_Claim, Claim);
    }

    /// <summary>From what the player saw last to what is now.</summary>
    public void Animation(string ID, int stage, int maxLevel, PersonHotAirBalloonData personHotAirBalloonData)
    {
        if (!Object.ActiveSelf || ID != _userid) Init(ID, stage, maxLevel, personHotAirBalloonData with { HotAirBalloonLevel = 0 }, _action);
        int wins = personHotAirBalloonData.HotAirBalloonLevel;
        _Ranking.SetActive(wins < maxLevel && Race.NewRanking(ID) == 1);
        if (shown == wins) return;

        _Claim.SetActive(false);
        _Claim2.SetActive(false);
        bool rises = wins > shown;
        var rise = new Sequence(Object).Interval(Patience)
            .Call(() =>
            {
                if (rises) _Wake.Play();
                if (IsPlayer) SoundMgr.GetInstance().PlayAudioEffect(rises ? "progress_bar_fill" : "fall");
            })
            .Append(Tween.Number(_Slider.Value, Height(wins, maxLevel), RiseTime, height => _Slider.Value = height).Ease(Ease.InOutQuad))
            .Join(Tween.Number(shown, Math.Min(wins, maxLevel), RiseTime, count => ShowLevel((int)count)).Ease(Ease.Linear))
            .Call(() => ShowLevel(wins));
        bool won = HasWon(wins, maxLevel);
        if (won && IsPlayer)
        {
            Object.SetAsLastSibling();
            rise.Join(Object.LocalMoveXTo(0, RiseTime).Ease(Ease.InOutQuad));
        }
        if (won) rise.Call(Celebrate).Append(Tween.Number(Top + Prize.Area!.Height, PrizePlace, PrizeTime, y => Place(Prize, y)).Ease(Ease.OutBounce)).Interval(ReadingTime).Call(Finish);
    }

    protected override void OnCreate() => place = Object.LocalPosition.X;

    private static void Place(SceneObject prize, float y) => prize.LocalPosition = prize.LocalPosition with { Y = y };

    /// <summary>Whoever gets there too late has as many wins, and no prize.</summary>
    private bool HasWon(int wins, int maxLevel) => wins >= maxLevel && IsPlayer == Race.IsWon;

    private float Height(int wins, int maxLevel) => HasWon(wins, maxLevel) ? 1 : (float)Math.Min(wins, maxLevel) / maxLevel * HighestUnderWay;

    private void ShowLevel(int wins)
    {
        shown = wins;
        _Level.Content = wins.ToString(CultureInfo.InvariantCulture);
        _LevelObj.SetActive(wins != 0);
    }

    private void Crown(bool won)
    {
        _Crown.SetActive(won);
        _Lane.SetActive(!won);
        _BG.Object.SetActive(!won || !IsPlayer); // the prize takes its place
    }

    private void Celebrate()
    {
        Crown(true);
        Prize.SetActive(true);
        _ColoredRibbon.Object.SetActive(true);
        _ColoredRibbon.Play();
    }

    /// <summary>The player claims the prize; somebody else's ends the race.</summary>
    private void Finish()
    {
        if (IsPlayer || !Object.ActiveInHierarchy) return;
        _action?.Invoke();
        HotAirBalloonPrize.Claim(null);
    }

    private void Claim()
    {
        if (!IsPlayer) return;
        _action?.Invoke();
        HotAirBalloonPrize.Claim(_Box.Sprite);
    }
}
