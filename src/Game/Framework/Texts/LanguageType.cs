namespace UIFramework;

public enum LanguageType
{
    /// <summary>Simplified Chinese.</summary>
    CN,
    EN,

    /// <summary>Traditional Chinese.</summary>
    TC,
    JP,
    KR,
    FR,
    DE,
    IT,
    ES,
    PT,
    RU,
}
