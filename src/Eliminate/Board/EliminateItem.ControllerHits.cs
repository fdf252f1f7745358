using System.Numerics;
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>What happens to an item of several cells when one of its cells is hit.</summary>
public sealed partial class EliminateItem
{
    private const int CokeLivesWithoutLid = 5;

    /// <summary>The reactions that have hit this controller in this turn. Most take one life each, however many of its cells they meet.</summary>
    private readonly HashSet<int> oneRoundControllerDestroyReactionMap = [];

    /// <summary>One of the controller's cells was hit.</summary>
    /// <param name="type">What hit it: a colour, a special, or All when it was removed by force.</param>
    /// <param name="listener">None when the controller itself is worn down.</param>
    /// <param name="reactionIndex">The reaction that hit it.</param>
    public void FromListenerDestroy(EliminateItemType type, EliminateItem? listener, int reactionIndex)
    {
        if (!CanInterrupt() && !IsOnTheMove) return;
        bool isFirstHit = oneRoundControllerDestroyReactionMap.Add(reactionIndex);
        if (!isFirstHit && itemType is not (Letter or Linker or Bottles or WaferBiscuits)) return;
        var (countedType, flight, life, grids, page) = (TargetType(), FlyType(), lifeIndex, listenerGrids, parentGrid!.GetParentPage());
        if (!TakesHit(type, out var subType)) return;

        StartItemDestroy(false, false, StandardDelay);
        if (dying) HoldListeners();
        ShowControllerHit(listener);
        Manager.OnItemControllerDestroy(this, countedType, subType, flight, life);
        foreach (var grid in grids) page.OnGridDestroy(grid.hIndex, grid.wIndex);
    }

    /// <summary>The board is not still before the item has left its cells.</summary>
    private void HoldListeners()
    {
        foreach (var listener in GetListeners())
            if (Owns(listener)) listener.animating = true;
    }

    /// <summary>Whether the controller accepts the hit, with what shows of it before the life is lost.</summary>
    private bool TakesHit(EliminateItemType type, out EliminateItemType subType)
    {
        subType = None;
        bool special = type.IsSpecial();
        switch (itemType)
        {
            case UFO:
                Manager.PlaySound(itemType, Object.Position, true, lifeIndex);
                return true;
            case Icecream:
                subType = TakeScoop(type, special);
                return subType != None;
            case Bottles:
                Break(PARTICLE_BOTTLES, Sound.Bottles, Sound.BottleTable);
                return true;
            case HardBottles:
                Break(PARTICLE_HARD_BOTTLES, Sound.HardBottles, Sound.HardBottleTable);
                return true;
            case Bulb:
                return special || type == All || type == BulbColour;
            case Coke:
                return special || OfLife(matchInfluence) != None;
            case Penguin:
                return lifeIndex > 0;
            default:
                return true;
        }

        void Break(string effect, Sound sound, Sound last)
        {
            Show(effect, sound, life: lifeIndex);
            if (lifeIndex == 0) Manager.PlaySound(last, Object.Position);
        }
    }

    /// <summary>What shows of the hit after the life is lost.</summary>
    private void ShowControllerHit(EliminateItem? listener)
    {
        bool jumps = !dying;
        switch (itemType)
        {
            case Letter:
                if (dying) Manager.LetterFly(this);
                return;
            case Linker:
                HitLinker();
                return;
            case WaferBiscuits:
                if (listener is { dying: true }) BreakWafer(listener);
                return;
            case Icecream or Bottles or HardBottles:
                break;
            case IceGenerator:
                if (dying) Manager.GenerateIce(parentGrid!, 0.01f);
                ShowStage([PARTICLE_ICE_GENERATOR_BODY, PARTICLE_ICE_GENERATOR_COVER1, PARTICLE_ICE_GENERATOR_COVER2, PARTICLE_ICE_GENERATOR_COVER3, PARTICLE_ICE_GENERATOR_COVER4],
                    [Sound.IceGenerator123, Sound.IceGenerator123, Sound.IceGenerator123, Sound.IceGenerator45, Sound.IceGenerator45]);
                break;
            case BearGenerator:
                if (dying) Manager.GenerateBears(parentGrid!);
                ShowStage([PARTICLE_BEAR_GENERATOR1, PARTICLE_BEAR_GENERATOR2, PARTICLE_BEAR_GENERATOR3, PARTICLE_BEAR_GENERATOR4, PARTICLE_BEAR_GENERATOR5],
                    [Sound.BearGenerator1, Sound.BearGenerator2, Sound.BearGenerator345, Sound.BearGenerator345, Sound.BearGenerator345]);
                break;
            case Bulb:
                PutOutLight();
                break;
            case >= CandyStripeHardUp and <= CandyStripeHardRight:
                ShrinkCandyStripe(isHard: true);
                return;
            case >= CandyStripeSoftUp and <= CandyStripeSoftRight:
                ShrinkCandyStripe(isHard: false);
                return;
            case Coke:
                if (!dying && lifeIndex == CokeLivesWithoutLid) Show(PARTICLE_COKE_COVER, Sound.CokeBoxCover);
                else Show(PARTICLE_COKE, Sound.Coke, life: dying ? 0 : lifeIndex + 1);
                if (dying) Show(PARTICLE_COKE_BOTTOM, Sound.CokeBoxBottom);
                break;
            case FishBiscuitBox:
                ShowStage([PARTICLE_FISH_BISCUIT_BOX1, PARTICLE_FISH_BISCUIT_BOX2, PARTICLE_FISH_BISCUIT_BOX3, PARTICLE_FISH_BISCUIT_BOX4], Sound.FishBiscuitBox2x2);
                break;
            case FishBiscuitBoxHorizon:
                ShowStage([PARTICLE_FISH_BISCUIT_BOX_HORIZON1, PARTICLE_FISH_BISCUIT_BOX_HORIZON2], Sound.FishBiscuitBox1x2);
                break;
            case FishBiscuitBoxVertical:
                ShowStage([PARTICLE_FISH_BISCUIT_BOX_VERTICAL1, PARTICLE_FISH_BISCUIT_BOX_VERTICAL2], Sound.FishBiscuitBox1x2);
                break;
            case Penguin:
                BreakIce();
                return;
            case WhackAMole:
                whackAMole?.ChangeLife(dying ? -1 : lifeIndex, Manager);
                if (dying) Show(PARTICLE_WHACK_A_MOLE, Sound.WhackAMoleCheeseBreak);
                else
                {
                    animator?.PlayClick();
                    Manager.PlaySound(Sound.WhackAMoleMoleHide, Object.Position);
                }
                return;
            default:
                return;
        }
        if (jumps) animator?.Jump();
    }

    /// <summary>The cups that are still covered clatter, until the last one is bare.</summary>
    private void HitLinker()
    {
        if (dying)
        {
            parentGrid!.GetParentPage().RemoveLinkerPath(this);
            Manager.PlaySound(Sound.Linker, Object.Position);
            return;
        }
        foreach (var listener in GetListeners())
            if (Owns(listener) && listener.lifeIndex == 1) listener.showGO?.Find("2")?.Get<Animator>()?.Play($"shake{Scene.ShowRandom.Between(1, 4)}");
    }

    /// <summary>One broken cell breaks the whole wafer.</summary>
    private void BreakWafer(EliminateItem listener)
    {
        dying = true;
        Manager.FreshTarget(WaferBiscuits, -GetListeners().Length);
        parentGrid!.GetParentPage().DestroyOneWholeWaferBiscuits(this, listener);
        StartRoutine(DelayDestroyItem(0.01f, false));
    }

    /// <summary>A penguin without ice may be standing before its exit.</summary>
    private void BreakIce()
    {
        Show(PARTICLE_PENGUIN, Sound.PenguinIceBreak);
        foreach (var grid in listenerGrids)
            if (lifeIndex == 0 && !dying) Manager.TryExitMove(grid);
    }

    /// <summary>The effect and sound of the life just lost, the last one first. The sound's index says which life it was.</summary>
    private void ShowStage(ReadOnlySpan<string> effects, Sound sound)
    {
        int stage = dying ? 0 : lifeIndex + 1;
        if (stage < effects.Length) Show(effects[stage], sound, stage);
    }

    private void ShowStage(ReadOnlySpan<string> effects, ReadOnlySpan<Sound> sounds)
    {
        int stage = dying ? 0 : lifeIndex + 1;
        if (stage < effects.Length) Show(effects[stage], sounds[stage]);
    }

    private void Show(string effect, Sound sound, int index = 0, int life = 0) => ShowAt(Object.Position, effect, sound, index, life);

    private void ShowAt(Vector3 position, string effect, Sound sound, int index = 0, int life = 0)
    {
        Manager.ShowBaseParticle(effect, position, lifeIndex: life);
        Manager.PlaySound(sound, position, true, index);
    }
}
