using System.Globalization;
using EliminateModule;
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Starts the game once a run: saved data, managers, services, the first form. <see cref="Afresh"/> starts it again from inside.</summary>
public sealed partial class StartGame : Component
{
    /// <summary>Testers play.</summary>
    public bool _TestModeInEditor;

    public static StartGame GetInstance() => Scene.Current.FindByName("_StartGame")!.Get<StartGame>()!;

    /// <summary>Reads what the first picture needs. Any thread may call.</summary>
    public static void Prepare(Assets assets)
    {
        ComponentTypes.Add(typeof(EliminateItem).Assembly);
        ComponentTypes.Add(typeof(StartGame).Assembly);
        assets.Load<SceneObject>(SysDefine.SYS_PATH_CANVAS);
        assets.Load<SceneObject>("UIForms/" + ProConst.LEVEL_LOAGING_UI_FROMS);
    }

    /// <summary>Reads what comes after that: the map, and what every level has. The window is still opening meanwhile.</summary>
    public static void PrepareMore(Assets assets)
    {
        string[] next =
        [
            "UIForms/MainUIForm", .. PooledTemplates.Early,
            "templates/eui", "templates/stage/e_camera", "templates/e_dynamic", "templates/e_mover", "templates/e_grid", "templates/pieces/e_match4",
        ];
        foreach (string template in next) assets.Load<SceneObject>(template);
    }

    /// <summary>Puts the game into a scene. It begins with the next step.</summary>
    public static StartGame Open(Scene scene, bool testMode = false)
    {
        Prepare(scene.Assets);
        // Made while inactive, so that the mode is known when the component is created.
        var holder = new SceneObject("_StartGame", scene.Root);
        holder.SetActive(false);
        var game = holder.Add<StartGame>();
        game._TestModeInEditor = testMode;
        holder.SetActive(true);
        return game;
    }

    /// <summary>
    /// The soft restart: after another language, another account or another copy of the record. Managers and services stay, all that
    /// they had under way ends.
    /// </summary>
    /// <param name="change">Done before the loading form leads on.</param>
    public static void Reload(Action? change = null)
    {
        Log.Info("重新加载");
        GetInstance().Afresh();
        change?.Invoke();
        UIMgr.GetInstance().ShowUIForms<BaseUIForm>(ProConst.LEVEL_LOAGING_UI_FROMS);
    }

    /// <summary>Without the loading form.</summary>
    public void Afresh()
    {
        HandOver.DropAll();
        OccludeUIForm.ResetUIForm();
        GlobalLoadingUIForm.ResetUIForm();
        UIMgr.GetInstance().CloseALLUIForms();
        UIMgr.GetInstance().DestroyALLUIForms();
        ResourcesMgr.GetInstance().ClearAll();
        AnimationMrg.GetInstance().RemoveAll();
        Eliminate.instance.Close();
        TemporaryData.Current.IsInLevel = false;
        TimeMgr.GetInstance().ClearTimers();
        MessageCenter.ClearALLMsgListener();
        InitTrackAddMsgListener();
        InitServicesAgain();
    }

    protected override void OnCreate()
    {
        TemporaryData.Current.IsDebugMode = _TestModeInEditor;
        TestModeInEditor.GetInstance()._TestModeInEditor = _TestModeInEditor;
        if (_TestModeInEditor)
        {
            Object.Add<JudgeDraw>();
            Object.Add<FPS>();
        }
        Scene.Application.Quitting += static () => MessageCenter.Tell(ProConst.MESSAGE_UPDATE_END_GAME);
    }

    protected override void OnStart()
    {
        DataMgr.Init();
        Account.SetLastLoggedInUserInfo();
        ExcelMgr.GetInstance();
        SoundMgr.GetInstance();
        TimeMgr.GetInstance().Init();
        ObjectPoolMgr.GetInstance();
        AnimationMrg.GetInstance();
        ResourcesMgr.GetInstance();
        LanguageMgr.GetInstance().InitDicLauguageCache();
        UIMgr.GetInstance().InitUIFormsPathData(ExcelMgr.GetInstance().GetList<Tables.UIFormsConfigInfo.Sheet1>());
        InitLoad();
    }

    private static void InitLoad()
    {
        InitTrack();
        InitTrackAddMsgListener();
        RegisterServices();
        InitServices();
        InitTrack2();
        UIMgr.GetInstance().ShowUIForms<BaseUIForm>(ProConst.LEVEL_LOAGING_UI_FROMS);
        if (GameTrackData.LaunchTimesDaily == 1) Tracker.This.TrackEvent(ProConst.TRACK_LOADINGTIME_MORE_N_SECONDS, Device.Current.Running.TotalSeconds.ToString(CultureInfo.InvariantCulture));
        new BackButtonClickCommond().Execute();
        Account.Init();
    }
}
