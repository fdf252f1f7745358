namespace Engine.Tests;

internal static class Allocations
{
    /// <summary>
    /// The bytes that a piece of work allocates on this thread. Whenever another thread's test starts a collection, the rest of this
    /// thread's allocation buffer counts as allocated too: a collection beforehand leaves it none.
    /// </summary>
    public static long Of(Action work)
    {
        GC.Collect();
        long before = GC.GetAllocatedBytesForCurrentThread();
        work();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
