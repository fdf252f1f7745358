/*
 * Shows the entrance only while RemoveAdsServices reports the offer open, asking once on creation
 * and again at each MESSAGE_REMOVE_ADS; the message's value is ignored. A tap opens
 * RemoveAdsUIForm.
 */
using Engine;
using MatchGame;
using UIFramework;

/// <summary>Leads to the removal of adverts while it is on offer.</summary>
public sealed class RemoveAdsEntrance : BaseItem
{
    public SceneObject _Entrance = null!;

    public void OnOpen(object? value) => _Entrance.SetActive(ServiceMgr.Get<RemoveAdsServices>().IsOpen());

    public void OnEntrance()
    {
        SoundMgr.GetInstance().PlayAudioEffect("UI_Btn");
        UIMgr.GetInstance().ShowUIForms<RemoveAdsUIForm>();
    }

    protected override void OnCreate()
    {
        ReceiveMessage(ProConst.MESSAGE_REMOVE_ADS, OnOpen);
        OnOpen(null);
        RigisterButtonObjectEvent(_Entrance, _ => OnEntrance());
    }
}
