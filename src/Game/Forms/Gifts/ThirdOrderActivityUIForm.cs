using Engine;
using MatchGame;
using UIFramework;

/// <summary>Tells what the winning streak is, and how far the player has come. Its lists have an entry for each stage.</summary>
public sealed class ThirdOrderActivityUIForm : BaseUIForm
{
    /// <summary>Lie over the golden frame of what is still to come.</summary>
    public SceneObject[] coverList = [];

    /// <summary>Marks where the player is.</summary>
    public SceneObject[] hook = [];
    public Text[] winsList = [];

    /// <summary>The boosters' pictures.</summary>
    public SceneObject[] rewardList = [];
    public SceneObject _Close = null!;
    public SceneObject _Play = null!;

    public void Init()
    {
        int reached = (int)ServiceMgr.Get<ThirdOrderActivityServices>().GetStage();
        for (int stage = 1; stage <= coverList.Length; stage++)
        {
            int i = stage - 1;
            coverList[i].SetActive(stage > reached);
            hook[i].SetActive(stage == reached);
            winsList[i].Content = string.Format(LanguageMgr.GetInstance().GetLanguageStr(1203), stage);
            StreakRewards.Show(rewardList[i], (ThirdOrderActivityStageEnum)stage);
        }
    }

    public override void OnClose()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        CloseUIForm();
    }

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        RigisterButtonObjectEvent(_Play, _ => OnClose());
    }
}
