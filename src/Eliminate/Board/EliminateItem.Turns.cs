using Engine;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>
/// What items do by themselves as moves go by and targets are met. Each event of a move reaches a controller once through every cell
/// that it covers.
/// </summary>
public sealed partial class EliminateItem
{
    private const float RingDelay = 0.6f;

    /// <summary>It has raised a mole in this turn.</summary>
    private bool isThisRoundMoleSetted;

    private Routine? ringRoutine;

    /// <summary>A move was accepted.</summary>
    public void OnOneInteractionDoneBeforeReaction()
    {
        for (var item = this; item is not null; item = item.itemController)
        {
            item.isThisRoundMoleSetted = item.oneInteractionRoundDestroyed = item.itemDestroyedOneRound = false;
            item.oneNewInteractionRound = true;
        }
    }

    /// <summary>Its reactions have been started.</summary>
    public void OnOneInteractionDoneAfterReaction()
    {
        for (var item = this; item is not null; item = item.itemController)
        {
            item.ShowNextBulbColour();
            item.oneNewInteractionRound = false;
        }
    }

    /// <summary>They have completed.</summary>
    public void OnOneInteractionReactionDone()
    {
        for (var item = this; item is not null; item = item.itemController)
            switch (item.itemType)
            {
                case Scallop or ScallopFold when !item.dying && item.parentGrid!.GetTopCoverItem() is null:
                    item.TurnRing();
                    break;
                case Flower when !item.itemDestroyedOneRound && item is { lifeIndex: 0, dying: false }:
                    item.LifeIndex = 1;
                    item.ChangeLifeShowGO(1, false);
                    break;
                case WhackAMole when !item.oneInteractionRoundDestroyed && !item.isThisRoundMoleSetted && !item.dying && item.lifeIndex < item.totalLifeCount - 1:
                    item.RaiseMole();
                    break;
            }
    }

    /// <summary>The board is still again, or the next move comes before it is.</summary>
    public void OnOneInteractionDone()
    {
        for (var item = this; item is { dying: false, Object.ActiveSelf: true }; item = item.itemController)
        {
            item.phonograph?.InteractionDone();
            item.BubbleChangeItem();
            item.oneRoundControllerDestroyReactionMap.Clear();
            item.itemDestroyedOneRound = false;
        }
    }

    /// <summary>Opens a closed shell, or closes an open one. What may hit it changes after the delay.</summary>
    public void TurnRing(float delay = RingDelay)
    {
        bool opens = destroyRestrictType[0] == None;
        ShowRing(opens, 0);
        ringRoutine?.Stop();
        ringRoutine = StartRoutine(DelayChangeDiamondRingState(opens ? All : None, delay));
    }

    private void ShowRing(bool open, float from) => showGO?.Find("diamond_ring")?.Get<Animator>()?.Play(open ? "unfold" : "fold", from);

    private IEnumerator<Wait> DelayChangeDiamondRingState(EliminateItemType changeType, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        destroyRestrictType[0] = changeType;
    }

    private void RaiseMole()
    {
        isThisRoundMoleSetted = true;
        LifeIndex++;
        whackAMole?.ChangeLife(lifeIndex, null);
        Manager.FreshTarget(WhackAMole, 1);
        Manager.PlaySound(EliminateSoundType.WhackAMoleMoleShow, Object.Position);
    }

    /// <summary>The level needs no more of a target. The manager tells those that listen.</summary>
    public void OnTargetCollectDone(EliminateItemType collectItemType)
    {
        if (!Object.Exists() || !Object.ActiveSelf || collectItemType != itemType) return;
        switch (itemType)
        {
            case Popcorn:
                Show(EliminateConstant.PARTICLE_POPCORN, EliminateSoundType.PopcornDestroy);
                dying = true;
                DestroyItem();
                break;
            case PiggyBank:
                ShowPiggyBank(isClosed: true);
                break;
        }
    }

    private void ShowPiggyBank(bool isClosed)
    {
        showGO?.Find("closed")?.SetActive(isClosed);
        showGO?.Find(LifeChangeShow)?.SetActive(!isClosed);
    }

    /// <summary>Nothing more comes out of a generator, so nothing hits it any more.</summary>
    public void OnItemGenerateEnough()
    {
        if (itemType is not (PopsicleBucket or Generator3)) return;
        showGO?.Find("close")?.SetActive(true);
        Array.Fill(destroyRestrictType, None);
        foreach (var display in lifeShowGOs ?? []) display?.SetActive(false);
        if (lifeShowGOs is [{ Parent: { } displays }, ..]) displays.Find("2_0")?.SetActive(false);
    }

    // Announced by the clip of a gingerbread that shows itself from time to time.
    public void OnGingerBreadShow() => SetHittable(All);

    public void OnGingerBreadHide() => SetHittable(None);

    private void SetHittable(EliminateItemType by) => (destroyRestrictType[0], matchInfluence[0]) = (by, by);
}
