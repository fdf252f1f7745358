using EliminateModule;
using Engine;
using MatchGame;
using UIFramework;

/// <summary>The first form of all: gets everything ready, then makes way for the main screen, or for the level of a new player.</summary>
public sealed partial class LoagingUIForm : BaseUIForm
{
    private const string GamesStarted = "EnterGameNum";
    private const float BeforeLevel = 0.2f;

    protected override void OnStart()
    {
        progressText.Object.SetActive(false);
        if (Scene.Application.Reachability() == Reachability.None) PreloadResources();
        else CheckLevelUpdate();
    }

    public void PreloadResources()
    {
        SendMessage(ProConst.MESSAGE_UPDATE_LEADERBOARD);
        ClearConfirmUIForm();
        progressBarRoot.SetActive(false);
        ExcelMgr.GetInstance().PreloadResources(LevelUpdater.This.GetLevelInfos().Select(static info => (info.level, info.type)));
        PooledTemplates.Register();
        ResourcesMgr.GetInstance().PreloadingAction(Begin);
        PooledTemplates.Preload();
    }

    public void InitMainUI()
    {
        foreach (string map in ProConst.LEVEL_MAP_ITEM) ObjectPoolMgr.GetInstance().PreloadingTemplate(map, 1);
        Welcome();
        Device.Current.Preferences.FlushNow(); // whoever plays for nothing has to know before
        ServiceMgr.Get<EliminateServices>().TakeUp();
        int mandatory = CommonTable.Consume("MandatoryGame");
        bool goesHome = ServiceMgr.Get<AllLevelData>().CurrentMaxLevel > mandatory;
        var next = new SequenceAnimation().AppendInterval(0).AppendCallback(static () => UIMgr.GetInstance().ShowUIForms<MainUIForm>()?.Init());
        if (goesHome) next.AppendCallback(CloseUIForm);
        else next.AppendInterval(BeforeLevel).AppendCallback(StartLevel); // until the level stands, this form keeps all touches
    }

    public override void Hiding()
    {
        Dissolve.Place();
        base.Hiding();
    }

    private void Begin()
    {
        InitMainUI();
        StartServerLogin(FinishFirstLogin);
    }

    private static void Welcome()
    {
        using var together = DataMgr.Together();
        int started = DataMgr.GetObjectData(GamesStarted, 0);
        DataMgr.SaveObjectData(GamesStarted, started + 1);
        if (started != 0) return;
        ServiceMgr.Get<GiftConfigureData>().ReceiveGift(CommonTable.Reward("InitCoin"), nameof(LoagingUIForm));
    }

    private static void StartLevel()
    {
        var now = TemporaryData.Current;
        int level = ServiceMgr.Get<AllLevelData>().CurrentMaxLevel;
        (now.InLevel, now.InNewLevel, now.LevelEnum) = (level, true, LevelBtnEnum.Normal);
        var host = ServiceMgr.Get<EliminateServices>();
        bool loading = Eliminate.instance.LoadLastHalfResource((_, isComplete) =>
        {
            if (isComplete) Enter();
        });
        if (!loading) Enter();

        void Enter()
        {
            if (UIMgr.GetInstance().CurrentShowUIFormsTopPopUp() is { } unread)
            {
                unread.Hold(new HandOver(Enter)); // or nobody would ever see it
                return;
            }
            CloseALLUIForms();
            using var together = DataMgr.Together();
            host.TakeLife(nameof(LoagingUIForm));
            host.EnterGame(level, LevelDifficulty.Normal, [], ActivityPropSendShowStyle.None, []);
        }
    }
}
