/*
 * Tests how level progress is read, changed and written back as text. A test puts saved data in
 * place through DataMgr, lets the fresh AllLevelData read it with Init, and then asks for levels,
 * scores, steps or stars. Where the stored form matters, player.Restart comes first, so that the
 * text compared is the one in the file and not one in memory.
 */
using Engine;
using UIFramework;

namespace MatchGame.Tests;

public sealed class AllLevelDataTests : IDisposable
{
    private readonly Player player = new();
    private AllLevelData levels = new();

    public void Dispose() => player.Dispose();

    private string Text => DataMgr.GetObjectData(ProConst.ALL_LEVEL_DATA_NEW, "")!;

    [Fact]
    public void A_new_player_stands_on_level_one()
    {
        levels.Init();
        Assert.Equal(1, levels.CurrentMaxLevel);
        Assert.Equal("1#0#0#0#1#0#-1#0", Text);
        Assert.Null(levels.GetLevelDic(2));
    }

    [Fact]
    public void Progress_reads_back_as_written()
    {
        // Records are parted by semicolons and fields by #. The first field is the level, the
        // second its score, the fourth its steps and the sixth its EnterNum.
        const string saved = "1#1200#1#0#0#3#-1#1;2#0#0#-4#1#0#-1#0";
        DataMgr.SaveObjectData(ProConst.ALL_LEVEL_DATA_NEW, saved);
        levels.Init();
        Assert.Equal((1200, 3, LevelBtnType.Pass), (levels.GetLevelDic(1)!.Score, levels.GetLevelDic(1)!.EnterNum, levels.GetLevelDic(1)!.Type));
        Assert.Equal(saved, AllLevelData.Dictionary2String(levels.LevelDic));

        // Only a lower value replaces the stored one: level 2 keeps -4 when -2 comes, and level 1
        // goes from 0 to -2. Level 3 has no record, so nothing is stored for it and it reads as 0.
        levels.SetSteps(2, -2);
        levels.SetSteps(1, -2);
        levels.SetSteps(3, -2);
        Assert.Equal([-2, -4, 0], new[] { 1, 2, 3 }.Select(levels.GetSteps));
        player.Restart();
        Assert.Equal("1#1200#1#-2#0#3#-1#1;2#0#0#-4#1#0#-1#0", Text);
    }

    /// <summary>
    /// A field that is no number, an empty record after the last semicolon, and a level that comes
    /// twice. One such spot makes the whole text unreadable, although its first record is good.
    /// </summary>
    [Theory]
    [InlineData("1#0#0#0#1#0#-1#0;2#0#0#x#1#0#-1#0")]
    [InlineData("1#0#0#0#1#0#-1#0;")]
    [InlineData("1#0#0#0#1#0#-1#0;1#0#0#0#1#0#-1#0")]
    public void Unreadable_progress_is_kept_beside_the_new(string text)
    {
        using var log = Log.Collect();
        DataMgr.SaveObjectData(ProConst.ALL_LEVEL_DATA_NEW, text);
        levels.Init();
        Assert.Equal(1, levels.CurrentMaxLevel);
        player.Restart();
        // The quotes are there because a saved string is kept as JSON.
        Assert.Equal($"\"{text}\"", player.Saved.GetText("__local__.AllLevelDataNew.unreadable1"));
    }

    [Theory]
    [InlineData(1, 40, 40)]
    [InlineData(40, 40, 1)]
    public void The_longer_of_old_and_new_progress_holds(int now, int old, int firstScore)
    {
        // The new form is a text and the old one a dictionary. The scores 1 and 40 tell which was
        // taken: 40 old levels beat 1 new one, and at 40 against 40 the new ones stay.
        DataMgr.SaveObjectData(ProConst.ALL_LEVEL_DATA_NEW, AllLevelData.Dictionary2String(Levels(now, score: 1)));
        DataMgr.SaveObjectData(ProConst.ALL_LEVEL_DATA, Levels(old, score: 40));
        levels.Init();
        Assert.Equal((40, firstScore), (levels.CurrentMaxLevel, levels.GetLevelDic(1)!.Score));
        Assert.True(DataMgr.ContainsKey(ProConst.ALL_LEVEL_DATA));

        static Dictionary<int, LevelData> Levels(int count, int score) => Enumerable.Range(1, count).ToDictionary(level => level, _ => new LevelData { Score = score });
    }

    [Fact]
    public void Many_levels_change_with_a_message_each()
    {
        var told = new Messages("Message_Map_Refresh_Butten1", "Message_Map_Refresh_Butten2", "Message_Map_Refresh_Butten3");
        levels.SetLevel(new Dictionary<int, LevelData> { [1] = new() { Star = 1 }, [2] = new() { Star = 2 }, [3] = new() { Star = 1 } });
        Assert.Equal(["Message_Map_Refresh_Butten1: 1", "Message_Map_Refresh_Butten2: 2", "Message_Map_Refresh_Butten3: 3"], told);

        // The stars held are 1, 2 and 1. Level 3 stops counting once its table row says gold, and
        // the 3 stars of level 99999 are not counted either, which leaves 1 + 2 = 3.
        ExcelMgr.GetInstance().Get<Tables.Level.Sheet1>(3)!.Type = (int)LevelBtnEnum.GoldLevels;
        levels.SetLevel(99999, new LevelData { Star = 3 });
        Assert.Equal(3, levels.GetTotalStars());
    }

    [Fact]
    public void Without_its_only_record_the_player_begins_anew()
    {
        levels.SetLevel(1, new LevelData { Score = 40 });
        levels.RmoveLevel(1);
        // Removing the last record does not leave the store empty: level 1 is there again with a
        // score of 0 instead of 40.
        Assert.Equal((1, 0), (levels.CurrentMaxLevel, levels.GetLevelDic(1)!.Score));
    }
}
