using UIFramework;

namespace MatchGame;

/// <summary>The chest that fills with stars.</summary>
public sealed class StarChestServices() : ChestServices(ProConst.STAR_CHEST_SERVIVES_DATA, "StarChest", ProConst.AD_PAGE_STARREWARDS)
{
    /// <summary>The last level's stars before its win: from here its entrance counts on.</summary>
    public int initNum { get; private set; }

    /// <summary>Those of the win.</summary>
    public int endNum { get; private set; }

    public override bool IsOpen() => ServiceMgr.Get<AllLevelData>().CurrentMaxLevel >= CommonTable.Consume("StarChestStart");

    /// <param name="initNum">The level's stars before this win.</param>
    /// <param name="endNum">Those of this win.</param>
    public void AddLevelChestNum(int initNum, int endNum)
    {
        (this.initNum, this.endNum) = IsOpen() ? (initNum, endNum) : (0, 0);
        if (!IsOpen()) return;
        if (endNum > initNum) Fill(endNum - initNum);
        MessageCenter.SendMessage(ProConst.MESSAGE_STRATR_STAR_CHEST);
    }
}
