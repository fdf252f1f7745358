using System.Numerics;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A jelly bear under the ice, by how many cells it is wide and high.</summary>
internal sealed class LetterObstacle : Obstacle
{
    private static readonly ItemKind letter = new() { Template = ITEM_LETTER, Behaviour = () => new LetterObstacle(), CountedAs = Letter, StandsFor = Letter, StandsInNoCell = true };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Letter] = new()
        {
            Template = ITEM_LETTER,
            CountedAs = Letter,
            Icon = "bottom/03jelly_bear/target_jelly_bear",
            FlyingCopy = FLY_LETTER,
            Behaviour = () => new LetterObstacle(),
            HitSound = Sound.Letter,
            MissileWeight = (20, 120),
            Work = (work, _) => work.Lives(Letter),
            CountsEveryHit = true,
            Foreseen = Foreseen.ByCovers,
        },
        [Letter1x2] = letter with { Cells = (None, 1, 2) },
        [Letter2x4] = letter with { Cells = (None, 2, 4) },
        [Letter3x6] = letter with { Cells = (None, 3, 6) },
        [Letter2x1] = letter with { Cells = (None, 2, 1) },
        [Letter4x2] = letter with { Cells = (None, 4, 2) },
        [Letter6x3] = letter with { Cells = (None, 6, 3) },
    };

    private const float CellSize = GRID_SIDE_SIZE;

    // How it lies from its upper left cell: its picture fills one cell and stands upright.
    private static readonly Dictionary<EliminateItemType, (float Scale, float Angle, Vector3 Middle)> places = new()
    {
        [Letter1x2] = (2, 0, new(0, -0.5f * CellSize, 0)),
        [Letter2x4] = (4, 0, new(0.5f * CellSize, -1.5f * CellSize, 0)),
        [Letter3x6] = (6, 0, new(CellSize, -2.5f * CellSize, 0)),
        [Letter2x1] = (2, 90, new(0.5f * CellSize, 0, 0)),
        [Letter4x2] = (4, 90, new(1.5f * CellSize, -0.5f * CellSize, 0)),
        [Letter6x3] = (6, 90, new(2.5f * CellSize, -CellSize, 0)),
    };

    /// <summary>It gets its cells once all the ice is there.</summary>
    public override bool Read(EliminateItemData record)
    {
        if (record.itemType != Letter) Cell.GetParentPage().AddOneLetter(Item, record.itemType);
        return false;
    }

    public override bool LayOver(EliminateItemType size)
    {
        if (!places.TryGetValue(size, out var place)) return false;
        Item.Object.Position += place.Middle;
        Item.Object.Angle = place.Angle;
        Item.Object.LocalScale = new Vector3(place.Scale, place.Scale, 1);
        return true;
    }

    public override void ShowHit(EliminateItem? listener)
    {
        if (Item.dying) Manager.LetterFly(Item);
    }
}

public sealed partial class EliminateReact
{
    /// <summary>The last ice over a letter is gone.</summary>
    public void LetterFly(EliminateItem letter)
    {
        if (!manager.IsTarget(Letter)) return;
        var flight = new FlyInfo().SetFlyInfo(letter, Letter);
        flight.flyType = letter.FlyTypeOnDestroy();
        TargetFlyReaction([flight]);
    }
}

public sealed partial class EliminateManager
{
    public void LetterFly(EliminateItem letter) => reactions!.LetterFly(letter);
}

public static partial class EliminateConstant
{
    public const string ITEM_LETTER = "e_jellyb";
    public const string FLY_LETTER = "e_jelly_fly";
}
