using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A player's row.</summary>
public sealed class LeaderboardItem : LeaderboardRow
{
    private static readonly Look others = new(Color.Parse("#455c9b"), Color.Parse("#486aa9"), Color.Parse("#103664"), Color.Parse("#012562"));
    private static readonly Look player = new(Color.Parse("#087b45"), Color.Parse("#1c8a3e"), Color.Parse("#176d33"), Color.Parse("#005c39"));

    public HeadItem _HeadPortrait = null!;
    public NameItem _Name = null!;
    public Text _TeamName = null!;
    public Text _LevelNum = null!;

    /// <summary>The word above the number.</summary>
    public Text _Level = null!;
    public Image _StarBG = null!;

    /// <summary>Of others, and of the player.</summary>
    public Sprite[] _StarBGImg = [];

    public override void UpdateDate()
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
        ShowPlace(own, look.Rank);
        _StarBG.Sprite = _StarBGImg[own ? 1 : 0];
        (_LevelNum.EdgeColor, _Level.Color) = (look.Number, look.Word);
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
