using Engine;
using MatchGame;
using UIFramework;

/// <summary>The wheel's entrance. Its badge tells that a turn waits, and whether it is free or costs a video.</summary>
public sealed class TurntableActivityEntrance : BaseItem
{
    public SceneObject _Entrance = null!;
    public SceneObject _Tipe = null!;
    public SceneObject _Free = null!;
    public SceneObject _Video = null!;

    public void ShowTipe(object? value)
    {
        var wheel = ServiceMgr.Get<TurntableActivityServices>();
        bool open = ServiceMgr.Get<AllLevelData>().CurrentMaxLevel >= CommonTable.Consume("TurntableActivityStart");
        _Entrance.SetActive(open);
        bool free = wheel.GetFreeNum() == 0;
        _Free.SetActive(open && free);
        _Video.SetActive(!free);
        _Tipe.SetActive(open && (free || wheel.HasAdvertTurns && wheel.PauseLeft <= 0 && ServiceMgr.Get<AdvertisingServices>().HasVideo(ProConst.AD_PAGE_SPIN)));
    }

    protected override void OnCreate()
    {
        OnClick(_Entrance, () => UIMgr.GetInstance().ShowUIForms<TurntableActivityUIForm>()?.Init());
        foreach (string message in (string[])[ProConst.TURNTABLE_ACTIVITY_UPDATE, ProConst.TURNTABLE_ACTIVITY_FREENUM, ProConst.MAIN_UI_FORM_DISPKAY, ProConst.AD_LOAD_SUCCEEDED])
            ReceiveMessage(message, ShowTipe);
        ShowTipe(null);
    }
}
