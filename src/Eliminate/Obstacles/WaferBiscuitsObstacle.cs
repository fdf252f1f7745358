using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>One wafer over many cells. One broken cell breaks it whole.</summary>
internal sealed class WaferBiscuitsObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [WaferBiscuits] = new()
        {
            Template = ITEM_WAFER_BISCUITS,
            Behaviour = () => new WaferBiscuitsObstacle(),
            Icon = "middle/21wafer_biscuits/target_wafer_biscuits",
            MissileWeight = (20, 120),
            Work = (work, target) => work.ControllerListenerMinLifeCounts(target),
            CountsEveryHit = true,
            Foreseen = Foreseen.ByLivesAtOnce,
            BringsSeveral = true,
        },
        [WaferBiscuitsListener] = new()
        {
            Template = ITEM_WAFER_BISCUITS_LISTENER,
            HitEffect = PARTICLE_WAFER_BREAK,
            LastHitEffect = "",
            SoundOfLife = life => life == 0 ? Sound.WaferBiscuitsBomb : Sound.WaferBiscuitsBreak,
        },
    };

    public override bool Read(EliminateItemData record)
    {
        Cell.GetParentPage().AddOneWholeWaferBiscuitsPath(Item);
        return true;
    }

    public override void ShowHit(EliminateItem? listener)
    {
        if (listener is not { dying: true }) return;
        Item.dying = true;
        Manager.FreshTarget(WaferBiscuits, -Item.GetListeners().Length);
        Cell.GetParentPage().DestroyOneWholeWaferBiscuits(Item, listener);
        Item.StartRoutine(Item.DelayDestroyItem(0.01f, false));
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_WAFER_BISCUITS = "e_waferb";
    public const string ITEM_WAFER_BISCUITS_LISTENER = "e_waferbl";
    public const string PARTICLE_WAFER_BREAK = "ef_waferbreak";
    public const string PARTICLE_WAFER_BOMB = "ef_waferbomb";
}
