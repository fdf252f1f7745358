using UIFramework;

namespace MatchGame;

/// <summary>What the back key does: it takes back the last choice, closes the form on top, or offers to leave the level.</summary>
public sealed class BackButtonClickCommond
{
    public void Execute() => SdkUtils.This.OnBackButtonClick += BackButtonClickCallBack;

    public void BackButtonClickCallBack()
    {
        var (now, forms) = (TemporaryData.Current, UIMgr.GetInstance());
        bool hasForm = forms.CurrentShowUIFormsTop() is not null;
        if (now.IsInLevel)
        {
            if (!hasForm && Eliminate.instance.StepBack()) return;
            if (now.InLevel <= CommonTable.Consume("MandatoryGame")) return;
        }
        if (hasForm || !now.IsInLevel) forms.ReturnKeyCloseUIForm();
        else forms.ShowUIForms<LevelQuitUIForm>()?.Init(now.InLevel);
    }
}
