using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A team's row.</summary>
public sealed class LeaderboardTeamItem : LeaderboardRow
{
    private const string Logos = "Texture/Team/Item/", Plain = "Item1";
    private static readonly Color others = Color.Parse("#2e055a"), own = Color.Parse("#320860");

    public Image _ItemImg = null!;
    public Text _Name = null!;

    /// <summary>How many members it has, and may have.</summary>
    public Text _Num = null!;

    /// <summary>Its score.</summary>
    public Text _LevelNum = null!;

    public override void UpdateDate()
    {
        var board = ServiceMgr.Get<LeaderboardServices>();
        if (board.GetTopInfo(_id) is not { } team) return;
        bool isOwn = _id == board.GetSelfRank();
        ShowPlace(isOwn, isOwn ? own : others);
        _ItemImg.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(Logos + team.logo) ?? ResourcesMgr.GetInstance().LoadResource<Sprite>(Logos + Plain);
        _Name.Content = NameItem.Plain(team.name ?? "");
        _Num.Content = $"{team.curMemberCount}/{team.maxMemberCount}";
        _LevelNum.Content = $"{team.score}";
    }
}
