/*
 * Keeps the whole panel visible only while the offer is open, checked on creation and at each
 * MESSAGE_REMOVE_ADS. Buying passes no callback, so hiding it is left to that message.
 */
using Engine;
using MatchGame;
using UIFramework;

/// <summary>Offers the removal of adverts beside a won level, where they come.</summary>
public sealed class RemoveAdsWinUIForm : BaseItem
{
    public SceneObject _Buy = null!;
    public Text _BuyPrice = null!;
    public Text _CoinNum = null!;

    public void OnOpen(object? value) => Object.SetActive(ServiceMgr.Get<RemoveAdsServices>().IsOpen());

    protected override void OnCreate()
    {
        ReceiveMessage(ProConst.MESSAGE_REMOVE_ADS, OnOpen);
        RemoveAdsOffer.Show(_CoinNum, _BuyPrice);
        RigisterButtonObjectEvent(_Buy, _ => RemoveAdsOffer.Buy(nameof(RemoveAdsWinUIForm)));
        OnOpen(null);
    }
}
