using MatchGame;
using UIFramework;

/// <summary>Leads to the presents for adverts until the day's are taken.</summary>
public sealed class FreeAdvertisingEntrance : OfferEntrance
{
    public override void Show(object? value) => Show(ServiceMgr.Get<FreeAdvertisingServices>().HasPresents, DailyCount.Midnight);

    protected override void Open() => UIMgr.GetInstance().ShowUIForms<FreeAdvertisingUIForm>()?.Init();

    protected override void OnCreate() => Follow(ProConst.FREE_ADVERTISONG_ENTRANCE);
}
