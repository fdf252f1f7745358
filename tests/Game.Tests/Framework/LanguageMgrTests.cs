using Engine;
using Engine.Tests;
using MatchGame;
using MatchGame.Tests;

namespace UIFramework.Tests;

public sealed class LanguageMgrTests : IDisposable
{
    private readonly Player player = new();
    private readonly AssetFixture files = new();

    public LanguageMgrTests()
    {
        foreach (var language in Enum.GetValues<LanguageType>())
            files.Write($"Excel/Language{language}_Sheet1.csv", $"id,language,size\nint,text,int\n1,{language}\\nhello,0\n2,{language} large,50");
        files.Write("Font/font_ui.font", "Roboto-Medium Roboto-Bold");
        files.Write("Font/font_title.font", "Roboto-Medium Roboto-Bold");
        Start("en", "GB");
    }

    private static LanguageMgr Texts => LanguageMgr.GetInstance();

    public void Dispose()
    {
        files.Dispose();
        player.Dispose();
    }

    [Theory]
    [InlineData("zh", "cn", LanguageType.CN)]
    [InlineData("zh", "TW", LanguageType.TC)]
    [InlineData("ja", "JP", LanguageType.JP)]
    [InlineData("pt", "BR", LanguageType.PT)]
    [InlineData("nl", "NL", LanguageType.EN)]
    public void The_game_speaks_the_devices_language(string language, string country, LanguageType expected)
    {
        Start(language, country);
        Assert.Equal(expected, Texts.GetCrrLanguage());
        Assert.Equal($"{expected}\nhello", Texts.GetLanguageStr(1));
        Assert.NotNull(Texts.GetFont());
    }

    [Fact]
    public void Texts_on_the_screen_follow_the_language_hidden_ones_when_they_return()
    {
        var shown = NewText("shown", 1);
        var hidden = NewText("hidden", 2);
        hidden.Object.SetActive(false);
        var filled = NewText("filled", 2);
        filled.Content = string.Format(filled.Content + " {0}", 5);
        Texts.UpdateLauguageCache(LanguageType.FR);
        Assert.Equal(("FR\nhello", 30), (shown.Content, shown.FontSize));
        Assert.Equal("EN large", hidden.Content);
        hidden.Object.SetActive(true);
        Assert.Equal(("FR large", 50), (hidden.Content, hidden.FontSize));

        hidden.Content += "!";
        hidden.Object.SetActive(false);
        hidden.Object.SetActive(true);
        Assert.Equal("FR large!", hidden.Content);

        shown.Get<Language>()!.LauguageID = 99;
        Assert.Equal("FR\nhello", shown.Content);
        Assert.Equal("", Texts.GetLanguageStr(99));
    }

    [Fact]
    public void A_chosen_language_stays_another_device_language_starts_the_game_anew()
    {
        Resume();
        Assert.False(Texts.IsOutdated);
        Scene.Current.Application.Locale = ("de", "AT");
        Resume();
        Assert.True(Texts.IsOutdated);

        DataMgr.SaveObjectData(ProConst.LANGUAGE_TYPE, LanguageType.RU);
        Texts.UpdateLauguageCache(LanguageType.RU);
        Resume();
        Assert.False(Texts.IsOutdated);
        Start("de", "AT");
        Assert.Equal(LanguageType.RU, Texts.GetCrrLanguage());
    }

    private static void Resume()
    {
        Scene.Current.Application.Pause();
        Scene.Current.Application.Resume();
    }

    private static Text NewText(string name, int id)
    {
        var text = new SceneObject(name).Add<Text>();
        text.Object.Add(new Language { LauguageID = id });
        return text;
    }

    private void Start(string language, string country)
    {
        player.Restart();
        Scene.Current.Assets = files.Assets();
        Scene.Current.Application.Locale = (language, country);
        Texts.InitDicLauguageCache();
    }
}
