using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A level on the map: its kind, whether the player has reached it, and the stars won.</summary>
public sealed class MapLevelBtn : BaseSliderItem
{
    private int _lv;

    public Text _LvText = null!;

    /// <summary>What is pressed, with the picture of the level.</summary>
    public SceneObject _LvBtn = null!;

    /// <summary>In the order in which they light up.</summary>
    public Image[] _LvStar = [];

    // The pictures of levels that are open, and of those that are not.
    public Sprite? _Pass;
    public Sprite? _Normal;
    public Sprite? _Hard;
    public Sprite? _SuperHard;
    public Sprite? _GoldLevels;
    public Sprite? _NotUnlock;
    public Sprite? _NotHard;
    public Sprite? _NotSuperHard;
    public Sprite? _NotGoldLevels;

    /// <summary>Carved into a level that is closed; numbers of open ones shine.</summary>
    public Color _ClosedNumber = Color.White;

    /// <summary>Marks a gold level whose coins wait.</summary>
    public SceneObject _Coin = null!;

    /// <summary>The level shown; 0 before the first.</summary>
    public int Level => _lv;

    public override void Init(int level, int maxIndex, int maxShowCount)
    {
        if (_lv != 0) RemoveMessage(ProConst.MESSAGE_MAP_REFRESH_BYTTEN + _lv, MessageMapRefreshButten);
        _lv = level;
        _LvText.Content = level.ToString();
        _LvBtn.SetActive(MapLevels.Row(level) is not null);
        if (!_LvBtn.ActiveSelf) return;
        Refresh();
        ReceiveMessage(ProConst.MESSAGE_MAP_REFRESH_BYTTEN + level, MessageMapRefreshButten);
    }

    public void MessageMapRefreshButten(object? value)
    {
        if (value is int level && level == _lv) Refresh();
    }

    /// <summary>The player's mark is still on its way here: the level opens before its eyes.</summary>
    private bool IsAhead => Object.GetInParents<MapView>() is { } map && map.Level < _lv;

    private void Refresh()
    {
        if (MapLevels.Row(_lv) is not { } row) return;
        var record = MapLevels.Record(_lv);
        BtnImage(row, record);
        RigisterButton(record.Type, _lv);
    }

    private void BtnImage(Tables.Level.Sheet1 row, LevelData record)
    {
        var (kind, state) = ((LevelBtnEnum)row.Type, record.Type);
        if (!Enum.IsDefined(kind) || !Enum.IsDefined(state)) return;
        bool open = state == LevelBtnType.Pass || state == LevelBtnType.Unlock && !IsAhead, gold = kind == LevelBtnEnum.GoldLevels;
        var image = _LvBtn.Get<Image>()!;
        image.Sprite = kind switch
        {
            LevelBtnEnum.Hard => open ? _Hard : _NotHard,
            LevelBtnEnum.SuperHard => open ? _SuperHard : _NotSuperHard,
            LevelBtnEnum.GoldLevels => open ? _GoldLevels : _NotGoldLevels,
            _ => open ? _Normal : _NotUnlock,
        };
        _LvText.Object.SetActive(open ? !gold : kind == LevelBtnEnum.Normal);
        (_LvText.Look, _LvText.Color) = open ? (TextLook.Headline, Color.White) : (TextLook.Plain, _ClosedNumber);
        _Coin.SetActive(gold && state == LevelBtnType.Unlock);
        for (int i = 0; i < _LvStar.Length; i++)
        {
            _LvStar[i].Object.SetActive(!gold && state == LevelBtnType.Pass);
            _LvStar[i].Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>($"Texture/MapUI/{StarPicture(record.Star, i)}");
        }
        image.SetNaturalSize();
    }

    /// <summary>Stars beyond the third turn those before into rainbow ones.</summary>
    private static string StarPicture(int stars, int place) =>
        place < stars - 3 ? "UI_starrainbow" : place < stars ? "UI_starcoin" : "UI_starunfinished";

    private void RigisterButton(LevelBtnType state, int level)
    {
        RemoveButtonObjectEvent(_LvBtn);
        if (state is LevelBtnType.Pass or LevelBtnType.Unlock) RigisterButtonObjectEvent(_LvBtn, _ => MapLevels.Choose(level));
    }
}
