using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>
/// The main screen's page with the best players of the world or of the player's country. The board of friends needs a social account, which
/// no build has yet, and there are no teams: only testers see theirs.
/// </summary>
public sealed class LeaderboardUIForm : BaseItem
{
    private const int Page = 1, Places = 100;

    /// <summary>What the list gains when the switches are gone.</summary>
    private const float SwitchHeight = 100;

    private static readonly (Color Text, Color Edge) chosen = (Color.Parse("#fff2e3"), Color.Parse("#811aad")), other = (Color.Parse("#c4d0e1"), Color.Parse("#25374a"));

    /// <summary>Seconds in which the page comes and the best are seen, before the list goes on to the player.</summary>
    private const float PodiumTime = 1.3f;

    private bool inView;

    private CategoryEnum type = CategoryEnum.ordinary;
    private LocalOrGlobalEnum _LocalOrGlobalEnum;

    /// <summary>The titles of the boards.</summary>
    public SceneObject _Player2 = null!;
    public SceneObject _Friends2 = null!;
    public SceneObject _Teams2 = null!;

    /// <summary>Leads from friends and teams back to all players.</summary>
    public SceneObject _Player1 = null!;

    /// <summary>The switches between world and region.</summary>
    public SceneObject _SubtitleBtn = null!;
    public SceneObject _Region = null!;
    public SceneObject _World = null!;
    public Image _RegionBtn = null!;
    public Image _WorldBtn = null!;
    public Text _RegionTxt = null!;
    public Text _WorldTxt = null!;

    /// <summary>What moves when the list scrolls.</summary>
    public RectArea _SlideList = null!;
    public ScrollView _ScrollView = null!;

    /// <summary>Lies on the list's lower edge as long as the player's own row is further down.</summary>
    public LeaderboardItem _SelfItem = null!;
    public LeaderboardTeamItem _SelfTeamItem = null!;

    /// <summary>In place of the rows while no ranking is known.</summary>
    public SceneObject _NoNetwork = null!;

    /// <summary>In place of friends whom only a social account can name.</summary>
    public SceneObject _FB = null!;

    /// <summary>Of a switch: off, and on.</summary>
    public Sprite[] _BtnImg2 = [];

    private static LeaderboardServices Board => ServiceMgr.Get<LeaderboardServices>();

    private LeaderboardRow OwnRow => type == CategoryEnum.team ? _SelfTeamItem : _SelfItem;

    /// <summary>The best players of the world.</summary>
    public void UpdateLeaderboardAsync() => Init(CategoryEnum.ordinary, LocalOrGlobalEnum.Global, restoreLocation: true);

    /// <summary>The server sends no teams: they are those that stand in <see cref="LeaderboardServices.LeaderboardDatas"/>.</summary>
    public void Team() => Init(CategoryEnum.team, LocalOrGlobalEnum.Global, restoreLocation: true);

    /// <param name="restoreLocation">Back to the first place.</param>
    public void Init(CategoryEnum category, LocalOrGlobalEnum localOrGlobal, bool restoreLocation)
    {
        (type, _LocalOrGlobalEnum) = (category, localOrGlobal);
        bool friends = category == CategoryEnum.friend_fb, teams = category == CategoryEnum.team, unknown = friends && !Account.IsLogin();
        _Player2.SetActive(category == CategoryEnum.ordinary);
        _Player1.SetActive(category != CategoryEnum.ordinary);
        _Friends2.SetActive(friends);
        _Teams2.SetActive(teams);
        InitSubtitle(shown: !friends);
        ShowSwitch(_WorldBtn, _WorldTxt, localOrGlobal == LocalOrGlobalEnum.Global);
        ShowSwitch(_RegionBtn, _RegionTxt, localOrGlobal == LocalOrGlobalEnum.Local);
        var rows = (teams ? Board.LeaderboardDatas : Board.SetCategory(category, localOrGlobal)) ?? [];
        _FB.SetActive(unknown);
        _NoNetwork.SetActive(!unknown && !Board.IsTopInfo());
        SlideList(unknown ? 0 : rows.Count, restoreLocation);
        if (teams) _SelfTeamItem.RefreshData(Board.GetSelfRank());
        else _SelfItem.SetSelf(Board.GetSelfRank(), Board.Self);
        (teams ? _SelfItem.Object : _SelfTeamItem.Object).SetActive(false);
        ShowSelfItem();
    }

    protected override void OnStart()
    {
        ReceiveMessage(ProConst.MESSAGE_UPDATE_LEADERBOARD, _ => Init(type, _LocalOrGlobalEnum, restoreLocation: false));
        ReceiveMessage(ProConst.MESSAGE_MAIN_END_DRAG_ITEM, TurnTo);
        RigisterButtonObjectEvent(_Region, _ => Choose(type, LocalOrGlobalEnum.Local));
        RigisterButtonObjectEvent(_World, _ => Choose(type, LocalOrGlobalEnum.Global));
        RigisterButtonObjectEvent(_Player1, _ => Choose(CategoryEnum.ordinary, LocalOrGlobalEnum.Global));
        foreach (var row in (LeaderboardRow[])[_SelfItem, _SelfTeamItem]) RigisterButtonObjectEvent(row.Object, _ => ShowNeighbours());
        _ScrollView.Get<ScrollArea>()!.Scrolled += ShowSelfItem;
        UpdateLeaderboardAsync();
    }

    private void TurnTo(object? page)
    {
        bool stays = inView;
        inView = page is Page;
        if (!inView || stays) return;
        _SlideList.AnchoredPosition = _SlideList.AnchoredPosition with { Y = 0 }; // wherever the player left it
        new Sequence(_SlideList.Object).Interval(PodiumTime).Call(GoToPlayer);
    }

    /// <summary>Unless the player has begun to look around.</summary>
    private void GoToPlayer()
    {
        if (inView && OwnRow.Object.ActiveSelf && _SlideList.AnchoredPosition.Y == 0) ShowNeighbours();
    }

    /// <summary>Brings the player's place into the middle of the list, between those just ahead and just behind.</summary>
    private void ShowNeighbours()
    {
        var view = _SlideList.Object.Parent!.Area!;
        float place = Math.Clamp(_ScrollView.AppointItemH(Board.GetSelfRank()) - view.Height / 2, 0, Math.Max(0, _SlideList.Height - view.Height));
        float from = _SlideList.AnchoredPosition.Y;
        Tween.Number(from, place, 0.5f, y => _SlideList.AnchoredPosition = _SlideList.AnchoredPosition with { Y = y }, _SlideList.Object).Ease(Ease.InOutCubic);
    }

    private void Choose(CategoryEnum category, LocalOrGlobalEnum localOrGlobal)
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        Init(category, localOrGlobal, restoreLocation: true);
    }

    /// <summary>The list takes the room of the switches, or gives it back.</summary>
    private void InitSubtitle(bool shown)
    {
        if (_SubtitleBtn.ActiveSelf == shown) return;
        _SubtitleBtn.SetActive(shown);
        _ScrollView.Object.Area!.OffsetMax += new Vector2(0, shown ? -SwitchHeight : SwitchHeight);
    }

    private void ShowSwitch(Image button, Text text, bool on)
    {
        button.Sprite = _BtnImg2[on ? 1 : 0];
        (text.Color, text.EdgeColor) = on ? chosen : other;
    }

    private void SlideList(int count, bool restoreLocation)
    {
        float place = _SlideList.AnchoredPosition.Y;
        _ScrollView.ClearData();
        _ScrollView.AddData(Enumerable.Range(0, Math.Min(count, Places)).Select(i => new ScrollItemData(type == CategoryEnum.team ? ProConst.LeaderboardTeamItem : ProConst.LeaderboardItem, i)));
        _ScrollView.Init();
        _SlideList.AnchoredPosition = new Vector2(_SlideList.AnchoredPosition.X, restoreLocation ? 0 : place);
        _ScrollView.UpdateH();
    }

    private void ShowSelfItem()
    {
        int rank = Board.GetSelfRank();
        OwnRow.Get<PinnedRow>()!.Follow(!_FB.ActiveSelf && rank < Places && Board.IsTopInfo() ? rank : -1);
    }
}
