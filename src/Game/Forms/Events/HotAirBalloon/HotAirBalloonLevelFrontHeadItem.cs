using System.Globalization;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Somebody in the race, in the window before a level.</summary>
public sealed class HotAirBalloonLevelFrontHeadItem : Component
{
    private static readonly Color own = Color.Parse("#1e682f"), others = Color.Parse("#1e4667");

    public HeadItem _Head = null!;
    public NameItem _Name = null!;
    public Image _NameBG = null!;

    /// <summary>A crown, or the place as a number.</summary>
    public Image _Ranking = null!;
    public Text _RankingTxt = null!;

    /// <summary>The wins in a row, and how many are needed.</summary>
    public Text _Level = null!;
    public Image _BG = null!;
    public Image _BGFrame = null!;

    /// <summary>The player's, and another one's.</summary>
    public Sprite[] _BGSpr = [];
    public Sprite[] _BGFrameSpr = [];
    public Sprite[] _NameBGSpr = [];

    /// <summary>How much higher than at the start the balloon hangs when one more win would end the race.</summary>
    public float rise;

    public void Init(string ID, int maxLevel, PersonHotAirBalloonData personHotAirBalloonData)
    {
        int look = HotAirBalloonRacer.IsPlayer(ID) ? 0 : 1;
        _BG.Sprite = _BGSpr[look];
        _BGFrame.Sprite = _BGFrameSpr[look];
        _NameBG.Sprite = _NameBGSpr[look];
        HotAirBalloonRacer.Show(_Head, _Name, ID, personHotAirBalloonData, own, others);

        int place = ServiceMgr.Get<HotAirBalloonScervices>().NewRanking(ID);
        _Ranking.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(place == 1 ? "Texture/Leaderboard/first" : "Texture/HotAirBalloon/frame4");
        _Ranking.SetNaturalSize();
        _RankingTxt.Content = place == 1 ? "" : place.ToString(CultureInfo.InvariantCulture);
        _BG.Object.LocalPosition = _BG.Object.LocalPosition with { Y = rise * personHotAirBalloonData.HotAirBalloonLevel / (maxLevel - 1) };
        _Level.Content = $"{personHotAirBalloonData.HotAirBalloonLevel}/{maxLevel}";
    }
}
