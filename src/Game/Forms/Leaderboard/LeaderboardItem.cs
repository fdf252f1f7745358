using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A player's row: in the list, and once more at the lower edge for the player's own place.</summary>
public sealed class LeaderboardItem : ScrollViewItem
{
    private static readonly Look others = new(Color.Parse("#455c9b"), Color.Parse("#486aa9"), Color.Parse("#103664"), Color.Parse("#012562"));
    private static readonly Look player = new(Color.Parse("#087b45"), Color.Parse("#1c8a3e"), Color.Parse("#176d33"), Color.Parse("#005c39"));

    /// <summary>The first three gleam.</summary>
    internal static readonly Color[] medals = [Color.Parse("#ffe68a"), Color.Parse("#dfe9ff"), Color.Parse("#ffc9a0")];

    private int _id;

    public Text _RankTxt = null!;

    /// <summary>A medal in place of the first three numbers.</summary>
    public Image _RankImg = null!;
    public HeadItem _HeadPortrait = null!;
    public NameItem _Name = null!;
    public Text _TeamName = null!;
    public Text _LevelNum = null!;

    /// <summary>The word above the number.</summary>
    public Text _Level = null!;
    public Image _BG = null!;
    public Image _StarBG = null!;
    public Sprite[] _Ranks = [];

    /// <summary>Of others, and of the player.</summary>
    public Sprite[] _BGImg = [];
    public Sprite[] _StarBGImg = [];

    public int GetID() => _id;

    public override void RefreshData()
    {
        _id = obj is int index ? index : -1;
        UpdateDate();
    }

    public void UpdateDate()
    {
        var board = ServiceMgr.Get<LeaderboardServices>();
        if (board.GetTopInfo(_id) is { } data) Fill(data, own: data == board.Self);
    }

    /// <summary>The player's own place.</summary>
    /// <param name="id">-1 when there is none.</param>
    public void SetSelf(int id, LeaderboardData? data)
    {
        _id = id;
        if (data is not null) Fill(data, own: true);
    }

    private void Fill(LeaderboardData data, bool own)
    {
        var look = own ? player : others;
        _BG.Sprite = _BGImg[own ? 1 : 0];
        _StarBG.Sprite = _StarBGImg[own ? 1 : 0];
        (_RankTxt.EdgeColor, _LevelNum.EdgeColor, _Level.Color) = (look.Rank, look.Number, look.Word);

        bool medal = _id >= 0 && _id < _Ranks.Length;
        _BG.Color = medal && !own ? medals[_id] : Color.White;
        _RankImg.Object.SetActive(medal);
        _RankTxt.Object.SetActive(!medal);
        if (medal) _RankImg.Sprite = _Ranks[_id];
        else _RankTxt.Content = _id >= 100 ? "100+" : $"{_id + 1}";

        if (own)
        {
            _HeadPortrait.Init(redDot: false);
            _Name.Init(look.Name, NameItem.Golden);
        }
        else
        {
            _HeadPortrait.Init(data.HeadName, data.PassCheckVip);
            _Name.Init(Base64Helper.Base64Decode(data.UserNickName ?? ""), data.PassCheckVip, look.Name, NameItem.Golden);
        }
        bool inTeam = !string.IsNullOrEmpty(data.TeamId) && !string.IsNullOrEmpty(data.TeamName);
        _TeamName.Object.SetActive(inTeam);
        if (inTeam) _TeamName.Content = NameItem.Plain(data.TeamName!);
        _LevelNum.Content = data.PlayerLevel.ToString();
    }

    /// <param name="Rank">The edge of the place.</param>
    /// <param name="Number">The edge of the level.</param>
    private readonly record struct Look(Color Rank, Color Number, Color Word, Color Name);
}
