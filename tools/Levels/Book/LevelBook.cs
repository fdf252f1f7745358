using System.Reflection;
using System.Runtime.CompilerServices;
using EliminateModule;
using static EliminateModule.EliminateItemType;

namespace Levels;

/// <summary>All designs, in the order of the levels.</summary>
internal static partial class LevelBook
{
    private static readonly EliminateItemType[] FourColours = [Match1, Match2, Match3, Match4];
    private static readonly EliminateItemType[] FiveColours = [Match1, Match2, Match3, Match4, Match5];
    private static readonly EliminateItemType[] WithoutSprouts = [Match1, Match3, Match4, Match5]; // nothing green in snow or on a face

    /// <summary>What a bag leaves behind.</summary>
    internal static EliminateGenerateData Surprise => new() { destroyType = MysteryBag1, mustTypes = [Missle], mayCount = 1, mayTypes = [Horizon, Vertical], mayRates = [1, 1] };

    /// <summary>Those of every file here, by the names of their lists, such as Levels021To040.</summary>
    public static IReadOnlyList<LevelDesign> Designs { get; } =
    [
        .. typeof(LevelBook).GetProperties(BindingFlags.Static | BindingFlags.NonPublic).Where(static list => list.PropertyType == typeof(IEnumerable<LevelDesign>))
            .OrderBy(static list => list.Name, StringComparer.Ordinal).SelectMany(static list => list.GetMethod!.CreateDelegate<Func<IEnumerable<LevelDesign>>>()()),
    ];

    public static IReadOnlyList<BookLevel> Levels { get; } = LevelOrder.Read(Designs);

    /// <summary>The numbers of the levels that show something for the first time, and of the first ten: all that the board can do is in them.</summary>
    public static IEnumerable<int> WithSomethingNew => Levels.Index().Where(level => level.Index < 10 || level.Item.New.Count > 0).Select(level => level.Index + 1);

    /// <summary>Drawn and written by hand to the last cell.</summary>
    private static LevelDesign Level(string idea, Action<LevelBuilder> design, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        new(idea, Place(file, line), (level, _) => design(level));

    /// <summary>One drawn picture; <see cref="PictureLevel"/> tells what the filling means.</summary>
    private static LevelDesign Picture(string idea, string drawing, string filling, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        new(idea, Place(file, line), PictureLevel.Design(drawing, filling, null));

    private static LevelDesign Picture(string idea, string drawing, Action<PageBuilder> design, string filling, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        new(idea, Place(file, line), PictureLevel.Design(drawing, filling, design));

    /// <summary>A picture in which each parcel leaves behind one of the things that may be in it.</summary>
    private static LevelDesign Parcels(string idea, string drawing, string filling, EliminateItemType parcel, EliminateItemType[] held, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        new(idea, Place(file, line), (level, taught) =>
        {
            PictureLevel.Design(drawing, filling, null)(level, taught);
            level.Generate(new() { destroyType = parcel, samePlaceTypes = held, samePlaceRates = [.. held.Select(_ => 1)] });
        });

    private static string Place(string file, int line) => $"tools/Levels/Book/{Path.GetFileName(file)}:{line}";
}
