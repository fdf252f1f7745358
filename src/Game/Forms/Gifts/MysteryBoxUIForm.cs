/*
 * Offers a box for a rewarded advert: the open button hands the advertising service two callbacks,
 * and only OnVideoRewarded gives the reward, while the other just closes the form.
 */
using Engine;
using MatchGame;
using UIFramework;

/// <summary>What is in the box? An advert opens it.</summary>
public sealed class MysteryBoxUIForm : BaseUIForm
{
    public SceneObject _Close = null!;
    public SceneObject _Open = null!;

    public void Init() => Tracker.This.TrackAdShowButton(ProConst.AD_PAGE_MYSTERYREWARDS);

    public void OnVideoRewarded(AdSdkData eve)
    {
        // The count and the reward change within one DataMgr scope, which ends before the form
        // closes.
        using (DataMgr.Together())
        {
            var boxes = ServiceMgr.Get<MysteryBoxServices>();
            boxes.AddNum();
            boxes.ReceiveReward();
        }
        CloseUIForm();
        Log.Info("获得奖励");
    }

    public override void OnClose()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        CloseUIForm();
    }

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(_Close, _ => OnClose());
        OnClick(_Open, () =>
        {
            Tracker.This.TrackAdClickButton(ProConst.AD_PAGE_MYSTERYREWARDS);
            ServiceMgr.Get<AdvertisingServices>().ShowVideo(ProConst.AD_PAGE_MYSTERYREWARDS, OnVideoRewarded, CloseUIForm);
        });
    }
}
