using System.Numerics;
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>Cups on one cloth, which goes with the last of them.</summary>
internal sealed class LinkerObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Linker] = new()
        {
            Template = ITEM_LINKER,
            Behaviour = () => new LinkerObstacle(),
            Icon = "middle/16linker/target_linker",
            MissileWeight = (20, 120),
            Work = TargetWork.ByLives,
            CountsEveryHit = true,
            Foreseen = Foreseen.ByCells,
            BringsSeveral = true,
        },
        [LinkListener1] = new() { Template = ITEM_LINK_LISTENER, Icon = "middle/16linker/target_linker", TakesHammer = cup => cup.lifeIndex != 0 },
        [LinkListener2] = new()
        {
            Template = ITEM_LINK_LISTENER,
            Icon = "middle/16linker/target_linker",
            HitEffect = PARTICLE_LINKER_CUP,
            LastHitEffect = "",
            HitSounds = [Sound.None, Sound.LinkerListener],
            TakesHammer = cup => cup.lifeIndex != 0,
            Clearance = Clearance.StaysWithOneHit,
        },
    };

    private Vector3? clearedCup;

    public override bool Read(EliminateItemData record)
    {
        Cell.GetParentPage().AddOneWholeLinkerPath(Item);
        return true;
    }

    /// <summary>The cups that are still covered clatter, until the last one is bare.</summary>
    public override void ShowHit(EliminateItem? listener)
    {
        clearedCup = listener?.Object.Position;
        if (Item.dying)
        {
            Cell.GetParentPage().RemoveLinkerPath(Item);
            Manager.PlaySound(Sound.Linker, Position);
            return;
        }
        foreach (var cup in Item.GetListeners())
            if (Item.Owns(cup) && cup.lifeIndex == 1) cup.showGO?.Find("2")?.Get<Animator>()?.Play($"shake{Item.Scene.ShowRandom.Between(1, 4)}");
    }

    public override (Vector3 Place, Sprite? Look) LostPart(int life, EliminateItemType flavour, Vector3 start) => (clearedCup ?? start, null);
}

public static partial class EliminateConstant
{
    public const string ITEM_LINKER = "e_link";
    public const string ITEM_LINK_LISTENER = "e_linkl2";
    public const string PARTICLE_LINKER_CUP = "ef_link_cup";
    public const string PARTICLE_LINKER_PATH = "ef_link_path";
}
