using System.Numerics;
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Moles that come up again when a move leaves them alone.</summary>
internal sealed class WhackAMoleObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [WhackAMole] = new()
        {
            Template = ITEM_WHACK_A_MOLE,
            Cells = (WhackAMoleListener, 2, 2),
            Behaviour = () => new WhackAMoleObstacle(),
            Icon = "middle/33whack_a_mole/target_mole",
            MissileWeight = (20, 120),
            KeepsTemplateLife = true,
            BringsSeveral = true,
        },
        [WhackAMoleListener] = new() { Template = ITEM_WHACK_A_MOLE_LISTENER },
    };

    private EliminateWhackAMole? whackAMole;

    /// <summary>It has raised a mole in this turn.</summary>
    private bool isThisRoundMoleSetted;

    public override void SetUpShow(SceneObject show)
    {
        whackAMole = show.Get<EliminateWhackAMole>();
        whackAMole?.ChangeLife(Item.lifeIndex, null);
    }

    public override void ShowHit(EliminateItem? listener)
    {
        whackAMole?.ChangeLife(Item.dying ? -1 : Item.lifeIndex, Manager);
        if (Item.dying) Show(PARTICLE_WHACK_A_MOLE, Sound.WhackAMoleCheeseBreak);
        else
        {
            Item.PlayClick();
            Manager.PlaySound(Sound.WhackAMoleMoleHide, Position);
        }
    }

    public override (Vector3 Place, Sprite? Look) LostPart(int life, EliminateItemType flavour, Vector3 start) =>
        (whackAMole?.moles.ElementAtOrDefault(life)?.Object.Position ?? start, null);

    public override void OnMoveBegun() => isThisRoundMoleSetted = false;

    public override void OnReactionsDone()
    {
        if (isThisRoundMoleSetted || Item.dying || Item.oneInteractionRoundDestroyed || Item.lifeIndex >= Item.totalLifeCount - 1) return;
        isThisRoundMoleSetted = true;
        Item.LifeIndex++;
        whackAMole?.ChangeLife(Item.lifeIndex, null);
        Manager.FreshTarget(WhackAMole, 1);
        Manager.PlaySound(Sound.WhackAMoleMoleShow, Position);
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_WHACK_A_MOLE = "e_wamole";
    public const string ITEM_WHACK_A_MOLE_LISTENER = "e_wamolel";
    public const string PARTICLE_WHACK_A_MOLE = "ef_wamole";
    public const string PARTICLE_WHACK_A_MOLE_HIDE = "ef_wamoleh";
}
