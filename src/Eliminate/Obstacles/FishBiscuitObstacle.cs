using System.Numerics;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Fish biscuits, and the tins that fall into smaller tins and biscuits.</summary>
internal sealed class FishBiscuitObstacle : Obstacle
{
    private static readonly ItemKind fishBiscuitBox = new() { Behaviour = () => new FishBiscuitObstacle(), CountedAs = FishBiscuit, JumpsWhenHit = true };

    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [FishBiscuit] = new()
        {
            Template = ITEM_FISH_BISCUIT,
            CountedAs = FishBiscuit,
            Icon = "middle/32fish_biscuit/target_fish_biscuit",
            FlyingCopy = FLY_FISH_BISCUIT,
            BringsSeveral = true,
            HitEffect = PARTICLE_FISH_BISCUIT,
            HitSound = Sound.FishBiscuit,
            Work = (work, _) => work.Lives(FishBiscuitBox, FishBiscuitBoxHorizon, FishBiscuitBoxVertical, FishBiscuit)
                + 8 * work.Count(FishBiscuitBox) + 2 * (work.Count(FishBiscuitBoxHorizon) + work.Count(FishBiscuitBoxVertical)),
            WeighsLike = FishBiscuitBox,
        },
        [FishBiscuitBox] = fishBiscuitBox with { Template = ITEM_FISH_BISCUIT_BOX, Cells = (FishBiscuitBoxListener, 2, 2), MissileWeight = (20, 120) },
        [FishBiscuitBoxHorizon] = fishBiscuitBox with
        {
            Template = ITEM_FISH_BISCUIT_BOX_HORIZON,
            Cells = (FishBiscuitBoxMoveListener, 2, 1),
            FlyingCopy = FLY_FISH_BISCUIT_BOX_HORIZON,
            WeighsLike = FishBiscuitBox,
        },
        [FishBiscuitBoxVertical] = fishBiscuitBox with
        {
            Template = ITEM_FISH_BISCUIT_BOX_VERTICAL,
            Cells = (FishBiscuitBoxMoveListener, 1, 2),
            FlyingCopy = FLY_FISH_BISCUIT_BOX_VERTICAL,
            WeighsLike = FishBiscuitBox,
        },
        [FishBiscuitBoxListener] = new() { Template = ITEM_FISH_BISCUIT_BOX_LISTENER },
        [FishBiscuitBoxMoveListener] = new() { Template = ITEM_FISH_BISCUIT_BOX_MOVE_LISTENER },
    };

    public override void FallApart(EliminateReact reactions)
    {
        Vector3 right = new(GRID_SIDE_SIZE / 2, 0, 0), up = new(0, GRID_SIDE_SIZE / 2, 0);
        if (Item.itemType == FishBiscuitBoxHorizon) reactions.Split(Item, FishBiscuit, -right, right);
        else if (Item.itemType == FishBiscuitBoxVertical) reactions.Split(Item, FishBiscuit, -up, up);
        else
        {
            reactions.Split(Item, FishBiscuitBoxHorizon, Vector3.Zero);
            reactions.Split(Item, FishBiscuitBoxVertical, Vector3.Zero);
        }
    }

    public override void ShowHit(EliminateItem? listener)
    {
        if (Item.itemType == FishBiscuitBox)
            ShowStage([PARTICLE_FISH_BISCUIT_BOX1, PARTICLE_FISH_BISCUIT_BOX2, PARTICLE_FISH_BISCUIT_BOX3, PARTICLE_FISH_BISCUIT_BOX4], Sound.FishBiscuitBox2x2);
        else if (Item.itemType == FishBiscuitBoxHorizon) ShowStage([PARTICLE_FISH_BISCUIT_BOX_HORIZON1, PARTICLE_FISH_BISCUIT_BOX_HORIZON2], Sound.FishBiscuitBox1x2);
        else ShowStage([PARTICLE_FISH_BISCUIT_BOX_VERTICAL1, PARTICLE_FISH_BISCUIT_BOX_VERTICAL2], Sound.FishBiscuitBox1x2);
    }
}

public static partial class EliminateConstant
{
    public const string ITEM_FISH_BISCUIT = "e_fbiscuit";
    public const string ITEM_FISH_BISCUIT_BOX = "e_fbbox";
    public const string ITEM_FISH_BISCUIT_BOX_HORIZON = "e_fbboxh";
    public const string ITEM_FISH_BISCUIT_BOX_VERTICAL = "e_fbboxv";
    public const string ITEM_FISH_BISCUIT_BOX_LISTENER = "e_fbl";
    public const string ITEM_FISH_BISCUIT_BOX_MOVE_LISTENER = "e_fbml";
    public const string FLY_FISH_BISCUIT = "e_fbis_fly";
    public const string FLY_FISH_BISCUIT_BOX_HORIZON = "e_fbh_fly";
    public const string FLY_FISH_BISCUIT_BOX_VERTICAL = "e_fbv_fly";
    public const string PARTICLE_FISH_BISCUIT = "ef_fb";
    public const string PARTICLE_FISH_BISCUIT_BOX1 = "ef_fbbox1";
    public const string PARTICLE_FISH_BISCUIT_BOX2 = "ef_fbbox2";
    public const string PARTICLE_FISH_BISCUIT_BOX3 = "ef_fbbox3";
    public const string PARTICLE_FISH_BISCUIT_BOX4 = "ef_fbbox4";
    public const string PARTICLE_FISH_BISCUIT_BOX_HORIZON1 = "ef_fbboxh1";
    public const string PARTICLE_FISH_BISCUIT_BOX_HORIZON2 = "ef_fbboxh2";
    public const string PARTICLE_FISH_BISCUIT_BOX_VERTICAL1 = "ef_fbboxv1";
    public const string PARTICLE_FISH_BISCUIT_BOX_VERTICAL2 = "ef_fbboxv2";
}
