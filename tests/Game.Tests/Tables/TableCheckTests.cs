using Engine;
using Engine.Tests;
using UIFramework;

namespace MatchGame.Tests;

/// <summary>That the game's own tables pass is a test of all assets.</summary>
public sealed class TableCheckTests : IDisposable
{
    private static readonly Assets assets = new();
    private readonly AssetFixture files = new();
    private readonly Log.Capture log = Log.Collect();

    public void Dispose()
    {
        log.Dispose();
        files.Dispose();
    }

    [Theory]
    [InlineData("GiftConfigure_Sheet1", "7,,\"{\"\"11\"\":2}\",,0,,FALSE,", "3: content 11 is no row of ItemType_Sheet1.")]
    [InlineData("GiftConfigure_Sheet1", "7,,2 hammers,,0,,FALSE,", "3: content 2 hammers is not {\"item\":count, ...}.")]
    [InlineData("GiftConfigure_Sheet1", "7,,,,1,a,FALSE,\n8,,,,2,a,FALSE,", "4: CommodityID a is sold by another row too.")]
    [InlineData("GiftConfigure_Sheet1", "7,,,,0,a,FALSE,", "3: Price 0 and CommodityID go together.")]
    [InlineData("ItemType_Sheet1", "1,Coins,1,99", "3: IconID 99 is no row of SpriteData_Sheet1.")]
    [InlineData("SpriteData_Sheet1", "1,Coins,art/icons/coins,", "3: Path art/icons/coins is no picture.")]
    [InlineData("Shop_Sheet1", "1,5,,303,1,0,FALSE,0,1,a,FALSE,0,0", "3: Propid 303 is no gift that is sold.")]
    [InlineData("Shop_Sheet1", "1,5,,303,1,0,FALSE,0,1,a,FALSE,0,0", "3: Title 5 is no text.")]
    [InlineData("Guide_Sheet1", "1,,1,5,MainForm,0,HammerUnlock,TRUE", "3: WindowName MainForm is no form.")]
    [InlineData("Guide_Sheet1", "1,,1,5,MainForm,0,HammerUnlock,TRUE", "1: There is no row that unlocks FrontPropsUnlock, HorizrUnlock, VertUnlock, DicerUnlock.")]
    [InlineData("Resurrection_Sheet1", "ContinuousFail1,,900,0\nContinuousFail4,,900,0", "1: There is no row ContinuousFail2, ContinuousFail3, ContinuousFail5, ContinuousFail6, ContinuousFail7.")]
    [InlineData("Common_Sheet1", "InitCoin,,0,0", "3: Reward 0 is no row of GiftConfigure_Sheet1.")]
    [InlineData("Common_Sheet1", "RecoverLife,,0,0", "3: Consume 0 is no time.")]
    [InlineData("Common_Sheet1", "StarChestReward1,,0,0\nStarChestReward2,,5,0", "3: Consume 0 is drawn all the same.")]
    [InlineData("Turntable_Sheet1", "TurntableReward1,,5,0\nTurntableReward2,,1,0\nTurntableReward3,,0,0", "4: Consume 1 is never drawn.")]
    [InlineData("PassCheck_Sheet1", "1,7;8,1,box9", "3: boxSkin Texture/PassCheck/box9 is no picture.")]
    [InlineData("CollectActivity_Sheet2", "tabulation,,1;2", "3: Collect 2 is no row of CollectActivity_Sheet1.")]
    [InlineData("Level_Sheet1", "100000,1", "3: id 100000 has no level in eliminate/level/main.")]
    [InlineData("UIFormsConfigInfo_Sheet1", "GameQuitUIForm,UIForms/ConfirmUIForm,", "3: files UIForms/ConfirmUIForm is no template with a GameQuitUIForm.")]
    [InlineData("LanguageFR_Sheet1", "7,,0", "3: id 7 is no text in English.")]
    public void What_leads_nowhere_is_found_with_row_and_column(string table, string rows, string fault) => Assert.Contains($"assets/Excel/{table}.csv:{fault}", Check((table, rows)));

    [Fact]
    public void Languages_hold_the_same_texts_with_the_same_places()
    {
        var faults = Check(("LanguageEN_Sheet1", "7,{0} of {1},0\n8,Yes,0"), ("LanguageFR_Sheet1", "7,{1} de {0},0\n8,Oui,0"), ("LanguageDE_Sheet1", "7,{0} von {0},0"));
        Assert.DoesNotContain(faults, fault => fault.Contains("LanguageFR"));
        Assert.Contains("assets/Excel/LanguageDE_Sheet1.csv:1: There is no text 8.", faults);
        Assert.Contains(faults, fault => fault.StartsWith("assets/eliminate/level/main/1.txt: The lesson '601' is no number of a text"));
        Assert.Contains("assets/Excel/LanguageDE_Sheet1.csv:3: language '{0} von {0}' has other places to fill than '{0} of {1}'.", faults);
    }

    private IReadOnlyList<string> Check(params (string Table, string Rows)[] tables)
    {
        foreach (var (table, rows) in tables)
        {
            string[] header = assets.Load<string>($"Excel/{table}")!.Split('\n')[..2];
            files.Write($"Excel/{table}.csv", string.Join('\n', [.. header, rows]));
        }
        _ = new Scene { Assets = files.Assets() };
        return TableCheck.Run(ExcelMgr.GetInstance(), assets);
    }
}
