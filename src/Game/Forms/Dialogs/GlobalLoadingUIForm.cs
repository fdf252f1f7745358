using Engine;
using UIFramework;

/// <summary>Lies over everything while the store or a login is asked. As many closes as shows take it away.</summary>
public sealed class GlobalLoadingUIForm : BaseUIForm
{
    private static State Now => Scene.Current.Singleton<State>();

    public static void Show()
    {
        if (!Now.instance.Exists()) Now.instance = UIMgr.GetInstance().ShowUIForms<GlobalLoadingUIForm>();
        Now.showTimes++;
    }

    public static void Close()
    {
        if (--Now.showTimes <= 0) ResetUIForm();
    }

    public static void ResetUIForm()
    {
        Now.showTimes = 0;
        var shown = Now.instance;
        Now.instance = null;
        if (shown.Exists()) shown.CloseUIForm();
    }

    private sealed class State
    {
        public GlobalLoadingUIForm? instance { get; set; }

        public int showTimes { get; set; }
    }
}
