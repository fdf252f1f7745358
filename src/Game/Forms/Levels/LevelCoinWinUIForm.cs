using Engine;
using MatchGame;
using UIFramework;

/// <summary>Won a level of coins.</summary>
public sealed class LevelCoinWinUIForm : BaseUIForm
{
    private int _CoinNum;

    public SceneObject _PlayBtn = null!;
    public SceneObject _CloseBtn = null!;
    public Text coins = null!;

    public void Init(int star, int score, int coinNum)
    {
        _CoinNum = coinNum;
        GameData.GetInstance().AddData(GameDataEnum.CION, coinNum, nameof(LevelCoinWinUIForm), sendMessage: false);
        Tween.Number(0, coinNum, 0.8f, value => coins.Content = $"+{value:0}", coins.Object).Ease(Ease.OutCubic);
        RigisterButtonObjectEvent(_PlayBtn, _ => OnClose());
        RigisterButtonObjectEvent(_CloseBtn, _ => OnClose());
    }

    public override void OnClose()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        Dissolve.Place();
        Eliminate.instance.Close();
        CloseUIForm();
        UIMgr.GetInstance().ShowUIForms<BaseUIForm>(ProConst.MAIN_UI_FROMS);
        ServiceMgr.Get<HomeScreenProcessServices>().StartProcess(TemporaryData.Current.InNewLevel, _CoinNum);
    }
}
