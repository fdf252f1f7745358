using UIFramework;

/// <summary>Asks whether to give up the running level.</summary>
public sealed class LevelQuitUIForm : BaseUIForm
{
    public void Init(int lv) { }
}
