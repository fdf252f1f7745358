/*
 * Fills one row of the trophy standings, both in the scrolling list and as the separate row kept
 * for the player. RefreshData reads the zero-based index in obj, looks up that player and draws
 * everything. While the player's row moves past others, the standings window calls Stand on each
 * tween step, which shifts the row and redraws the place, medal and prize through ShowPlace,
 * leaving name, head and trophies alone.
 */
using System.Numerics;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Somebody in the standings of the race for trophies.</summary>
public sealed class IndividualCompetitionItem : ScrollViewItem
{
    /// <summary>From one row to the next.</summary>
    public const float Pitch = 106;

    private const int Medals = 3;

    /// <summary>Text, edge of the place, name: of the player, and of the others.</summary>
    private static readonly (Color Text, Color Edge, Color Name)
        own = (new(179 / 255f, 247 / 255f, 141 / 255f), new(8 / 255f, 123 / 255f, 69 / 255f), new(0, 90 / 255f, 56 / 255f)),
        other = (new(24 / 255f, 54 / 255f, 104 / 255f), new(69 / 255f, 92 / 255f, 155 / 255f), new(0, 39 / 255f, 100 / 255f));

    /// <summary>
    /// The place last drawn, counted from 1. Stand compares with it, so that a tween step within
    /// the same place does not reload sprites and prize.
    /// </summary>
    private int place;

    /// <summary>All that is seen of the row.</summary>
    public RectArea _Row = null!;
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

    private bool IsOwn => obj is int index && Race.GetPlaterData(index)?.id == GroupServices.OwnId;

    public static Sprite? Box(Tables.IndividualCompetition.Sheet3 prize) => ResourcesMgr.GetInstance().LoadResource<Sprite>($"Texture/IndividualCompetition/{prize.skin}");

    public override void RefreshData()
    {
        // Without an index or a player behind it, the row keeps what it showed before.
        if (obj is not int index || Race.GetPlaterData(index) is not { } player) return;
        var colours = IsOwn ? own : other;
        _BG.Sprite = IsOwn ? _MyBG : _OtherBG;
        _trophy.Sprite = _trophySprite[IsOwn ? 0 : 1];
        _Text.Content = $"{player.crown}";
        _Text.Color = colours.Text;
        _RankTxt.EdgeColor = colours.Edge;
        _OwnPlate.SetActive(IsOwn);
        if (IsOwn)
        {
            _headPortrait.Init(redDot: false);
            _Name.Init(colours.Name, NameItem.Golden);
        }
        else
        {
            _headPortrait.Init(ServiceMgr.Get<HeadServices>().OfRival(player.HeadName), player.PassCheckVip);
            _Name.Init(player.name ?? "", player.PassCheckVip, colours.Name, NameItem.Golden);
        }
        ShowPlace(index + 1);
    }

    /// <summary>
    /// Takes back any shift left from overtaking, so that a reused row starts in its own slot.
    /// </summary>
    public override void LogOff() => Stand(0);

    /// <summary>Shows the row so many places above its own, and with the place's number and prize.</summary>
    public void Stand(float above)
    {
        _Row.AnchoredPosition = new Vector2(0, above * Pitch);
        // The number changes about halfway between two rows. Index 4 raised by 1.6 rows rounds to
        // 2 and shows place 3; index 2 with -3 stands three rows lower and shows place 6.
        if (obj is int index && index + 1 - (int)MathF.Round(above) is var now && now != place) ShowPlace(now);
    }

    private void ShowPlace(int now)
    {
        place = now;
        // Needs a place of at least 1, as place - 1 indexes the medal colours and sprites. The
        // player's own row stays white even among the first three, keeping its own background
        // untinted.
        _BG.Color = !IsOwn && place <= Medals ? LeaderboardItem.medals[place - 1] : Color.White;
        _RankImg.Object.SetActive(place <= Medals);
        _RankTxt.Object.SetActive(place > Medals);
        if (place <= Medals) _RankImg.Sprite = _Ranks[place - 1];
        _RankTxt.Content = $"{place}";
        ShowPrize(IndividualCompetitionServices.Prize(place));
    }

    private void ShowPrize(Tables.IndividualCompetition.Sheet3? prize)
    {
        // Places without a prize hide the box and leave here, before the prize is used for the
        // picture and the preview.
        _GiftBox.SetActive(prize is not null);
        if (prize is null) return;
        _GiftBox.Get<Image>()!.Sprite = Box(prize);
        RigisterButtonObjectEvent(_GiftBox, _ => PreviewUIForm.ShowBox(_GiftBox, prize.reward, PreviewUIForm.PreviewDirection.Down, PreviewUIForm.UnitEnum.PassCheck));
    }
}
