using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>Throws what it makes with its last life, and has all lives again, until the level needs no more.</summary>
/// <param name="delay">After how many seconds it throws.</param>
internal abstract class RefillingObstacle(float delay) : Obstacle
{
    private const string Refilled = "2_0";

    public override float Refill()
    {
        Item.animating = true;
        return delay;
    }

    public override void OnLifeShown(bool isRefilled)
    {
        if (isRefilled) Item.lifeShowGOs![Item.lifeIndex]?.SetActive(false);
        Item.lifeShowGOs![0]?.Parent?.Find(Refilled)?.SetActive(isRefilled);
    }

    /// <summary>Nothing hits it any more.</summary>
    public override void OnMadeEnough()
    {
        Item.showGO?.Find("close")?.SetActive(true);
        Array.Fill(Item.destroyRestrictType, None);
        foreach (var display in Item.lifeShowGOs ?? []) display?.SetActive(false);
        if (Item.lifeShowGOs is [{ Parent: { } displays }, ..]) displays.Find(Refilled)?.SetActive(false);
    }
}
