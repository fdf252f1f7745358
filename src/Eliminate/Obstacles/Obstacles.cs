using System.Reflection;

namespace EliminateModule;

/// <summary>All that can stand on the board. Each obstacle tells in the Kinds of its own file what it is; they are found by themselves.</summary>
public static class Obstacles
{
    private static readonly Dictionary<EliminateItemType, ItemKind> known = typeof(Obstacles).Assembly.GetTypes()
        .Select(static type => type.GetField("Kinds", BindingFlags.Public | BindingFlags.Static)?.GetValue(null))
        .OfType<Dictionary<EliminateItemType, ItemKind>>().SelectMany(static family => family).ToDictionary();

    private static readonly ItemKind unknown = new();

    private static readonly ItemKind[] kinds =
        [.. Enumerable.Range(0, (int)Enum.GetValues<EliminateItemType>()[^1] + 1).Select(type => known.GetValueOrDefault((EliminateItemType)type, unknown))];

    /// <summary>All that match among themselves without being a colour.</summary>
    public static readonly EliminateItemType[] MatchingAlike = Array.FindAll(Enum.GetValues<EliminateItemType>(), type => Of(type).MatchesAlike);

    public static ItemKind Of(EliminateItemType type) => (uint)type < kinds.Length ? kinds[(int)type] : unknown;

    /// <summary>Several types may count as one target; this is the one that stands for all of them.</summary>
    public static EliminateItemType CountedAs(EliminateItemType type) => Of(type).CountedAs is not EliminateItemType.None and var main ? main : type;
}
