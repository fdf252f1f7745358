using Engine;
using MatchGame;
using UIFramework;

/// <summary>The middle page of the main screen: the map, the button that leads into the next level, the player, and the entrances of events.</summary>
public sealed partial class LogonUIForm : BaseItem
{
    private const int PlayLabel = 111;
    private const float ColumnTop = -135, BelowCollection = -249;

    private AllLevelData _AllLevelData = null!;

    public int _MainUIID;
    public SceneObject? _BG;
    public SceneObject? _BGAnimation;
    public SceneObject _Play = null!;
    public Text _PlayText = null!;

    /// <summary>The columns of entrances.</summary>
    public SceneObject _Left = null!;
    public SceneObject _Right = null!;
    public HeadItem _HeadPortrait = null!;

    private int Current => _AllLevelData.CurrentMaxLevel;

    public override void Init() => CollectActivitye();

    protected override void OnStart()
    {
        _AllLevelData = ServiceMgr.Get<AllLevelData>();
        OpenMap();
        SendMessage(ProConst.MESSAGE_MAIN_COLLECT_INIT);
        SwitchPlay();
        DressPlay();
        ReceiveMessage(ProConst.MESSAGE_UPDATE_LAUGUAGE, _ => DressPlay());
        _HeadPortrait.Init(true);
        RigisterButtonObjectEvent(_HeadPortrait.Object, static _ => SendMessage(ProConst.MESSAGE_MAP_SETTING));
        ServiceMgr.Get<GuideMrg>().AddActionDic(nameof(MainUIForm), () => ShowLevelFrontUIForm(Current));

        // Last of all: a lesson that begins here listens to the buttons too.
        if (Limit("MandatoryGame") < Current)
        {
            TimeMgr.GetInstance().RunTimers(); // an event that ended while the game was closed makes room for the next
            ServiceMgr.Get<PopUpServices>().InitPopUp(ProConst.INIT_LONG_MAP);
            ServiceMgr.Get<PopUpServices>().NextPopUp();
        }
    }

    /// <summary>The player is back from a level.</summary>
    public void BackMap(object? value)
    {
        SwitchPlay();
        DressPlay();
        _Map.Arrive(); // a walk may have waited for a window that led into the level
        _Map.Extend();
    }

    /// <summary>A new level has opened: the mark walks there, and what follows comes when it has arrived.</summary>
    public void MoveAvatar(object? value)
    {
        SwitchPlay();
        int level = Current;
        if (_AllLevelData.AllDone)
        {
            _Map.WalkTo(level, static () => { });
            return;
        }
        _Map.WalkTo(level, () =>
        {
            // Whoever has opened something else meanwhile, or turned to another page, is not disturbed.
            if (!IsFree || !Object.GetInParents<MainUIForm>()!.ShowsMap) return;
            // A lesson comes first and opens the door at its end.
            var guide = ServiceMgr.Get<GuideMrg>();
            if (guide.IsGuide(nameof(MainUIForm))) guide.IsStartGuide(nameof(MainUIForm));
            else if (TemporaryData.Current.InLevel == level) SendMessage(ProConst.MESSAGE_MYSTERY_BOX); // the player has just turned back at its door
            else ShowLevelFrontUIForm(level);
        });
    }

    /// <summary>The next level's door opens by itself. What waits behind it comes when the player closes it.</summary>
    public void ShowLevelFrontUIForm(int level)
    {
        if (_AllLevelData.AllDone || Limit("LevelFrontNotPop") < level) SendMessage(ProConst.MESSAGE_MYSTERY_BOX);
        else UIMgr.GetInstance().ShowUIForms<LevelFrontUIForm>()?.Init(level, static () => SendMessage(ProConst.MESSAGE_MYSTERY_BOX));
    }

    private static int Limit(string row) => CommonTable.Consume(row);

    private void Play()
    {
        _Map.Arrive(); // nobody waits for a walk
        if (IsFree) MapLevels.Choose(Current);
    }

    /// <summary>Nothing but the main screen is open.</summary>
    private static bool IsFree => UIMgr.GetInstance().TopNameUnderBlocker() == nameof(MainUIForm);

    /// <summary>Off and grey while there is no next level; new ones may come at any time.</summary>
    private void SwitchPlay()
    {
        if (_AllLevelData.AllDone)
        {
            RemoveButtonObjectEvent(_Play);
            PutGrey.SetImagesToGray(_Play);
            _PlayText.EdgeColor = PutGrey.LetterEdge;
        }
        else
        {
            RigisterButtonObjectEvent(_Play, _ => Play());
            PutGrey.SetImagesToNormal(_Play);
        }
    }

    /// <summary>In the colours of the next level's kind, with its number.</summary>
    private void DressPlay()
    {
        var look = (LevelBtnEnum?)MapLevels.Row(Current)?.Type switch
        {
            LevelBtnEnum.Hard => ("QVT_zjm_an2", new Color(169 / 255f, 46 / 255f, 49 / 255f)),
            LevelBtnEnum.SuperHard => ("QVT_zjm_an", new Color(112 / 255f, 4 / 255f, 187 / 255f)),
            LevelBtnEnum.Normal or LevelBtnEnum.GoldLevels => ("QVT_zjm_an3", new Color(56 / 255f, 132 / 255f, 27 / 255f)),
            _ => default((string Picture, Color Edge)?),
        };
        if (look is var (picture, edge))
        {
            _Play.Get<Image>()!.Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>($"Texture/PopUpUI/{picture}");
            _PlayText.EdgeColor = edge;
        }
        Show(PlayLabel, _PlayText);
        _PlayText.Content = string.Format(_PlayText.Content, Current);
    }

    /// <summary>The collection's bar lies above the columns while it runs.</summary>
    private void CollectActivitye()
    {
        PutColumns(null);
        ReceiveMessage(ProConst.MESSAGE_COLLECT_CLOSE, _ => PutColumnsAt(ColumnTop));
        ReceiveMessage(ProConst.MESSAGE_MAIN_COLLECT_INIT, PutColumns);
    }

    private void PutColumns(object? value)
    {
        bool collects = ServiceMgr.Get<CollectActivityServices>().GetCollectActivityDate().collectActivityEnum == CollectActivityEnum.Open;
        PutColumnsAt(collects ? BelowCollection : ColumnTop);
    }

    private void PutColumnsAt(float y)
    {
        foreach (var column in (ReadOnlySpan<SceneObject>)[_Left, _Right]) column.Area!.AnchoredPosition = column.Area.AnchoredPosition with { Y = y };
    }
}
