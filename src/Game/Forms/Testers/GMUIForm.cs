/*
 * Wires the testers' panel: OnCreate attaches a handler to each control once and fills in the
 * current settings, while Display refreshes the identifiers whenever the form is shown. Some
 * handlers change a setting in place, others reload the game so that it starts from the changed
 * data. Those that end a level or open another form close this panel first. Typed numbers pass
 * through Number, which turns anything unusable into null, so that the handler does nothing.
 */
using Engine;
using MatchGame;
using UIFramework;

/// <summary>Testers change the player's data, clocks and servers here. It opens in test mode only.</summary>
public sealed partial class GMUIForm : BaseUIForm
{
    /// <summary>
    /// Boosters is the amount added of each kind per click, WinBonus goes to GameWinned, and Fast
    /// is the speed that the time button switches to.
    /// </summary>
    private const int Boosters = 99, WinBonus = 100, Fast = 2;

    public Button _Close = null!;
    public Button _AllRmoveData = null!;
    public Button _UpdataLevel = null!;
    public InputField _LevelInput = null!;
    public Button _UnlockAllProps = null!;
    public Button _Win = null!;
    public Button _Fail = null!;
    public Button _LimitBooster = null!;
    public Button _TimeScale = null!;
    public Dropdown dropdown = null!;
    public Button maxSdkDebugger = null!;
    public Button clearLevelUpdate = null!;
    public Button switchLevelServer = null!;
    public Button fecthFacebookFriendsButton = null!;
    public Text switchLevelServerText = null!;
    public Text UserIdText = null!;
    public Text DeviceIdText = null!;
    public Text FBIdText = null!;
    public Text FirstLoginUserIdText = null!;
    public Text ArchiveIdText = null!;

    /// <summary>Shows the buttons of <see cref="HiddenForms"/> in place of the others, and back.</summary>
    public Button _Hidden = null!;
    /// <summary>
    /// Exactly one of this and the hidden group is active after each click on the switch.
    /// </summary>
    public SceneObject _Buttons = null!;

    /// <summary>Begins with the button that the others are copies of.</summary>
    public SceneObject _HiddenButtons = null!;
    public Toggle levelLogToggle = null!;
    public Toggle _TimeCheating = null!;

    /// <summary>What each won level brings for the collection, and badges for the season pass.</summary>
    public InputField _Collecy = null!, passCheckBadge = null!;

    public override void Display()
    {
        base.Display();
        DeviceIdText.Content = $"DeviceId:{SdkUtils.This.GetDeviceUniqueID()}";
        // Without a login the null-conditional access leaves the label with nothing after the
        // colon.
        UserIdText.Content = $"UserId:{Account.LoggedInUserInfo?.Userid}";
        FBIdText.Content = $"FacebookId:{Account.LoggedInUserInfo?.ChannelUserInfo?.id}";
        FirstLoginUserIdText.Content = $"FirstUserId:{DataMgr.GetGlobalObjectData(ProConst.DATA_FIRST_LOGIN_USER_ID, "")}";
        ArchiveIdText.Content = $"当前存档Id:{DataMgr.GetUserId()}";
    }

    public override void OnClose() => CloseUIForm();

    /// <summary>
    /// Only reads the flag, so it has to be called after each change of it, and once at creation
    /// for the first label.
    /// </summary>
    public void UpdateSwitchServerButtonText() => switchLevelServerText.Content = LevelUpdater.This.UseDebugSettings ? "关卡云更测试服" : "关卡云更正式服";

    public static void RestartOrKillApp() => Scene.Current.Application.Restart();

    protected override void OnCreate()
    {
        _Close.Clicked += OnClose;
        maxSdkDebugger.Clicked += AndroidMAXAdSdk.showMediationDebugger;
        fecthFacebookFriendsButton.Clicked += static () => FacebookLogin.This.FetchFriendsData();
        // The current value is put in before the handler is attached, so showing it cannot trigger
        // a change. The dropdown below follows the same order, where it would otherwise reload the
        // game.
        _TimeCheating.IsOn = TimeMgr.GetInstance().GetTimeCheating();
        _TimeCheating.Changed += TimeMgr.GetInstance().SetTimeCheating;
        dropdown.Value = (int)LanguageMgr.GetInstance().GetCrrLanguage();
        // The index is cast straight to LanguageType, so the options must stand in the order of
        // its values. The language is changed in the callback handed to Reload.
        dropdown.Changed += static language => StartGame.Reload(() => LanguageMgr.GetInstance().UpdateLauguageCache((LanguageType)language));
        // Switches between 1 and 2; any other speed goes to 2 first.
        _TimeScale.Clicked += static () => Scene.Current.Application.Speed = Scene.Current.Application.Speed == Fast ? 1 : Fast;
        _LimitBooster.Clicked += static () =>
        {
            foreach (var kind in (GameDataEnum[])[GameDataEnum.HAMMER, GameDataEnum.HORIZ, GameDataEnum.VERT, GameDataEnum.DICE]) GameData.GetInstance().AddData(kind, Boosters, "GM");
        };
        _Win.Clicked += () => EndLevel(static level => level.GameWinned(WinBonus, 3));
        _Fail.Clicked += () => EndLevel(static level => level.GameLosed([], []));
        _UnlockAllProps.Clicked += static () =>
        {
            foreach (string key in (string[])[ProConst.FRONT_PROPS_UNLOCK, ProConst.HAMMER_UNLOCK, ProConst.HORIZR_UNLOCK, ProConst.VERT_UNLOCK, ProConst.DICER_UNLOCK])
                DataMgr.SaveObjectData(key, true);
        };
        // Saved data, preferences and the level records are all emptied before the reload, which
        // would otherwise start with what remained of them. The flush writes the emptied
        // preferences out first.
        _AllRmoveData.Clicked += static () =>
        {
            DataMgr.DeleteAll();
            Device.Current.Preferences.DeleteAll();
            Device.Current.Preferences.Flush();
            ServiceMgr.Get<AllLevelData>().ClearAll();
            StartGame.Reload();
        };
        clearLevelUpdate.Clicked += LevelUpdater.DeleteAllLevelUpdateVersions;
        switchLevelServer.Clicked += () =>
        {
            LevelUpdater.This.UseDebugSettings = !LevelUpdater.This.UseDebugSettings;
            UpdateSwitchServerButtonText();
        };
        UpdateSwitchServerButtonText();
        _UpdataLevel.Clicked += () =>
        {
            // Empty text, 0 and numbers too large for an int are ignored.
            if (Number(_LevelInput.Content) is { } level and > 0) SetProgress(level);
        };
        levelLogToggle.Changed += Eliminate.instance.EnableLog;
        // Unlike the level field, these two accept 0.
        OnNumber(_Collecy, static number => ServiceMgr.Get<CollectActivityServices>().test = number);
        OnNumber(passCheckBadge, static number => ServiceMgr.Get<PassCheckServices>().SetItemCollect(number));
        _Hidden.Clicked += () =>
        {
            _Buttons.SetActive(!_Buttons.ActiveSelf);
            // Reads the state that the line above has just set, so the two groups end up opposite
            // even if they began alike.
            _HiddenButtons.SetActive(!_Buttons.ActiveSelf);
        };
        foreach (var (name, open) in HiddenForms.All) AddHidden(name, open);
    }

    /// <summary>
    /// Does nothing outside a level, and the panel stays open. Within one, the panel closes before
    /// the level ends, so that it does not lie over what the ending shows.
    /// </summary>
    private void EndLevel(Action<EliminateServices> end)
    {
        if (!TemporaryData.Current.IsInLevel) return;
        CloseUIForm();
        end(ServiceMgr.Get<EliminateServices>());
    }

    private void AddHidden(string name, Action open)
    {
        // The first child serves as the model, so it must stay first. The copy is switched on
        // explicitly, whatever the state of the model.
        var button = _HiddenButtons.Children[0].Copy(_HiddenButtons, name);
        button.SetActive(true);
        button.GetAll<Text>()[0].Content = name;
        button.Get<Button>()!.Clicked += () =>
        {
            CloseUIForm();
            open();
        };
    }

    /// <summary>
    /// Acts when editing ends, not on each key, so typing 25 does not first apply 2.
    /// </summary>
    private static void OnNumber(InputField field, Action<int> action) => field.Ended += text =>
    {
        if (Number(text) is { } number) action(number);
    };

    /// <summary>
    /// Digits only, so "-5", "+5" and " 5" give null, and "007" gives 7. Empty text passes the
    /// digit test, since it has no character to fail it, but TryParse then refuses it;
    /// "99999999999" fails there by overflow.
    /// </summary>
    private static int? Number(string text) => text.All(char.IsAsciiDigit) && int.TryParse(text, out int number) ? number : null;
}
