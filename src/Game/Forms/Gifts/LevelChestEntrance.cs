/*
 * Ties the base entrance to the level chest's service and messages; an update calls Grow with no
 * callback.
 */
using UIFramework;

namespace MatchGame;

public sealed class LevelChestEntrance() : ChestEntrance(ProConst.MESSAGE_UPDATE_LEVEL_CHEST, ProConst.MESSAGE_STRATR_LEVEL_CHEST)
{
    protected override ChestServices Chest => ServiceMgr.Get<LevelChestServices>();

    public override void MessageUpdate(object? value) => Grow(null);
}
