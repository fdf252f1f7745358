/*
 * Registers four phonograph kinds and passes board events on to the EliminatePhonograph component
 * inside the item's show object. SetUpShow must come first, because it finds and initializes that
 * component. Read, OnLifeLost and OnMoveDone then hand their work to it, and each does nothing
 * when it was not found.
 */
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>A phonograph: it holds the pieces on one of its sides, one more after each move.</summary>
internal sealed class PhonographObstacle : Obstacle
{
    /// <summary>
    /// The four kinds copy this and change only the template. The factory makes a new obstacle at
    /// each call, so no two items share a component reference.
    /// </summary>
    private static readonly ItemKind any = new() { Behaviour = () => new PhonographObstacle(), Clearance = Clearance.StaysWithOneHit };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Phonograph] = any with { Template = ITEM_PHONOGRAPH },
        [PhonographLeft] = any with { Template = ITEM_PHONOGRAPH_LEFT },
        [PhonographUp] = any with { Template = ITEM_PHONOGRAPH_UP },
        [PhonographDown] = any with { Template = ITEM_PHONOGRAPH_DOWN },
    };

    private EliminatePhonograph? phonograph;

    public override void SetUpShow(SceneObject show)
    {
        phonograph = show.Find("phonograph")?.Get<EliminatePhonograph>();
        phonograph?.Initialize(Manager, Cell);
    }

    /// <summary>It may cover cells from the start.</summary>
    public override bool Read(EliminateItemData record)
    {
        // An empty pathH covers nothing at the start, so no routine is started for it.
        if (record.pathH.Length > 0) SetPhonographGrids(Cell.PathOf(record));
        return true;
    }

    private void SetPhonographGrids(EliminateGrid[] path)
    {
        if (phonograph is not null) Cell.StartRoutine(phonograph.InitializeGridCount(path));
    }

    public override void OnLifeLost() => phonograph?.OnGridDestroyed(Cell.hIndex, Cell.wIndex);

    public override void OnMoveDone() => phonograph?.InteractionDone();
}

public static partial class EliminateConstant
{
    public const string ITEM_PHONOGRAPH = "e_phono";
    public const string ITEM_PHONOGRAPH_LEFT = "e_phonol";
    public const string ITEM_PHONOGRAPH_UP = "e_phonou";
    public const string ITEM_PHONOGRAPH_DOWN = "e_phonod";
}
