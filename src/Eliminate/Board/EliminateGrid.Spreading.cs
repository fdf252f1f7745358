/*
 * Answers whether grass, virus and plasticine are in the cell or may spread there, and lays the
 * grass. SpreadGrass sets a flag, reports to the target and starts LayGrass, which puts the item
 * into its slot after the delay. The questions read the slots afresh at each call, and only grass
 * has a flag of its own besides.
 */
using Engine;

namespace EliminateModule;

/// <summary>Grass, virus and plasticine in the cell.</summary>
public sealed partial class EliminateGrid
{
    private const float GrassDelay = 0.3f;

    /// <summary>
    /// The flag answers for the 0.3 seconds in which the grass is counted but no item lies in a
    /// slot yet.
    /// </summary>
    public bool ExistGrass() => grassSpreaded || Array.Exists(items, item => item is { enableGrassSpread: true });

    public bool FreezeGrassSpread() => Array.Exists(items, item => item is not null && item.FreezeGrassSpread());

    /// <summary>
    /// An empty middle slot lets grass in, as long as no cover lies above it.
    /// </summary>
    public bool CanSpreadGrass() => GetTopCoverItem() is null
        && (GetMatchItem() is not { itemType: var type } piece || type.IsColour() || type.IsSpecial() || type.IsForCare() || Obstacles.Of(type).LetsGrassIn?.Invoke(piece) == true);

    /// <summary>Counts for the target at once; the grass itself lies a moment later. Once a cell.</summary>
    public bool SpreadGrass()
    {
        if (grassSpreaded || GetItemInLayer(EliminateLayer.Bottom) is not null || FreezeGrassSpread()) return false;
        // Set before the routine starts, so a second call during the wait returns false and the
        // target is not counted twice.
        grassSpreaded = true;
        manager.FreshTarget(EliminateItemType.Grass, -1);
        if (manager.GetEffect(EliminateConstant.PARTICLE_GRASS_GROW) is { } effect)
        {
            effect.Get<EliminateParticle>()?.SetManager(manager);
            effect.SetParent(parentPage.GetGrassShowRoot());
            effect.Position = Object.Position;
            effect.SetActive(true);
        }
        manager.PlaySound(EliminateSoundType.UnderGrass, Object.Position);
        StartRoutine(LayGrass(GrassDelay));
        return true;
    }

    private IEnumerator<Wait> LayGrass(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        if (manager.TakeItem(EliminateItemType.Grass) is not { } grass) yield break;
        grass.Object.SetParent(Object);
        // The slot is written directly, so OnItemChanged has to follow, or gravity would read old
        // answers.
        items[(int)grass.layer] = grass;
        grass.InitialItem(this);
        OnItemChanged();
        manager.OnGrassChanged();
    }

    public bool ExistVirus() => Find(EliminateItemType.Virus) is not null;

    public bool ExistNotDestroyedVirus() => Find(EliminateItemType.Virus) is { dying: false };

    public bool CanVirusSpread() => GetMatchItem() is not null && !missleLock && !Array.Exists(items, item => item is { freezeVirusSpread: true });

    public bool ExistPlasticine() => Find(EliminateItemType.Plasticine) is not null;

    public bool ExistNotDestroyedPlasticine() => Find(EliminateItemType.Plasticine) is { dying: false };

    public bool CanPlasticineSpread() => !Array.Exists(items, item => item is { freezePlasticineSpread: true });

    /// <summary>
    /// Searches from the lowest slot up, so the first match there decides.
    /// </summary>
    private EliminateItem? Find(EliminateItemType type) => Array.Find(items, item => item is not null && item.GetItemType() == type);
}
