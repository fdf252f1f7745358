using Engine;

namespace EliminateModule;

/// <summary>Parts that only some items have: a fish, a phonograph, moles, a panda.</summary>
public sealed partial class EliminateItem
{
    private EliminateFish? fish;
    private EliminatePhonograph? phonograph;
    private EliminateWhackAMole? whackAMole;
    private EliminatePanda? panda;

    private void InitialAttachments(SceneObject show, EliminateGrid cell)
    {
        phonograph = show.Find("phonograph")?.Get<EliminatePhonograph>();
        phonograph?.Initialize(Manager, cell);
        whackAMole = show.Get<EliminateWhackAMole>();
        whackAMole?.ChangeLife(lifeIndex, null);
        panda = show.Get<EliminatePanda>();
        panda?.Initialize(this);
        show.Find(LifeChangeShow)?.Get<EliminateFishBowl>()?.Initialize(cell.hIndex, cell.wIndex);
    }

    /// <summary>Puts a fish into the bowl, or with none takes it out.</summary>
    public void SetFish(EliminateFish? fish)
    {
        this.fish = fish;
        fish?.Object.SetParent(showGO);
    }

    public bool ExistFish() => fish is not null;

    /// <summary>The bowl was hit: its fish looks for another one.</summary>
    private void AlarmFish()
    {
        if (fish is null) return;
        if (!fish.IsMoving()) Manager.FishAlarm(this, fish, false);
        else if (dying) Manager.FishAlarm(this, fish, true);
    }

    /// <summary>The phonograph covers these cells from the start.</summary>
    public void SetPhonographGrids(EliminateGrid[] path)
    {
        if (phonograph is not null) parentGrid!.StartRoutine(phonograph.InitializeGridCount(path));
    }

    /// <summary>Something has left the cell.</summary>
    public void OnBelongedGridRemoveItem() => panda?.OnBelongedGridItemMoved();
}
