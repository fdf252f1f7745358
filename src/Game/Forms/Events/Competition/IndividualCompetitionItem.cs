using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Somebody in the standings of the race for trophies.</summary>
public sealed class IndividualCompetitionItem : ScrollViewItem
{
    private const int Medals = 3;

    /// <summary>Text, edge of the place, name: of the player, and of the others.</summary>
    private static readonly (Color Text, Color Edge, Color Name)
        own = (new(179 / 255f, 247 / 255f, 141 / 255f), new(8 / 255f, 123 / 255f, 69 / 255f), new(0, 90 / 255f, 56 / 255f)),
        other = (new(24 / 255f, 54 / 255f, 104 / 255f), new(69 / 255f, 92 / 255f, 155 / 255f), new(0, 39 / 255f, 100 / 255f));

    public Image _BG = null!;
    public Sprite _MyBG = null!;
    public Sprite _OtherBG = null!;

    /// <summary>The first three have medals, all others a number.</summary>
    public Image _RankImg = null!;
    public Sprite[] _Ranks = [];
    public Text _RankTxt = null!;
    public HeadItem _headPortrait = null!;
    public NameItem _Name = null!;
    public SceneObject _GiftBox = null!;

    /// <summary>Trophies.</summary>
    public Text _Text = null!;

    /// <summary>The player's are bright on a dark plate.</summary>
    public SceneObject _OwnPlate = null!;
    public Image _trophy = null!;
    public Sprite[] _trophySprite = [];

    private static IndividualCompetitionServices Race => ServiceMgr.Get<IndividualCompetitionServices>();

    public static Sprite? Box(Tables.IndividualCompetition.Sheet3 prize) => ResourcesMgr.GetInstance().LoadResource<Sprite>($"Texture/IndividualCompetition/{prize.skin}");

    public override void RefreshData()
    {
        if (obj is not int index || Race.GetPlaterData(index) is not { } player) return;
        bool isOwn = player.id == GroupServices.OwnId;
        var colours = isOwn ? own : other;
        _BG.Sprite = isOwn ? _MyBG : _OtherBG;
        _trophy.Sprite = _trophySprite[isOwn ? 0 : 1];
        _Text.Content = $"{player.crown}";
        _Text.Color = colours.Text;
        _OwnPlate.SetActive(isOwn);
        _BG.Color = !isOwn && index < Medals ? LeaderboardItem.medals[index] : Color.White;
        ShowPlace(index + 1, colours.Edge);
        if (isOwn)
        {
            _headPortrait.Init(redDot: false);
            _Name.Init(colours.Name, NameItem.Golden);
        }
        else
        {
            _headPortrait.Init(player.HeadName, player.PassCheckVip);
            _Name.Init(player.name ?? "", player.PassCheckVip, colours.Name, NameItem.Golden);
        }
        ShowPrize(IndividualCompetitionServices.Prize(index + 1));
    }

    private void ShowPlace(int place, Color edge)
    {
        _RankImg.Object.SetActive(place <= Medals);
        _RankTxt.Object.SetActive(place > Medals);
        if (place <= Medals) _RankImg.Sprite = _Ranks[place - 1];
        _RankTxt.Content = $"{place}";
        _RankTxt.EdgeColor = edge;
    }

    private void ShowPrize(Tables.IndividualCompetition.Sheet3? prize)
    {
        _GiftBox.SetActive(prize is not null);
        if (prize is null) return;
        _GiftBox.Get<Image>()!.Sprite = Box(prize);
        RigisterButtonObjectEvent(_GiftBox, _ => PreviewUIForm.ShowBox(_GiftBox, prize.reward, PreviewUIForm.PreviewDirection.Down, PreviewUIForm.UnitEnum.PassCheck));
    }
}
