/*
 * Runs an ice cream whose scoops are lost by flavour and not in a fixed order. SetUp takes the
 * life displays over from the item, Read then gives each a flavour from the level's record, and
 * TakesHit hides one scoop per accepted hit. The displays and icereamTypes share their index, and
 * a display's active state tells whether that scoop is left. AdjustFlight and LostPart use the
 * same lists to show what flies off.
 */
using System.Numerics;
using Engine;
using static EliminateModule.EliminateConstant;
using static EliminateModule.EliminateItemType;
using Sound = EliminateModule.EliminateSoundType;

namespace EliminateModule;

/// <summary>An ice cream: each scoop is a life that only its flavour or a special takes.</summary>
internal sealed class IcecreamObstacle : Obstacle
{
    public static readonly Dictionary<EliminateItemType, ItemKind> Kinds = new()
    {
        [Icecream] = new()
        {
            Template = ITEM_ICECREAM,
            Cells = (IcecreamListener, 3, 2),
            Behaviour = () => new IcecreamObstacle(),
            Icon = "middle/03icecream/target_icecream",
            MissileWeight = (80, 180),
            Work = TargetWork.ByLives,
            IsAimedAtMiddle = true,
            BringsSeveral = true,
            JumpsWhenHit = true,
            FlightScale = Vector3.One,
        },
        [IcecreamListener] = new() { Template = ITEM_ICECREAM_LISTENER, IsHitOnceFromBeside = true },
    };

    /// <summary>
    /// Also the width of one scoop's bits and the highest flavour number, which is cast straight to
    /// EliminateItemType.
    /// </summary>
    private const int Flavours = 5;
    private const int Scoops = 6;

    /// <summary>
    /// Flavours for scoops whose five bits are all zero. TakesHit reads it by display index, so it
    /// must not be shorter than the displays.
    /// </summary>
    private readonly EliminateItemType[] icereamTypes = [Match1, Match3, Match4, Match1, Match3, Match4];

    /// <summary>The template's displays of its lives: all are shown, each until it is hit.</summary>
    private SceneObject[] icecreamShowGOs = [];

    public override void SetUp()
    {
        // Must run before Read, which sets flavours only for displays found here.
        icecreamShowGOs = [.. (Item.lifeShowGOs ?? []).OfType<SceneObject>()];
        // Emptied so that the item has no displays left to switch by life index; here several show
        // at once.
        Item.lifeShowGOs = [];
        foreach (var scoop in icecreamShowGOs) scoop.SetActive(true);
    }

    public override bool Read(EliminateItemData record)
    {
        SetIcereamTypes(record.typeState);
        return true;
    }

    /// <param name="typeState">Five bits for each scoop, the first scoop highest; the highest of the five is the first flavour.</param>
    private void SetIcereamTypes(long typeState)
    {
        for (int scoop = 0; scoop < Math.Min(icecreamShowGOs.Length, Scoops); scoop++)
        {
            // Brings this scoop's bits to the bottom: scoop 0 is shifted by 25, scoop 5 by 0. Bits
            // of earlier scoops stay above them, and Has never looks that high.
            long bits = typeState >> Flavours * (Scoops - 1 - scoop);
            // With several bits set, the highest flavour number wins.
            for (int flavour = 1; flavour <= Flavours; flavour++)
                if (Has(flavour)) icereamTypes[scoop] = (EliminateItemType)flavour;
            // Children are named by flavour number. Without any bit the default flavour's child is
            // shown.
            for (int flavour = 1; flavour <= Flavours; flavour++)
                icecreamShowGOs[scoop].Find($"{flavour}")?.SetActive(Has(flavour) || icereamTypes[scoop] == (EliminateItemType)flavour);

            // The shift binds tighter than the mask: for 00100, flavour 3 shifts by 5 - 3 = 2 and
            // finds the 1.
            bool Has(int flavour) => (bits >> Flavours - flavour & 1) != 0;
        }
    }

    /// <summary>Takes the first scoop that the hit can take.</summary>
    public override bool TakesHit(EliminateItemType by, EliminateItem? listener, out EliminateItemType flavour)
    {
        flavour = None;
        for (int i = 0; i < icecreamShowGOs.Length; i++)
        {
            // Passes over scoops already lost; a special takes any flavour, a colour only its own.
            if (!icecreamShowGOs[i].ActiveSelf || (!by.IsSpecial() && icereamTypes[i] != by)) continue;
            flavour = icereamTypes[i];
            // Has to come before the display is read, as it may put another one at index i.
            if (listener is not null) TradePlaces(i, listener.Object.Position);
            var scoop = icecreamShowGOs[i];
            scoop.SetActive(false);
            ShowAt(scoop.Position, $"{PARTICLE_ICECREAM}{(int)flavour}", Sound.Icecream);
            // At index 0 no further life is left, so the cone's own effect joins the scoop's.
            if (Item.lifeIndex == 0) Show(PARTICLE_ICECREAM, Sound.icecreamTable);
            return true;
        }
        return false;
    }

    /// <summary>Scoops of one flavour look the same, so the player sees the one go that is nearest to the hit.</summary>
    private void TradePlaces(int scoop, Vector3 hit)
    {
        // The scoop itself is active and of its own flavour, so there is at least one candidate.
        int nearest = Enumerable.Range(0, icecreamShowGOs.Length).Where(i => icecreamShowGOs[i].ActiveSelf && icereamTypes[i] == icereamTypes[scoop])
            .MinBy(i => Vector3.DistanceSquared(icecreamShowGOs[i].Position, hit));
        (icecreamShowGOs[scoop], icecreamShowGOs[nearest]) = (icecreamShowGOs[nearest], icecreamShowGOs[scoop]);
    }

    /// <summary>From where the scoop of that flavour was that went last.</summary>
    public override void AdjustFlight(EliminateItemType flavour, ref Vector3 position, ref float delay)
    {
        // Hits take the lowest index of a flavour first, so the highest hidden one went last: with
        // Match1 at 0 and 3, the second loss is found at 3. If none is hidden, position keeps its
        // value; delay is never changed.
        for (int i = icecreamShowGOs.Length - 1; i >= 0; i--)
            if (icereamTypes[i] == flavour && !icecreamShowGOs[i].ActiveSelf)
            {
                position = icecreamShowGOs[i].Position;
                return;
            }
    }

    /// <summary>
    /// Any display has a child for each flavour, so the first one serves for the picture, even when
    /// hidden.
    /// </summary>
    public override (Vector3 Place, Sprite? Look) LostPart(int life, EliminateItemType flavour, Vector3 start) =>
        (start, icecreamShowGOs.FirstOrDefault()?.Find($"{(int)flavour}")?.Get<SpriteRenderer>()?.Sprite);
}

public static partial class EliminateConstant
{
    public const string ITEM_ICECREAM = "e_icecream";
    public const string ITEM_ICECREAM_LISTENER = "e_icecreaml";
    public const string PARTICLE_ICECREAM = "ef_icecream";
    /// <summary>
    /// TakesHit builds these names from PARTICLE_ICECREAM and the flavour's number, so the texts
    /// must keep that form.
    /// </summary>
    public const string PARTICLE_ICECREAM1 = "ef_icecream1";
    public const string PARTICLE_ICECREAM2 = "ef_icecream2";
    public const string PARTICLE_ICECREAM3 = "ef_icecream3";
    public const string PARTICLE_ICECREAM4 = "ef_icecream4";
    public const string PARTICLE_ICECREAM5 = "ef_icecream5";
}
