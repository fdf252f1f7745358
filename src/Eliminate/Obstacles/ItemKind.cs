using System.Numerics;

namespace EliminateModule;

/// <summary>
/// What the board must know of a type of item before one stands on it: the names of its assets, its size, what a hit shows, how much
/// missiles want it. Lives, layer and what may hit it stand in its template.
/// </summary>
public sealed record ItemKind
{
    // What it is, and how it stands on the board.

    public string Template { get; init; } = "";

    /// <summary>The template while the type counts for the baby, when that is another one.</summary>
    public string? BabyTemplate { get; init; }

    /// <summary>What it does beyond taking hits. Most need none.</summary>
    internal Func<Obstacle>? Behaviour { get; init; }

    /// <summary>For items larger than a cell: what stands for it in its cells, and how many it is wide and high.</summary>
    public (EliminateItemType Listener, int Width, int Height) Cells { get; init; }

    /// <summary>It stands in no cell: lays it on the page. The cell is that whose record names it, if any.</summary>
    internal Action<EliminatePage, EliminateItemData, EliminateGrid?>? Lay { get; init; }

    /// <summary>Its cells hold only what stands for it there.</summary>
    public bool StandsInNoCell { get; init; }

    /// <summary>It is set up with the life that its template says, not with all of them.</summary>
    public bool KeepsTemplateLife { get; init; }

    /// <summary>A level may give it more lives than others.</summary>
    public bool MayBeEndless { get; init; }

    // Which other type it stands for.

    /// <summary>The type that stands for it among the level's targets, when it isn't its own.</summary>
    public EliminateItemType CountedAs { get; init; }

    /// <summary>The type that it counts as where a page says how many of a kind it may have.</summary>
    public EliminateItemType StandsFor { get; init; }

    /// <summary>The target that is made up of such pieces.</summary>
    public EliminateItemType PartOf { get; init; }

    /// <summary>Of a target made up of pieces: how many of them the page still wants.</summary>
    internal Func<EliminatePage, int>? PartsLeft { get; init; }

    /// <summary>It weighs as much as that type, also where a level sets the weight.</summary>
    public EliminateItemType WeighsLike { get; init; }

    /// <summary>What missiles take it for while it has that life.</summary>
    public Func<int, EliminateItemType>? WeighsAtLife { get; init; }

    // As a target of the level.

    /// <summary>Its picture in the status bar, below eliminate/items. A type without any can't be a target.</summary>
    public string Icon { get; init; } = "";

    /// <summary>Such a picture for what <see cref="EliminateConstant.TargetPath"/> doesn't list.</summary>
    public string UnlistedIcon { get; init; } = "";

    /// <summary>The goal's picture, below eliminate/items, while nothing of another look counts for it. Without one it is the goal's usual picture.</summary>
    public string OwnIcon { get; init; } = "";

    /// <summary>The copy that flies to the status bar, or from what made it to its cell.</summary>
    public string FlyingCopy { get; init; } = "";

    /// <summary>Where it lands after that.</summary>
    public string LandingEffect { get; init; } = EliminateConstant.PARTICLE_GENERATE;

    /// <summary>The size of the copy that flies to the status bar, when it isn't the item's own.</summary>
    public Vector3? FlightScale { get; init; }

    /// <summary>Seconds before its copy starts for the status bar, whatever else is said.</summary>
    public float? FlightDelay { get; init; }

    /// <summary>When its copy lands in the status bar.</summary>
    public EliminateSoundType CountSound { get; init; } = EliminateSoundType.HeartBeat;

    /// <summary>How much is left to do for it as a target, as the strategy reckons. Without it: as many as are wanted.</summary>
    internal Func<TargetWork, EliminateItemType, int>? Work { get; init; }

    /// <summary>When one of it is done as a target, as far as can be told before a move.</summary>
    internal Foreseen Foreseen { get; init; }

    /// <summary>One of it brings several of what the level wants, so that the board never has too few.</summary>
    public bool BringsSeveral { get; init; }

    /// <summary>Nobody can tell beforehand what a move does to it.</summary>
    internal Func<EliminateItem, bool>? IsUnforeseeable { get; init; }

    // What reaches it.

    /// <summary>Of an item of several cells: it loses a life for each of them that a reaction hits. Others lose one in all.</summary>
    public bool CountsEveryHit { get; init; }

    /// <summary>Stands for an item of several cells, which a match beside them hits once, however many of them it touches.</summary>
    public bool IsHitOnceFromBeside { get; init; }

    /// <summary>Stands for an item of several cells, which doesn't notice when this one is taken away by force.</summary>
    public bool IsRemovedAlone { get; init; }

    /// <summary>Neither a colour ball nor a missile looks for anything below this cover.</summary>
    public bool HidesCell { get; init; }

    /// <summary>The piece below this cover can't match, though it is seen. Where a swap fails for that, both shake.</summary>
    public bool HoldsInSight { get; init; }

    /// <summary>Pieces of it match among themselves, as those of a colour do, and run together there.</summary>
    public bool MatchesAlike { get; init; }

    /// <summary>A hit first gives it a colour.</summary>
    public bool TakesColour { get; init; }

    /// <summary>How large the piece below this cover is drawn, to be seen whole inside it.</summary>
    public float PieceSize { get; init; } = 1;

    /// <summary>The cell's dye doesn't reach a piece below this cover.</summary>
    public bool KeepsDyeOff { get; init; }

    /// <summary>Whether the hammer may come down on it. On most it always may.</summary>
    internal Func<EliminateItem, bool>? TakesHammer { get; init; }

    /// <summary>How much missiles want to hit it: while it counts for no target of the level, and while it does. Without it they never aim at it.</summary>
    public (int Usual, int AsTarget)? MissileWeight { get; init; }

    /// <summary>Missiles fly to the middle of all its cells; the hit still goes to the chosen one.</summary>
    public bool IsAimedAtMiddle { get; init; }

    /// <summary>What becomes of it where a special that the player is sent needs the place.</summary>
    internal Clearance Clearance { get; init; }

    // How it moves, and what comes to its cell.

    /// <summary>It has to fall out of the board at an exit.</summary>
    public bool FallsOut { get; init; }

    /// <summary>Of an item of several cells: it never moves sideways.</summary>
    public bool FallsStraight { get; init; }

    /// <summary>A spawner lays it over the piece that comes.</summary>
    public bool FallsOnPieces { get; init; }

    /// <summary>Grass may spread to its cell. It always may below what players match.</summary>
    internal Func<EliminateItem, bool>? LetsGrassIn { get; init; }

    // What a hit shows and sounds like.

    public string HitEffect { get; init; } = "";

    /// <summary>When the last life shows another one than those before.</summary>
    public string? LastHitEffect { get; init; }

    /// <summary>One for each life, the last life first.</summary>
    public string[]? HitEffects { get; init; }

    /// <summary>In place of those above: by whether it is the last hit, and the index of the life that is left.</summary>
    public Func<bool, int, string>? EffectOfLife { get; init; }

    /// <summary>Shown when its last life is lost, whatever else shows.</summary>
    public string LastLifeEffect { get; init; } = "";

    /// <summary>Of an item of several cells: it jumps when it is hit and holds.</summary>
    public bool JumpsWhenHit { get; init; }

    /// <summary>The end of its animation takes it down, also when its copy flies to the status bar.</summary>
    public bool GoesWithItsAnimation { get; init; }

    public EliminateSoundType HitSound { get; init; }

    /// <summary>One for each life, the last life first.</summary>
    public EliminateSoundType[]? HitSounds { get; init; }

    public Func<int, EliminateSoundType>? SoundOfLife { get; init; }

    /// <summary>The sound itself has a variant for each life.</summary>
    public bool HasSoundPerLife { get; init; }

    /// <summary>When it throws a piece onto the board.</summary>
    public EliminateSoundType ThrowSound { get; init; }

    /// <summary>The effect of a hit, or an empty text.</summary>
    /// <param name="isDying">Whether the hit takes the item down.</param>
    /// <param name="life">The index of its current life; 0 is the last.</param>
    internal string Effect(bool isDying, int life)
    {
        if (EffectOfLife is not null) return EffectOfLife(isDying, life);
        if (HitEffects is null) return isDying ? LastHitEffect ?? HitEffect : HitEffect;
        int lost = isDying && life == 0 ? 0 : life + 1;
        return life >= 0 && lost < HitEffects.Length ? HitEffects[lost] : "";
    }

    /// <summary>The sound of a life, and which variant of it.</summary>
    internal (EliminateSoundType Sound, int Index) Sound(int life)
    {
        if (HasSoundPerLife) return (HitSound, life);
        if (SoundOfLife is not null) return (SoundOfLife(life), 0);
        if (HitSounds is null) return (HitSound, 0);
        return (life >= 0 && life < HitSounds.Length ? HitSounds[life] : EliminateSoundType.None, 0);
    }
}
