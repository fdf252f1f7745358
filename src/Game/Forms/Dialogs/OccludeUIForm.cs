using Engine;
using UIFramework;

/// <summary>
/// Keeps touches away while something flies. Whoever shows it closes it again; it stays until all have. The way home from a level leaves
/// that to the choice of pop-ups, which frees the screen whatever has happened.
/// </summary>
public sealed class OccludeUIForm : BaseUIForm
{
    private static State Now => Scene.Current.Singleton<State>();

    /// <param name="name">Who asks, for the log.</param>
    /// <param name="hurry">On a touch by somebody who has seen enough.</param>
    public static void Show(string name, Action? hurry = null)
    {
        if (Now.instance.Living() is { } shown) UIMgr.GetInstance().ReviseSortOrder(shown);
        else Now.instance = UIMgr.GetInstance().ShowUIForms<OccludeUIForm>();
        if (Now.instance is null) return;
        Now.sortOrderList.Push((Now.instance.RootCanvas.SortingOrder, hurry));
        Log.Info($"OccludeUIFormShow {name} -- {Now.sortOrderList.Count}");
    }

    public static void Close(string name)
    {
        Now.sortOrderList.TryPop(out _);
        if (Now.sortOrderList.TryPeek(out var below) && Now.instance.Living() is { } shown) shown.RootCanvas.SortingOrder = below.Order;
        else ResetUIForm();
        Log.Info($"OccludeUIFormClose {name} -- {Now.sortOrderList.Count}");
    }

    /// <summary>However often it was shown, the screen is free now.</summary>
    public static void ResetUIForm()
    {
        Now.sortOrderList.Clear();
        var shown = Now.instance.Living();
        Now.instance = null;
        shown?.CloseUIForm();
    }

    public static bool IsOcclude() => Now.sortOrderList.Count > 0;

    protected override void OnCreate() => RigisterButtonDownObjectEvent(Object, static _ =>
    {
        if (Now.sortOrderList.TryPeek(out var top)) top.Hurry?.Invoke();
    });

    private sealed class State
    {
        public OccludeUIForm? instance;

        /// <summary>Of each that is still to be closed.</summary>
        public readonly Stack<(int Order, Action? Hurry)> sortOrderList = [];
    }
}
