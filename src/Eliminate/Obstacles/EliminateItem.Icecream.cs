using System.Numerics;
using Engine;

namespace EliminateModule;

/// <summary>An ice cream: each scoop is a life that only its flavour or a special takes.</summary>
public sealed partial class EliminateItem
{
    private const int Flavours = 5;
    private const int Scoops = 6;

    public EliminateItemType[] icereamTypes =
    [
        EliminateItemType.Match1, EliminateItemType.Match3, EliminateItemType.Match4,
        EliminateItemType.Match1, EliminateItemType.Match3, EliminateItemType.Match4,
    ];

    /// <summary>The template's displays of its lives: all are shown, each until it is hit.</summary>
    private SceneObject[] icecreamShowGOs = [];

    private void InitialScoops()
    {
        if (itemType != EliminateItemType.Icecream || lifeShowGOs is not { Length: > 0 } displays) return;
        (icecreamShowGOs, lifeShowGOs) = ([.. displays.OfType<SceneObject>()], []);
        foreach (var scoop in icecreamShowGOs) scoop.SetActive(true);
    }

    /// <param name="typeState">Five bits for each scoop, the first scoop highest; the highest of the five is the first flavour.</param>
    public void SetIcereamTypes(long typeState)
    {
        for (int scoop = 0; scoop < Math.Min(icecreamShowGOs.Length, Scoops); scoop++)
        {
            long bits = typeState >> Flavours * (Scoops - 1 - scoop);
            for (int flavour = 1; flavour <= Flavours; flavour++)
                if (Has(flavour)) icereamTypes[scoop] = (EliminateItemType)flavour;
            for (int flavour = 1; flavour <= Flavours; flavour++)
                icecreamShowGOs[scoop].Find($"{flavour}")?.SetActive(Has(flavour) || icereamTypes[scoop] == (EliminateItemType)flavour);

            bool Has(int flavour) => (bits >> Flavours - flavour & 1) != 0;
        }
    }

    /// <summary>Takes the first scoop that the hit can take; tells its flavour, or none.</summary>
    private EliminateItemType TakeScoop(EliminateItemType type, bool anyFlavour)
    {
        for (int i = 0; i < icecreamShowGOs.Length; i++)
        {
            var (scoop, flavour) = (icecreamShowGOs[i], icereamTypes[i]);
            if (!scoop.ActiveSelf || (!anyFlavour && flavour != type)) continue;
            scoop.SetActive(false);
            ShowAt(scoop.Position, $"{EliminateConstant.PARTICLE_ICECREAM}{(int)flavour}", EliminateSoundType.Icecream);
            if (lifeIndex == 0) Show(EliminateConstant.PARTICLE_ICECREAM, EliminateSoundType.icecreamTable);
            return flavour;
        }
        return EliminateItemType.None;
    }

    /// <summary>Where the scoop of that flavour was that went last.</summary>
    private Vector3? LastScoopTaken(EliminateItemType flavour)
    {
        for (int i = icecreamShowGOs.Length - 1; i >= 0; i--)
            if (icereamTypes[i] == flavour && !icecreamShowGOs[i].ActiveSelf) return icecreamShowGOs[i].Position;
        return null;
    }
}
