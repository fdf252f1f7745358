/*
 * Describes the piggy bank kind and shows whether the bank still takes hits. SetUp asks for news
 * of targets and shows the open bank, and OnTargetMet swaps it for the closed one. Whether a hit
 * counts does not depend on that picture: CanBeHit asks the manager each time whether piggy banks
 * are still a target.
 */
using System.Numerics;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A piggy bank: each hit brings something, until the level has enough.</summary>
internal sealed class PiggyBankObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [PiggyBank] = new()
        {
            Template = ITEM_PIGGY_BANK,
            Behaviour = () => new PiggyBankObstacle(),
            Icon = "middle/08piggybank/target_piggybank",
            FlyingCopy = FLY_PIGGY_BANK,
            Foreseen = Foreseen.ByHits,
            BringsSeveral = true,
            HitSound = Sound.PiggyBank,
            MissileWeight = (0, 100),
            GoesWithItsAnimation = true,
            FlightScale = Vector3.One,
            CountSound = Sound.PiggyBankCollect,
            MayBeEndless = true,
            TakesHammer = bank => bank.EnableDestroy(All),
            Clearance = Clearance.StaysWithOneHit,
        },
    };

    /// <summary>A record with so many lives means one that never breaks.</summary>
    private const int Endless = 1000;

    public override void SetUp()
    {
        // An item without a parent grid neither hears of targets nor has its picture set here.
        if (Item.parentGrid is null) return;
        Item.HearOfTargets();
        Close(false);
    }

    public override bool Read(EliminateItemData record)
    {
        // A record of 999 lives returns false and changes nothing, while 1000 switches the life
        // loop on.
        if (record.lifeCount < Endless) return false;
        Item.enableLifeLoop = true;
        return true;
    }

    public override bool? CanBeHit => Manager.IsTarget(PiggyBank);

    public override void OnLifeLost() => Item.LifeChangeShowAnimation("life_change");

    public override void OnTargetMet() => Close(true);

    /// <summary>
    /// The two displays exclude each other: closing shows "closed" and hides the life display,
    /// opening does the reverse. A missing child is skipped.
    /// </summary>
    private void Close(bool isClosed)
    {
        Item.showGO?.Find("closed")?.SetActive(isClosed);
        Item.showGO?.Find(EliminateItem.LifeChangeShow)?.SetActive(!isClosed);
    }

    public override void AdjustFlight(EliminateItemType flavour, ref Vector3 position, ref float delay)
    {
        // The offset is added to the caller's position, but the delay is replaced, whatever it
        // was.
        position += new Vector3(0, 2, 0);
        delay = 0.6333333f;
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_PIGGY_BANK = "e_pbank";
    public const string FLY_PIGGY_BANK = "e_pbank_fly";
}
