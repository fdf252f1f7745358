using UIFramework;

namespace MatchGame;

/// <summary>The chest that fills with won levels. It is switched off: the star chest does the same.</summary>
public sealed class LevelChestServices() : ChestServices(ProConst.LEVEL_CHEST_SERVIVES_DATA, "LevelChest", ProConst.AD_PAGE_LEVELREWARDS)
{
    public override bool IsOpen() => false;

    public void AddLevelChestNum() { }
}
