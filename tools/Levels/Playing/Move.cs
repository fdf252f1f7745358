using EliminateModule;

namespace Levels.Playing;

/// <summary>A swap, or without a second cell a tap on a special. Written as "3,4>3,5": row, column, from the lower left corner.</summary>
internal sealed record Move(EliminateGrid From, EliminateGrid? To)
{
    public override string ToString() => To is null ? $"{Place(From)} tapped" : $"{Place(From)}>{Place(To)}";

    public static string Place(EliminateGrid cell) => $"{cell.hIndex},{cell.wIndex}";
}
