using Engine;
using MatchGame;

namespace UIFramework;

/// <summary>The game's texts in the language of the player: the one chosen in the settings, or else the device's.</summary>
public sealed class LanguageMgr
{
    private IReadOnlyDictionary<int, Tables.Language.Sheet1>? _DicLangnage;
    private Font? _Font;
    private LanguageType _Language;

    public LanguageMgr()
    {
        Scene.Current.Application.Paused += static () => Log.Info("进入后台");
        Scene.Current.Application.Resumed += CheckLanguage;
    }

    /// <summary>The device speaks another language than before: the game begins anew in it as soon as the main screen is free.</summary>
    public bool IsOutdated { get; private set; }

    public static LanguageMgr GetInstance() => Scene.Current.Singleton<LanguageMgr>();

    /// <summary>The device's, such as "en".</summary>
    public static string GetLanguage() => Scene.Current.Application.Locale.Language;

    /// <summary>The device's, such as "TW".</summary>
    public static string GetCountry() => Scene.Current.Application.Locale.Country;

    public LanguageType GetSystemLanguage() => GetLanguage() switch
    {
        "zh" => GetCountry().Equals("CN", StringComparison.OrdinalIgnoreCase) ? LanguageType.CN : LanguageType.TC,
        "ja" => LanguageType.JP,
        "ko" => LanguageType.KR,
        "fr" => LanguageType.FR,
        "ru" => LanguageType.RU,
        "de" => LanguageType.DE,
        "it" => LanguageType.IT,
        "es" => LanguageType.ES,
        "pt" => LanguageType.PT,
        _ => LanguageType.EN,
    };

    public LanguageType GetCrrLanguage() => _Language;

    public Font? GetFont() => _Font;

    /// <summary>Reads the texts for this start of the game.</summary>
    public void InitDicLauguageCache() => Load(Wanted());

    /// <summary>Switches the language of everything on the screen.</summary>
    public void UpdateLauguageCache(LanguageType type)
    {
        Load(type);
        foreach (var text in Scene.Current.Root.GetAll<Text>()) text.Rewrite();
        MessageCenter.SendMessage(ProConst.MESSAGE_UPDATE_LAUGUAGE);
    }

    /// <summary>Empty for 0 and for a text that doesn't exist.</summary>
    public string GetLanguageStr(int lauguageID) => Find(lauguageID) is { } row ? WithLineBreaks(row) : "";

    /// <summary>A text that doesn't exist leaves everything as it is.</summary>
    public void ShowText(int lauguageID, Text text)
    {
        if (Find(lauguageID) is not { } row) return;
        text.Content = WithLineBreaks(row);
        if (row.size != 0) text.FontSize = row.size;
        text.Font = _Font;
    }

    private static string WithLineBreaks(Tables.Language.Sheet1 row) => row.language.Replace("\\n", "\n");

    private Tables.Language.Sheet1? Find(int id) => id == 0 ? null : _DicLangnage?.GetValueOrDefault(id);

    private LanguageType Wanted() => DataMgr.GetObjectData<LanguageType?>(ProConst.LANGUAGE_TYPE) ?? GetSystemLanguage();

    private void Load(LanguageType type)
    {
        (_Language, IsOutdated) = (type, false);
        _Font = ResourcesMgr.GetInstance().LoadResource<Font>(type == LanguageType.CN ? ProConst.FONT_FONT_UI_PATH : ProConst.FONT_AGU_BLACK_PATH);
        _DicLangnage = ExcelMgr.GetInstance().LoadLanguage($"Language{type}_Sheet1");
        var writing = Scene.Current.Singleton<Writing>();
        writing.Language = type switch { LanguageType.CN => "zh-CN", LanguageType.TC => "zh-TW", LanguageType.JP => "ja", LanguageType.KR => "ko", _ => null };
        writing.DigitMark = type switch
        {
            LanguageType.DE or LanguageType.ES or LanguageType.IT or LanguageType.PT => ".",
            LanguageType.FR or LanguageType.RU => "\u00a0",
            _ => ",",
        };
    }

    private void CheckLanguage()
    {
        Log.Info($"进入前台 : {GetLanguage()} {GetCountry()}");
        Log.Info($"进入前台 : {_Language} {GetSystemLanguage()}");
        IsOutdated = _Language != Wanted();
    }
}
