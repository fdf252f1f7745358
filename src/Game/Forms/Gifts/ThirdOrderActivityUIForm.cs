using Engine;
using MatchGame;
using UIFramework;

/// <summary>Tells what the winning streak is, and how far the player has come. Its lists have an entry for each stage.</summary>
public sealed class ThirdOrderActivityUIForm : BaseUIForm
{
    /// <summary>Lie over what is still to come.</summary>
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
            ShowRewards(rewardList[i].GetAll<Image>(), ThirdOrderActivityServices.GetGift((ThirdOrderActivityStageEnum)stage));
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

    private static void ShowRewards(IReadOnlyList<Image> places, GiftData? gift)
    {
        var items = gift?.Content.Values.ToArray() ?? [];
        for (int i = 0; i < places.Count; i++)
        {
            places[i].Object.SetActive(i < items.Length);
            if (i < items.Length) places[i].Sprite = ResourcesMgr.GetInstance().LoadResource<Sprite>(items[i].Path);
        }
    }
}
