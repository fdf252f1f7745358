using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>What the forms, the panel and the balloons do with the prizes of the race.</summary>
internal static class HotAirBalloonPrize
{
    private static HotAirBalloonScervices Race => ServiceMgr.Get<HotAirBalloonScervices>();

    /// <summary>A bubble below the tapped thing shows what the winner of that stage gets.</summary>
    public static void Preview(SceneObject tapped, int stage) =>
        PreviewUIForm.ShowBox(tapped, HotAirBalloonScervices.PersonalReward(stage), PreviewUIForm.PreviewDirection.Down, PreviewUIForm.UnitEnum.PassCheck);

    /// <summary>Ends the race, with the prize if the player has won it.</summary>
    /// <param name="box">What the prize is in.</param>
    public static void Claim(Sprite? box)
    {
        if (Race.Claim() is { } gift && UIMgr.GetInstance().ShowUIForms<RewardUIForm2>() is { } form) form.Init(gift, OfferNext, "", box);
        else OfferNext();
    }

    /// <summary>After a race the next one follows at once, as long as there is time.</summary>
    private static void OfferNext()
    {
        var popUps = ServiceMgr.Get<PopUpServices>();
        if (Race.IsOpen())
        {
            Race.Open();
            UIMgr.GetInstance().ShowUIForms<HotAirBalloonStartUIForm>()?.Init(popUps.NextPopUp);
        }
        else
        {
            popUps.NextPopUp();
        }
    }
}
