using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A language to choose.</summary>
public sealed class LanguageBtn : BaseItem
{
    private static readonly Color chosenEdge = Color.Parse("#04402c"), otherEdge = Color.Parse("#0a2a6a");

    public LanguageType _lauguageType;
    public Text label = null!;

    /// <summary>The ground of the language in use, and of the others.</summary>
    public Sprite chosen = null!;
    public Sprite other = null!;

    /// <summary>The text with what a language calls itself.</summary>
    public static int NameOf(LanguageType type) => type switch
    {
        LanguageType.TC => 210,
        LanguageType.JP => 211,
        LanguageType.CN => 212,
        LanguageType.KR => 213,
        LanguageType.FR => 215,
        LanguageType.DE => 216,
        LanguageType.IT => 217,
        LanguageType.ES => 218,
        LanguageType.PT => 219,
        LanguageType.RU => 220,
        _ => 214,
    };

    public void Draw()
    {
        bool inUse = _lauguageType == LanguageMgr.GetInstance().GetCrrLanguage();
        Get<Image>()!.Sprite = inUse ? chosen : other;
        label.EdgeColor = inUse ? chosenEdge : otherEdge;
        Show(NameOf(_lauguageType), label);
    }

    protected override void OnCreate()
    {
        ReceiveMessage(ProConst.MESSAGE_UPDATE_LAUGUAGE, _ => Draw());
        OnClick(Object, () =>
        {
            DataMgr.SaveObjectData(ProConst.LANGUAGE_TYPE, _lauguageType);
            LanguageMgr.GetInstance().UpdateLauguageCache(_lauguageType);
        });
    }
}
