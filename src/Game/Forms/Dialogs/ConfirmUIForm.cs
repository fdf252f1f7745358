using UIFramework;

/// <summary>A question with up to three buttons.</summary>
public sealed class ConfirmUIForm : BaseUIForm
{
    public void SetInfo(int title, int info, Action? onClose = null) { }

    public void SetGreenButton(int languageID, Action? callBack = null) { }

    public void SetRedButton(int languageID, Action? callBack = null) { }

    public void SetBlueButton(int languageID, Action? callBack = null) { }
}
