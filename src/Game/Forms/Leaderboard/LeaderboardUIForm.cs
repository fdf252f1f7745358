using System.Numerics;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>The main screen's page with the best players of the world or of the player's country.</summary>
public sealed class LeaderboardUIForm : BaseItem, ILateUpdate
{
    private const int Places = 100;

    private static readonly (Color Text, Color Edge) chosen = (Color.Parse("#fff2e3"), Color.Parse("#811aad")), other = (Color.Parse("#c4d0e1"), Color.Parse("#25374a"));

    private LocalOrGlobalEnum _LocalOrGlobalEnum;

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

    /// <summary>In place of the rows while no ranking is known.</summary>
    public SceneObject _NoNetwork = null!;

    /// <summary>Of a switch: off, and on.</summary>
    public Sprite[] _BtnImg2 = [];

    private static LeaderboardServices Board => ServiceMgr.Get<LeaderboardServices>();

    /// <param name="restoreLocation">Back to the first place.</param>
    public void Init(LocalOrGlobalEnum localOrGlobal, bool restoreLocation)
    {
        _LocalOrGlobalEnum = localOrGlobal;
        ShowSwitch(_WorldBtn, _WorldTxt, localOrGlobal == LocalOrGlobalEnum.Global);
        ShowSwitch(_RegionBtn, _RegionTxt, localOrGlobal == LocalOrGlobalEnum.Local);
        var rows = Board.SetCategory(CategoryEnum.ordinary, localOrGlobal) ?? [];
        _NoNetwork.SetActive(!Board.IsTopInfo());
        SlideList(rows.Count, restoreLocation);
        _SelfItem.SetSelf(Board.GetSelfRank(), Board.Self);
    }

    /// <summary>After the list has moved.</summary>
    void ILateUpdate.LateUpdate() => ShowSelfItem();

    protected override void OnStart()
    {
        ReceiveMessage(ProConst.MESSAGE_UPDATE_LEADERBOARD, _ => Init(_LocalOrGlobalEnum, restoreLocation: false));
        RigisterButtonObjectEvent(_Region, _ => Choose(LocalOrGlobalEnum.Local));
        RigisterButtonObjectEvent(_World, _ => Choose(LocalOrGlobalEnum.Global));
        Init(LocalOrGlobalEnum.Global, restoreLocation: true);
    }

    private void Choose(LocalOrGlobalEnum localOrGlobal)
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        Init(localOrGlobal, restoreLocation: true);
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
        _ScrollView.AddData(Enumerable.Range(0, Math.Min(count, Places)).Select(static i => new ScrollItemData(ProConst.LeaderboardItem, i)));
        _ScrollView.Init();
        _SlideList.AnchoredPosition = new Vector2(_SlideList.AnchoredPosition.X, restoreLocation ? 0 : place);
        _ScrollView.UpdateH();
    }

    private void ShowSelfItem()
    {
        int rank = Board.GetSelfRank();
        bool below = rank is >= 0 and < Places && _SlideList.Object.ToLocal(_SelfItem.Object.Position).Y >= -_ScrollView.AppointItemH(rank);
        _SelfItem.Object.SetActive(below && Board.IsTopInfo());
    }
}
