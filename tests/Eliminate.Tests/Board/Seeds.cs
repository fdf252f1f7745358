using Xunit.Sdk;

namespace EliminateModule.Tests;

/// <summary>Tries the same with many dice, and names those with which it fails.</summary>
internal static class Seeds
{
    public static void Try(Range seeds, Action<int> test)
    {
        for (int seed = seeds.Start.Value; seed < seeds.End.Value; seed++)
            try
            {
                test(seed);
            }
            catch (Exception fault)
            {
                throw new XunitException($"With seed {seed}: {fault.Message}", fault);
            }
    }
}
