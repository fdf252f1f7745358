using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A row of the leaderboard: in the list, and once more at the lower edge for the player's own place.</summary>
public abstract class LeaderboardRow : ScrollViewItem
{
    /// <summary>The first three gleam.</summary>
    internal static readonly Color[] medals = [Color.Parse("#ffe68a"), Color.Parse("#dfe9ff"), Color.Parse("#ffc9a0")];

    protected int _id;

    public Text _RankTxt = null!;

    /// <summary>A medal in place of the first three numbers.</summary>
    public Image _RankImg = null!;
    public Image _BG = null!;
    public Sprite[] _Ranks = [];

    /// <summary>Of others, and of the player.</summary>
    public Sprite[] _BGImg = [];

    public int GetID() => _id;

    public override void RefreshData() => RefreshData(obj is int index ? index : -1);

    public void RefreshData(int id)
    {
        _id = id;
        UpdateDate();
    }

    public abstract void UpdateDate();

    /// <param name="edge">Of the number.</param>
    protected void ShowPlace(bool own, Color edge)
    {
        bool medal = _id >= 0 && _id < _Ranks.Length;
        _BG.Sprite = _BGImg[own ? 1 : 0];
        _BG.Color = medal && !own ? medals[_id] : Color.White;
        _RankImg.Object.SetActive(medal);
        _RankTxt.Object.SetActive(!medal);
        _RankTxt.EdgeColor = edge;
        if (medal) _RankImg.Sprite = _Ranks[_id];
        else _RankTxt.Content = _id >= 100 ? "100+" : $"{_id + 1}";
    }
}
