using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

/// <summary>All designs, and the levels in their order. Designs stand by subject, not by place.</summary>
internal static partial class LevelBook
{
    private static readonly EliminateItemType[] FourColours = [Match1, Match2, Match3, Match4];
    private static readonly EliminateItemType[] FiveColours = [Match1, Match2, Match3, Match4, Match5];

    // Among coins.
    private static readonly EliminateItemType[] NoYellow = [Match1, Match2, Match3, Match5];

    /// <summary>What a bag leaves behind.</summary>
    internal static EliminateGenerateData Surprise => new() { destroyType = MysteryBag1, mustTypes = [Missle], mayCount = 1, mayTypes = [Horizon, Vertical], mayRates = [1, 1] };

    public static IReadOnlyList<LevelDesign> Designs { get; } =
    [
        .. Outlines,
        .. FirstMoves, .. Gardens, .. Travels, .. Creatures, .. Sweetshop, .. Attic, .. Buildings, .. Treasures,
        .. Journeys, .. Zoo, .. Orchard, .. Household, .. Wardrobe, .. Outings, .. Expeditions,
        .. Models, .. Wonders, .. Beasts, .. Masks, .. Snacks, .. Curios, .. Contraptions, .. Machines, .. Company,
        .. ShopWindow, .. Farmyard, .. Waterside, .. Charges, .. Fairground, .. Shows, .. Village,
        .. Kitchen, .. Bears, .. Portraits,
    ];

    public static IReadOnlyList<BookLevel> Levels { get; } = LevelOrder.Read(Designs);

    /// <summary>The numbers of the levels that show something for the first time, and of the first ten: all that the board can do is in them.</summary>
    public static IEnumerable<int> WithSomethingNew => Levels.Index().Where(level => level.Index < 10 || level.Item.New.Count > 0).Select(level => level.Index + 1);

    /// <summary>Drawn and written by hand to the last cell.</summary>
    private static LevelDesign Level(string idea, Action<LevelBuilder> design, Action<LevelBuilder>? secondTime = null) =>
        new(idea, idea, (level, _) => design(level), secondTime);

    /// <summary>One drawn picture; <see cref="PictureLevel"/> tells how its parts are filled.</summary>
    private static IEnumerable<LevelDesign> Picture(string idea, string drawing, params string[] fillings) => PictureLevel.All(idea, drawing, fillings, null);

    private static IEnumerable<LevelDesign> Picture(string idea, string drawing, Action<PageBuilder> design, params string[] fillings) => PictureLevel.All(idea, drawing, fillings, design);
}
