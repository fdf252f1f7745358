using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Puts three pieces into bubbles.</summary>
internal sealed class BubbleMachineObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [BubbleMachine] = new()
        {
            Template = ITEM_BUBBLE_MACHINE,
            Behaviour = () => new BubbleMachineObstacle(),
            FlyingCopy = FLY_BUBBLE_MACHINE,
            SoundOfLife = life => life == 0 ? Sound.BubbleMachine1 : Sound.BubbleMachine2,
        },
    };

    public override bool LeaveBehind(EliminateReact reactions)
    {
        reactions.GenerateBubbles(Item);
        return true;
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_BUBBLE_MACHINE = "e_bubblem";
    public const string FLY_BUBBLE_MACHINE = "e_bubblemfly";
    public const string PARTICLE_BUBBLE_BLAST = "ef_bmb_blast";
}
