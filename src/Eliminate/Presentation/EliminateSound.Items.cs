/*
 * Chooses the sound for an item from its type and remaining lives, then hands it to the PlaySound
 * that takes a sound type. SoundOf decides whether the life picks a variant of one sound or a
 * different sound altogether, and leaves the second case to SingleSoundOf. The choice also affects
 * loudness: the other PlaySound judges by the sound, not by the item, whether an obstacle was hit
 * and the match beside it must be softer.
 */
using System.Numerics;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>The sound of each type of item, by the lives it has left.</summary>
public sealed partial class EliminateSound
{
    /// <summary>
    /// A type without a sound ends here as None. A life that has no variant in the table gets
    /// through, but is ignored by the other PlaySound.
    /// </summary>
    public void PlaySound(EliminateItemType itemType, Vector3 position, bool timeControl, int lifeCount)
    {
        var (sound, index) = SoundOf(itemType, lifeCount);
        if (sound != Sound.None) PlaySound(sound, position, timeControl, index);
    }

    /// <summary>
    /// The three named types use the life as an index into the rows of one sound: Chicken with life
    /// 2 plays the third row. The rest always play row 0, so Cookie1 with life 2 gives the first
    /// row of Cookie3.
    /// </summary>
    private static (Sound Sound, int Index) SoundOf(EliminateItemType type, int life) => type switch
    {
        PopsicleBucket => (Sound.PopsicleBucket, life),
        Popsicle => (Sound.Popsicle, life),
        Chicken => (Sound.Chicken, life),
        _ => (SingleSoundOf(type, life), 0),
    };

    /// <summary>
    /// Ranges compare the enum's numeric values, so moving or inserting a member there changes
    /// which items an arm covers. Lives outside the expected ones are treated in two ways: an inner
    /// switch falls back to its default, so a cookie with life 7 sounds as Cookie1, while ByLife
    /// gives None, so a DogBox1 with life 3 sounds as DogBox4 but with life 5 is silent.
    /// </summary>
    private static Sound SingleSoundOf(EliminateItemType type, int life) => type switch
    {
        ClapBoard => Sound.Clapboard,
        Virus => Sound.Virus,
        Plasticine => Sound.Plasticine,
        Shooter or (>= ShooterUp1 and <= ShooterRight5) => life < 1 ? Sound.RadarEmit : Sound.RadarCharge,
        Scallop or ScallopFold => Sound.DiamondRing,
        DoughNut or DoughNut1 => Sound.TargetCat,
        Cookie1 or Cookie2 or Cookie3 => life switch { 1 => Sound.Cookie2, 2 => Sound.Cookie3, _ => Sound.Cookie1 },
        UnderIce or UnderIce1 => life == 0 ? Sound.UnderIce1 : Sound.UnderIce2,
        Letter => Sound.Letter,
        Locker or Locker1 or Locker2 => Sound.Locker,
        LinkListener2 => ByLife(life, Sound.None, Sound.LinkerListener),
        >= Step1 and <= Step5 => Sound.StepAdd,
        Collector => Sound.Collector,
        MysteryBag => life == 1 ? Sound.MysteryBag2 : Sound.MysteryBag1,
        Generator5 or (>= Generator1 and <= Generator4) => Sound.Generator,
        >= ObstacleFive and <= ObstacleOne => life switch { 3 => Sound.ObstacleFive4, 4 => Sound.ObstacleFive5, _ => Sound.ObstacleFive123 },
        >= MoveBox1 and <= MoveBox5 => ByLife(life, Sound.DogBox123, Sound.DogBox123, Sound.DogBox123, Sound.DogBox4, Sound.DogBox5),
        >= DogBox1 and <= DogBox5 => ByLife(life, Sound.DogBoxCollect, Sound.DogBox123, Sound.DogBox123, Sound.DogBox4, Sound.DogBox5),
        DyeBag or (>= DyeOnlyBag and <= DyeOnlyBag6) => Sound.Dye,
        CoverIce1 or CoverIce2 => Sound.CoverIce,
        CoverGrass or CoverGrass2 => Sound.CoverGrass,
        UFO => life < 1 ? Sound.UFOExplode : Sound.UFOCharge,
        GemStone1 or GemStone2 => Sound.GemStone,
        GrassPack => Sound.GrassPackSpread,
        PiggyBank => Sound.PiggyBank,
        Cherry => Sound.Cherry,
        Diaper1 => Sound.DiaperCollect,
        Diaper2 => Sound.DiaperShow,
        >= Diaper3 and <= Diaper6 => Sound.DiaperRive,
        MagicBottle => Sound.MagicBottle,
        BubbleMachine => life == 0 ? Sound.BubbleMachine1 : Sound.BubbleMachine2,
        >= FishBowlEmpty1 and <= FishBowlWithFish5 => life == 0 ? Sound.FishBowClear : Sound.FishBowDestroy,
        >= ObstacleColorRed1 and <= ObstacleColorPupple3 => ByLife(life, Sound.ColorBox1, Sound.ColorBox2, Sound.ColorBox3),
        UnderGrass1 or UnderGrass2 => Sound.UnderGrassIndenpendence,
        Coconut1 or Coconut2 or Coconut3 => ByLife(life, Sound.Coconut1, Sound.Coconut2, Sound.Coconut3),
        Shell => ByLife(life, Sound.Shell1, Sound.Shell2, Sound.Shell3),
        JamJar => life == 0 ? Sound.JamJar1 : Sound.JamJar2,
        Jam => Sound.Jam,
        Acorn => Sound.Acorn,
        WaferBiscuitsListener => life == 0 ? Sound.WaferBiscuitsBomb : Sound.WaferBiscuitsBreak,
        CookieBox => ByLife(life, Sound.CookieBox1, Sound.CookieBox2, Sound.CookieBox3),
        Popcorn => Sound.PopcornCollect,
        Flower => ByLife(life, Sound.FlowerDestroy, Sound.FlowerUnfold),
        FishBiscuit => Sound.FishBiscuit,
        Tile => Sound.Tile,
        CeramicTile => Sound.CeramicTile,
        JigsawBox => ByLife(life, Sound.JigsawBox1, Sound.JigsawBox2),
        _ => Sound.None,
    };

    /// <summary>The entry of that life; none outside the list.</summary>
    private static Sound ByLife(int life, params ReadOnlySpan<Sound> sounds) => life >= 0 && life < sounds.Length ? sounds[life] : Sound.None;
}
