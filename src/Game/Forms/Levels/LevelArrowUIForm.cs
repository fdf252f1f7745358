/*
 * Runs one window in two roles: a sale of a booster for coins, or the display of a present. Each
 * Init overload goes through SetUp, which wipes the state of the previous use, and only then adds
 * its own: a price and message subscriptions for a sale, a follow-up action and gift data for a
 * present. A sale's button leads to TryBuy, and a refused payment leads to the shop. Closing a
 * present passes its follow-up action to the reward animation, or runs it at once if that can't be
 * shown.
 */
using EliminateModule;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>A booster for coins, or as a present.</summary>
public sealed class LevelArrowUIForm : LevelForm
{
    private const string BoughtInLevel = "LevelArrowUIFormGuannei", BoughtOutside = "LevelArrowUIFormOutside";

    /// <summary>By their kind: their board's name, their row of prices, and their texts.</summary>
    private static readonly Dictionary<GameDataEnum, Ware> wares = new()
    {
        [GameDataEnum.HAMMER] = new(PropType.Hammer, "Hammer", 512, 513, ProConst.MESSAGE_UPDATE_DATA_HAMMER),
        [GameDataEnum.HORIZ] = new(PropType.Horizon, "Horiz", 514, 515, ProConst.MESSAGE_UPDATE_DATA_HORIZ),
        [GameDataEnum.VERT] = new(PropType.Vertical, "Vert", 516, 517, ProConst.MESSAGE_UPDATE_DATA_VERT),
        [GameDataEnum.DICE] = new(PropType.Shuffle, "Dice", 518, 519, ProConst.MESSAGE_UPDATE_DATA_DICE),
        [GameDataEnum.BOMB] = new(PropType.None, "Bomb", 191, 192, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_1, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_UNLIMITED_1),
        [GameDataEnum.CUBE] = new(PropType.None, "Cube", 189, 190, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_2, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_UNLIMITED_2),
        [GameDataEnum.PLANES] = new(PropType.None, "Planes", 193, 194, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_3, ProConst.MESSAGE_UPDATE_DATA_LEVEL_FRONT_UNLIMITED_3),
    };

    /// <summary>
    /// The messages MessageClose is subscribed to at present; SetUp needs the list to unsubscribe
    /// before another ware is sold.
    /// </summary>
    private readonly List<string> _messageType = [];
    /// <summary>
    /// What follows a present; null during a sale. It is moved to a local and cleared before the
    /// window closes, so it can't run twice.
    /// </summary>
    private Action? _Action;
    /// <summary>
    /// Set for a present and null for a sale; OnClose decides by it whether there is anything to
    /// let fly.
    /// </summary>
    private GiftData? present;
    /// <summary>
    /// The price in coins and the id of the gift handed over for it. Sell reads both from the
    /// ware's row, and TryBuy relies on them.
    /// </summary>
    private int _BuyNum, _ArrowNum;

    public Image _Item = null!;
    public SceneObject _Buy = null!;
    public SceneObject _Collect = null!;

    /// <summary>What it does.</summary>
    public SceneObject _Conxt = null!;
    public Text _BuyText = null!;
    public SceneObject _Purse = null!;

    public Sprite? _Hammer;
    public Sprite? _Horizon;
    public Sprite? _Vertical;
    public Sprite? _Shuffle;
    public Sprite? _Bomb;
    public Sprite? _Cube;
    public Sprite? _Planes;

    /// <summary>Sells one that is used in a level.</summary>
    public void Init(int lv, PropType propType)
    {
        // Finds the ware by its prop, so the prop must be one that has a ware of its own: an
        // unknown one makes First throw, and None is shared by three wares.
        Sell(lv, wares.First(ware => ware.Value.Prop == propType).Key);
        // The board shows what was bought, so the window goes first.
        OnBuy(() =>
        {
            CloseUIForm();
            if (!TryBuy(BoughtInLevel)) ShowShop();
        });
    }

    /// <summary>Sells one that is taken into a level.</summary>
    public void Init(int lv, GameDataEnum gameDataEnum)
    {
        Sell(lv, gameDataEnum);
        // Unlike the sale within a level, the window closes only after a successful purchase, and
        // stays open when the shop has to be shown.
        OnBuy(() =>
        {
            if (TryBuy(BoughtOutside)) CloseUIForm();
            else ShowShop();
        });
    }

    /// <summary>Shows a present that the player has already got.</summary>
    public void Init(GameDataEnum gameDataEnum, int gift, Action? action)
    {
        SetUp(gameDataEnum, LevelBtnEnum.Normal, isPresent: true);
        // Must come after SetUp, which sets both fields to null.
        _Action = action;
        present = ServiceMgr.Get<GiftConfigureData>().GetShopExcelData(gift);
        // Collecting bypasses OnClose: the follow-up action goes to the reward window instead of
        // the flight.
        OnClick(_Collect, () =>
        {
            var next = _Action;
            _Action = null;
            CloseUIForm();
            UIMgr.GetInstance().ShowUIForms<RewardUIForm2>()?.Init(gift, next, "");
        });
    }

    public override void OnClose()
    {
        Say("UI_Btn");
        var action = _Action;
        _Action = null;
        CloseUIForm();
        if (present is null || UIMgr.GetInstance().ShowUIForms<RewardAnimationUIForm2>() is not { } flight) action?.Invoke();
        else flight.Init([.. present.Content.Values.Select(item => new RewardAnimationData(item, _Item.Object, 1))], action); // whoever only closes the window sees all the same that the present is theirs
    }

    protected override void OnCreate() => RigisterButtonObjectEvent(_Close, _ => OnClose());

    /// <summary>
    /// SetUp comes first because it drops the old subscriptions; those made here would be lost if
    /// it ran later. HAMMER, for example, reads price and gift from row "Hammer" and listens to one
    /// message, while BOMB listens to two, for the counted and the unlimited kind.
    /// </summary>
    private void Sell(int lv, GameDataEnum kind)
    {
        SetUp(kind, TypeOf(lv), isPresent: false);
        string row = wares[kind].Row;
        (_BuyNum, _ArrowNum) = (CommonTable.Consume(row), CommonTable.Reward(row));
        _BuyText.Content = _BuyNum.ToString();
        foreach (string message in wares[kind].Messages)
        {
            _messageType.Add(message);
            ReceiveMessage(message, MessageClose);
        }
    }

    private void SetUp(GameDataEnum kind, LevelBtnEnum type, bool isPresent)
    {
        // Without this, a window that once sold a hammer and now sells dice would still close when
        // the number of hammers changes.
        foreach (string message in _messageType) RemoveMessage(message, MessageClose);
        _messageType.Clear();
        (_Action, present) = (null, null);
        Dress(type);
        _Buy.SetActive(!isPresent);
        _Purse.SetActive(!isPresent);
        _Collect.SetActive(isPresent);
        // The default stands for PLANES, the one ware without a case of its own. A kind that has
        // no ware fails below, at the lookup of its title.
        _Item.Sprite = kind switch
        {
            GameDataEnum.HAMMER => _Hammer,
            GameDataEnum.HORIZ => _Horizon,
            GameDataEnum.VERT => _Vertical,
            GameDataEnum.DICE => _Shuffle,
            GameDataEnum.BOMB => _Bomb,
            GameDataEnum.CUBE => _Cube,
            _ => _Planes,
        };
        Write(_Title, wares[kind].Title);
        Write(_Conxt, wares[kind].Text);
    }

    /// <summary>Nobody buys by tapping on what lay there before.</summary>
    private void OnBuy(Action buy) => OnClick(_Buy, () =>
    {
        if (!Scene.Pointers.IsHasty) buy();
    });

    /// <summary>
    /// Takes the price first and hands over the goods only if AddData accepts it, so a refused
    /// payment brings nothing. The scope opened here spans both changes and ends on either return.
    /// </summary>
    private bool TryBuy(string reason)
    {
        using var together = DataMgr.Together();
        if (!GameData.GetInstance().AddData(GameDataEnum.CION, -_BuyNum, BoughtInLevel)) return false;
        ServiceMgr.Get<GiftConfigureData>().ReceiveGift(_ArrowNum, reason);
        return true;
    }

    private static void ShowShop() => UIMgr.GetInstance().ShowShopUI(nameof(LevelArrowUIForm), inLevelShop: true);

    /// <summary>The player got it in another way.</summary>
    private void MessageClose(object? value)
    {
        // Reacts only while the window is shown, since the message may also come after the sale
        // within a level has closed it.
        if (UIMgr.GetInstance().GetCurrentShowUIForm(nameof(LevelArrowUIForm)) is not null) OnClose();
    }

    private sealed record Ware(PropType Prop, string Row, int Title, int Text, params string[] Messages);
}
