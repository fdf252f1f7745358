using System.Numerics;
using static EliminateModule.EliminateItemType;

namespace EliminateModule;

/// <summary>What obstacles have in common that release something of their own when they break.</summary>
public sealed partial class EliminateReact
{
    private const int Released = 3;

    private IEnumerable<EliminateGrid> Around(EliminateGrid middle, int lowest, int highest, int leftmost, int rightmost) =>
        manager.GetCurrentPage() is null ? [] : [.. from h in Enumerable.Range(lowest, highest - lowest + 1)
                                                    from w in Enumerable.Range(leftmost, rightmost - leftmost + 1)
                                                    let cell = middle.Neighbor(h, w)
                                                    where cell is not null
                                                    select cell];

    /// <summary>One more to clear. It is counted first: what it replaces may have been the last.</summary>
    private void Lay(EliminateItemType type, EliminateGrid cell)
    {
        manager.FreshTarget(type, 1);
        GenerateOneItem(type, None, [cell]);
    }

    private void Release(EliminateItemType generatorType, EliminateItemType type, Vector3 start, EliminateGrid? cell)
    {
        if (cell is null) manager.FreshTarget(type, -1);
        else GenerateOneItemFly(generatorType, type, None, start, [cell], TakeGeneratedCopy(type));
    }
}
