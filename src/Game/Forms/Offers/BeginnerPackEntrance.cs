/*
 * Shows the entrance only while the pack's state is Open and counts down to OfferEnd; Follow wires
 * the tap and the message, then runs Show once itself.
 */
using MatchGame;
using UIFramework;

/// <summary>Leads to the starter pack while it is on offer.</summary>
public sealed class BeginnerPackEntrance : OfferEntrance
{
    private static BeginnerPackServices Pack => ServiceMgr.Get<BeginnerPackServices>();

    public override void Show(object? value) => Show(Pack.GetBeginnerPackEnum() == BeginnerPackEnum.Open, Pack.OfferEnd);

    protected override void Open() => UIMgr.GetInstance().ShowUIForms<BeginnerPackUIForm>()?.Init();

    protected override void OnCreate() => Follow(ProConst.BEGINNER_PACK_ENTRANCE);
}
