using Engine;
using Engine.Tests;
using UIFramework;

namespace MatchGame.Tests;

public sealed class ExcelMgrTests : IDisposable
{
    private readonly AssetFixture files = new();
    private readonly Log.Capture log = Log.Collect();

    public void Dispose()
    {
        log.Dispose();
        files.Dispose();
    }

    [Fact]
    public void Rows_are_found_by_key_and_listed_in_order()
    {
        files.Write("Excel/Common_Sheet1.csv", "id,Describe,Consume,Reward\r\ntext,text,int,int\r\nb,\"Says \"\"hello\"\", twice\",3,\r\na,,-4,7\r\n");
        files.Write("Excel/PassCheck_Sheet1.csv", "id,reward,badge,boxSkin\nint,int[],int,text\n2,101;102,5,box\n1,,5,");
        var tables = Load();
        var row = tables.Get<Tables.Common.Sheet1>("b")!;
        Assert.Equal(("Says \"hello\", twice", 3, 0), (row.Describe, row.Consume, row.Reward));
        Assert.Same(row, tables.GetList<Tables.Common.Sheet1>()![0]);
        Assert.Equal(["b", "a"], tables.GetStrDic<Tables.Common.Sheet1>()!.Keys);
        Assert.Equal([101, 102], tables.Get<Tables.PassCheck.Sheet1>(2)!.reward);
        Assert.Equal([2, 1], tables.GetIntDic<Tables.PassCheck.Sheet1>()!.Keys);
        Assert.Null(tables.Get<Tables.Common.Sheet1>("c"));
        Assert.Null(tables.Get<Tables.Common.Sheet1>(1));
        Assert.Null(tables.GetIntDic<Tables.Common.Sheet1>());
    }

    [Theory]
    [InlineData("1,x,1", "4: There are 3 cells for 2 columns.")]
    [InlineData("1,1\n1,2", "5: There is a row '1' already.")]
    [InlineData("2,1.5", "4: Type is '1.5', not a whole number.")]
    [InlineData(",1", "4: The row has no id.")]
    public void A_table_with_a_fault_is_absent_and_the_others_load(string rows, string fault)
    {
        files.Write("Excel/Level_Sheet1.csv", "id,Type\nint,int\n7,1\n" + rows);
        files.Write("Excel/Level_Control.csv", "id,reduceStep\nint,int\n7,3");
        var tables = Load();
        Assert.Contains($"Error: assets/Excel/Level_Sheet1.csv:{fault}", log.Lines);
        Assert.Null(tables.Get<Tables.Level.Sheet1>(7));
        Assert.Null(tables.GetList<Tables.Level.Sheet1>());
        Assert.Equal(-1, tables.GetCount<Tables.Level.Sheet1>());
        Assert.Equal(3, tables.Get<Tables.Level.Control>(7)!.reduceStep);
    }

    [Fact]
    public void Downloaded_levels_join_the_level_table()
    {
        files.Write("Excel/Level_Sheet1.csv", "id,Type\nint,int\n1,1\n2,1");
        var tables = Load();
        var known = tables.Get<Tables.Level.Sheet1>(2)!;
        tables.PreloadResources([(4, 3), (2, 2), (3, 1)]);
        Assert.Equal([(1, 1), (2, 2), (4, 3), (3, 1)], tables.GetList<Tables.Level.Sheet1>()!.Select(row => (row.id, row.Type)));
        Assert.Equal(2, known.Type);
    }

    [Fact]
    public void Columns_that_moved_since_the_build_are_no_rows_with_wrong_values()
    {
        files.Write("Excel/Level_Sheet1.csv", "Type,id\nint,int\n7,1.5");
        Assert.Equal(-1, Load().GetCount<Tables.Level.Sheet1>());
        Assert.Single(log.Lines, line => line.Contains("Level_Sheet1.csv"));
    }

    [Fact]
    public void Languages_load_on_request_by_their_exact_name()
    {
        files.Write("Excel/LanguageEN_Sheet1.csv", "id,language,size\nint,text,int\n5,\"Well, done!\",30");
        var tables = Load();
        Assert.Equal("Well, done!", tables.LoadLanguage("LanguageEN_Sheet1")![5].language);
        Assert.Null(tables.LoadLanguage("languageEN_Sheet1"));
        Assert.Null(tables.GetList<Tables.Language.Sheet1>());
    }

    private ExcelMgr Load()
    {
        _ = new Scene { Assets = files.Assets() };
        return ExcelMgr.GetInstance();
    }
}
