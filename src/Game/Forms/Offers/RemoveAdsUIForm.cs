/*
 * Shows coins and price through RemoveAdsOffer and sells the offer there; CloseUIForm is passed
 * along, so a purchase closes this window after the reward form was asked for.
 */
using Engine;
using MatchGame;
using UIFramework;

/// <summary>No more adverts between levels, and coins on top.</summary>
public sealed class RemoveAdsUIForm : WindowForm
{
    public SceneObject _Close = null!;
    public SceneObject _Buy = null!;
    public Text _BuyPrice = null!;
    public Text _CoinNum = null!;

    protected override void OnCreate()
    {
        RemoveAdsOffer.Show(_CoinNum, _BuyPrice);
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        RigisterButtonObjectEvent(_Buy, _ => RemoveAdsOffer.Buy(nameof(RemoveAdsUIForm), CloseUIForm));
    }
}
