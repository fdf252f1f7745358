using Engine;
using MatchGame;
using UIFramework;

/// <summary>The wheel's entrance. Its badge tells that a turn waits.</summary>
public sealed class TurntableActivityEntrance : BaseItem
{
    public SceneObject _Entrance = null!;
    public SceneObject _Tipe = null!;

    public void ShowTipe(object? value)
    {
        var wheel = ServiceMgr.Get<TurntableActivityServices>();
        bool open = ServiceMgr.Get<AllLevelData>().CurrentMaxLevel >= CommonTable.Consume("TurntableActivityStart");
        _Entrance.SetActive(open);
        _Tipe.SetActive(open && (wheel.GetFreeNum() == 0 || wheel.HasAdvertTurns && wheel.PauseLeft <= 0 && ServiceMgr.Get<AdvertisingServices>().HasVideo(ProConst.AD_PAGE_SPIN)));
    }

    protected override void OnCreate()
    {
        OnClick(_Entrance, () => UIMgr.GetInstance().ShowUIForms<TurntableActivityUIForm>()?.Init());
        foreach (string message in (string[])[ProConst.TURNTABLE_ACTIVITY_UPDATE, ProConst.TURNTABLE_ACTIVITY_FREENUM, ProConst.MAIN_UI_FORM_DISPKAY, ProConst.AD_LOAD_SUCCEEDED])
            ReceiveMessage(message, ShowTipe);
        ShowTipe(null);
    }
}
