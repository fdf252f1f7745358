using System.Numerics;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>A penguin in a block of ice that has to fall out of the board.</summary>
internal sealed class PenguinObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Penguin] = new()
        {
            Template = ITEM_PENGUIN,
            Cells = (PenguinListener, 2, 2),
            BringsSeveral = true,
            Behaviour = () => new PenguinObstacle(),
            FallsOut = true,
            FallsStraight = true,
            Icon = "middle/34penguin/target_penguin",
            FlyingCopy = FLY_PENGUIN,
            MissileWeight = (0, 0),
            FlightScale = new(2),
        },
        [PenguinListener] = new()
        {
            Template = ITEM_PENGUIN_LISTENER,
            FallsOut = true,
            FallsStraight = true,
            TakesHammer = part => part.GetItemController() is { lifeIndex: not 0 },
        },
    };

    public override bool MayExit => Item.lifeIndex == 0; // once its ice is gone

    public override bool TakesHit(EliminateItemType by, EliminateItem? listener, out EliminateItemType flavour) => base.TakesHit(by, listener, out flavour) && Item.lifeIndex > 0;

    /// <summary>Without its ice it may be standing before its exit.</summary>
    public override void ShowHit(EliminateItem? listener)
    {
        Show(PARTICLE_PENGUIN, Sound.PenguinIceBreak);
        foreach (var grid in Item.GetListenerGrids())
            if (Item is { lifeIndex: 0, dying: false }) Manager.TryExitMove(grid);
    }

    public override void OnExit() => Manager.PlaySound(Sound.PenguinCollect, Position);

    public override void AdjustFlight(EliminateItemType flavour, ref Vector3 position, ref float delay) => delay = 0.1f;
}

public static partial class EliminateConstant
{
    public const string ITEM_PENGUIN = "e_penguin";
    public const string ITEM_PENGUIN_LISTENER = "e_penguinl";
    public const string FLY_PENGUIN = "e_penguin_fly";
    public const string PARTICLE_PENGUIN = "ef_penguin";
}
