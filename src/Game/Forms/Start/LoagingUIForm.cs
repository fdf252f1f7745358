using Engine;
using MatchGame;
using UIFramework;

/// <summary>The first form of all: gets everything ready, then makes way for the main screen.</summary>
public sealed partial class LoagingUIForm : BaseUIForm
{
    private const string GamesStarted = "EnterGameNum";

    protected override void OnStart() => PreloadResources();

    public void PreloadResources()
    {
        SendMessage(ProConst.MESSAGE_UPDATE_LEADERBOARD);
        PooledTemplates.Register();
        ResourcesMgr.GetInstance().PreloadingAction(() =>
        {
            InitMainUI();
            StartServerLogin(FinishFirstLogin);
        });
        PooledTemplates.Preload();
    }

    public void InitMainUI()
    {
        int started = DataMgr.GetObjectData(GamesStarted, 0);
        using (DataMgr.Together())
        {
            DataMgr.SaveObjectData(GamesStarted, started + 1);
            if (started == 0 && ExcelMgr.GetInstance().Get<Tables.Common.Sheet1>("InitCoin") is { } welcome)
                ServiceMgr.Get<GiftConfigureData>().ReceiveGift(welcome.Reward, nameof(LoagingUIForm), sendMessage: false);
        }
        new SequenceAnimation()
            .AppendInterval(0).AppendCallback(static () => UIMgr.GetInstance().ShowUIForms<MainUIForm>()!.Init())
            .AppendInterval(0.5f).AppendCallback(CloseUIForm);
    }
}
