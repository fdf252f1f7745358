using System.Numerics;
using Engine;

namespace UIFramework;

/// <summary>Shows a text of the tables on the object's text component and keeps it in the present language.</summary>
public sealed class Language : Component, IChecked
{
    private LanguageType? shown;
    private Vector3? orgnicP3;

    /// <summary>0 leaves the text to others.</summary>
    public int LauguageID
    {
        get;
        set
        {
            field = value;
            if (Object?.Scene is not null) SetText();
        }
    }

    /// <summary>The usual fonts stand in the middle of their line. A text in one that doesn't is moved up or down by language.</summary>
    public bool unableSetHeight { get; set; } = true;

    /// <summary>How much further up texts in Chinese, Japanese and Korean are moved.</summary>
    public float comfitHright { get; set; }

    public void SetText()
    {
        if (Get<Text>() is { } text) LanguageMgr.GetInstance().ShowText(LauguageID, text);
        else Log.Error($"{Object.Name}       多语言id：{LauguageID}");
        shown = LanguageMgr.GetInstance().GetCrrLanguage();
        if (unableSetHeight) return;
        orgnicP3 ??= Object.LocalPosition;
        Object.LocalPosition = orgnicP3.Value + new Vector3(0, Lift(shown), 0);
    }

    protected override void OnEnable()
    {
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_LAUGUAGE, UpdateLauguage);
        // The language may have changed while this was hidden. Otherwise others may have filled in numbers and names.
        if (shown != LanguageMgr.GetInstance().GetCrrLanguage()) SetText();
    }

    protected override void OnDisable() => MessageCenter.RemoveMsgListener(ProConst.MESSAGE_UPDATE_LAUGUAGE, UpdateLauguage);

    IEnumerable<string> IChecked.Check(Assets assets)
    {
        // Every language has the same texts.
        if (LauguageID != 0 && ExcelMgr.GetInstance().LoadLanguage("LanguageEN_Sheet1")?.ContainsKey(LauguageID) != true)
            yield return $"There is no text {LauguageID}.";
    }

    private float Lift(LanguageType? language) => language switch
    {
        LanguageType.CN => comfitHright + 2,
        LanguageType.JP => comfitHright - 5,
        LanguageType.KR => comfitHright - 8,
        _ => 0,
    };

    private void UpdateLauguage(object? value) => SetText();
}
