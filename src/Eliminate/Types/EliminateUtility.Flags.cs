namespace EliminateModule;

public static partial class EliminateUtility
{
    /// <summary>Whether the flag was raised. Asking lowers it.</summary>
    internal static bool Take(ref this bool flag)
    {
        bool was = flag;
        flag = false;
        return was;
    }
}
