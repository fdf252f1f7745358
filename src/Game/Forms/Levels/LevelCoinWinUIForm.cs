/*
 * Pays out the coins of a won level and counts them up on screen. Both buttons end in OnClose,
 * which goes home with the amount that Init has stored.
 */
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
        // Paid before the count begins, so leaving during the 0.8 of animation costs the player
        // nothing.
        ServiceMgr.Get<EliminateServices>().GiveCoins(coinNum, nameof(LevelCoinWinUIForm));
        Tween.Number(0, coinNum, 0.8f, value => coins.Content = $"+{value:0}", coins.Object).Ease(Ease.OutCubic);
        RigisterButtonObjectEvent(_PlayBtn, _ => OnClose());
        RigisterButtonObjectEvent(_CloseBtn, _ => OnClose());
    }

    public override void OnClose()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        ServiceMgr.Get<HomeScreenProcessServices>().GoHome(_CoinNum);
    }
}
