namespace UIFramework.Tests;

/// <summary>Closes when it is asked to.</summary>
public sealed class ClosingForm : BaseUIForm
{
    public override void OnClose() => UIMgr.GetInstance().CloseUIForms(Object.Name);
}
