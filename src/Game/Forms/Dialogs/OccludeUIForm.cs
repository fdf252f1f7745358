using UIFramework;

/// <summary>Keeps touches away while something flies.</summary>
public sealed class OccludeUIForm : BaseUIForm
{
    /// <param name="name">Who asks, for the log.</param>
    public static void Show(string name) { }

    public static void Close(string name) { }

    public static void ResetUIForm() { }

    public static bool IsOcclude() => false;
}
