using Engine;

namespace EliminateModule;

public static partial class EliminateUtility
{
    /// <summary>Takes a random one off the list.</summary>
    internal static T TakeAny<T>(this RandomSource random, List<T> items)
    {
        int index = random.Below(items.Count);
        var taken = items[index];
        items.RemoveAt(index);
        return taken;
    }
}
