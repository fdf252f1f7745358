/*
 * Tests what the player owns: coins, lives, timed bonuses, tools and gifts. Changes go through
 * GameData.AddData, which returns false when it refuses one, and tests then read the amounts back
 * or compare the messages that Messages has noted. Time stands still unless a test moves the
 * HandTime, and a scene step after that lets the game act on the new time. After player.Restart
 * the services must be started again before GameData is used.
 */
using Engine;
using UIFramework;
using UIFramework.Tests;

namespace MatchGame.Tests;

public sealed class GameDataTests : IDisposable
{
    private readonly Player player = new();
    private readonly HandTime time = new("2026-03-01T08:00:00");

    /// <summary>
    /// Field initialisers run before this, so the player's scene and folder exist when the services
    /// start.
    /// </summary>
    public GameDataTests() => player.StartServices(time);

    public void Dispose() => player.Dispose();

    [Fact]
    public void Nobody_spends_what_is_not_there()
    {
        var told = new Messages(ProConst.MESSAGE_UPDATE_COIN_CONSUMPTION, ProConst.MESSAGE_UPDATE_DATA_GOLD, ProConst.MESSAGE_UPDATE_DATA_PROP);
        Assert.True(Add(GameDataEnum.CION, 10));
        Assert.False(Add(GameDataEnum.CION, -11));
        Assert.True(GameData.GetInstance().AddData(GameDataEnum.CION, -10, "shop", sendMessage: false));
        // The refused -11 leaves no message. With sendMessage false only the gold message is
        // missing; the other two are still sent.
        Assert.Equal(
        [
            "Message_Updata_Data_Gold: 10",
            "MESSAGE_UPDATE_DATA_PROP: GameDataChangedData { Enum = CION, Num = 10, OldNum = 0, Change_reason = test }",
            "Message_Update_Coin_Consumption: -10",
            "MESSAGE_UPDATE_DATA_PROP: GameDataChangedData { Enum = CION, Num = -10, OldNum = 10, Change_reason = shop }",
        ], told);
    }

    [Fact]
    public void Lives_change_once_the_first_levels_are_over()
    {
        var told = new Messages(ProConst.MESSAGE_UPDATE_DATA_LIFE);
        // With no further levels open this succeeds but takes nothing and sends nothing, as the
        // list of messages at the end shows.
        Assert.True(Add(GameDataEnum.LIFE, -1));
        Assert.Equal(5, Lives);

        player.OpenLevels(9);
        Assert.True(Add(GameDataEnum.LIFE, -1));
        // Lives go from 5 to 4 and then stop at 5 instead of 7. The message still carries the 3
        // that was asked for.
        Assert.True(Add(GameDataEnum.LIFE, 3));
        Assert.Equal(5, Lives);
        Assert.False(Add(GameDataEnum.LIFE, -6));
        Assert.Equal([-1, 3], told.Select(message => int.Parse(message.Split(' ')[1])));
    }

    [Fact]
    public void Times_add_up_while_they_run_and_begin_anew_after()
    {
        Add(GameDataEnum.UNLIMITEDBOMB, 600);
        Add(GameDataEnum.UNLIMITEDLIFE, 600);
        Add(GameDataEnum.UNLIMITEDBOMB, 3600);
        // 600 + 3600, as the first time was still running. After 7200 seconds both are over, and
        // the next 3600 counts from zero.
        Assert.Equal(4200, GameData.GetInstance().GetData(GameDataEnum.UNLIMITEDBOMB));
        Assert.False(Add(GameDataEnum.UNLIMITEDBOMB, -1));

        time.Pass(7200);
        Scene.Current.Step();
        Assert.Equal(0, GameData.GetInstance().GetData(GameDataEnum.UNLIMITEDBOMB));
        Add(GameDataEnum.UNLIMITEDBOMB, 3600);
        Assert.Equal(3600, GameData.GetInstance().GetData(GameDataEnum.UNLIMITEDBOMB));
        Assert.Equal(5, Lives);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Time_begins_when_its_present_arrives_or_the_game_starts_again(bool restarts)
    {
        Add(GameDataEnum.UNLIMITEDLIFE, 100);
        foreach (int wait in new[] { 60, 600 })
        {
            // A present added silently is held back. The first 100 seconds run out during the
            // waits of 60 and 600, so the time left is 0 although two presents have come.
            GameData.GetInstance().AddData(GameDataEnum.UNLIMITEDLIFE, 900, "test", sendMessage: false);
            time.Pass(wait);
            Scene.Current.Step();
        }
        Assert.Equal(0, LifeColumn.GetUnlimitedLife());
        if (restarts)
        {
            player.Restart();
            player.StartServices(time);
            new UnlimitedProps().Init();
        }
        else GameData.GetInstance().UpdatMessage(GameDataEnum.UNLIMITEDLIFE);
        // Both presents start in full, 2 × 900, with nothing taken off for the 660 seconds they
        // waited.
        Assert.Equal(1800, LifeColumn.GetUnlimitedLife());
    }

    [Fact]
    public void Owned_things_outlive_the_run()
    {
        Add(GameDataEnum.HAMMER, 2);
        Add(GameDataEnum.REMOVEADS, 1);
        Add(GameDataEnum.COLLECT_DOUBLE, 60);
        player.Restart();
        player.StartServices(time);
        Assert.Equal([2, 1, 60, 0], new[] { GameDataEnum.HAMMER, GameDataEnum.REMOVEADS, GameDataEnum.COLLECT_DOUBLE, GameDataEnum.STAR }.Select(GameData.GetInstance().GetData));
        // This one can be owned only once, also after a restart.
        Assert.False(Add(GameDataEnum.REMOVEADS, 1));
    }

    [Fact]
    public void A_gift_brings_all_that_the_player_can_have()
    {
        Add(GameDataEnum.REMOVEADS, 1);
        // REMOVEADS is owned already and refused. It comes first in the gift, so the hammers show
        // that a refusal does not stop the rest.
        var gift = new GiftData(1, new Dictionary<int, GiftItemType> { [17] = Item(GameDataEnum.REMOVEADS, 1), [11] = Item(GameDataEnum.HAMMER, 3) }, "", 0, "");
        new GiftConfigureData().ReceiveGift(gift, "test");
        Assert.Equal(3, GameData.GetInstance().GetData(GameDataEnum.HAMMER));

        static GiftItemType Item(GameDataEnum kind, int count) => new(kind, "", "", count);
    }

    [Fact]
    public void Every_gift_of_the_tables_can_be_given()
    {
        using var log = Log.Collect();
        var gifts = new GiftConfigureData();
        gifts.Init();
        foreach (var row in ExcelMgr.GetInstance().GetList<Tables.GiftConfigure.Sheet1>()!) gifts.ReceiveGift(row.ID, "test");
        Assert.NotEmpty(gifts.ProductIdsList);
        // A gift that cannot be given would show up as a line in the log.
        Assert.Empty(log.Lines);
    }

    private static int Lives => GameData.GetInstance().GetData<LifeData>(GameDataEnum.LIFE)!.num;

    private static bool Add(GameDataEnum kind, int count) => GameData.GetInstance().AddData(kind, count, "test");
}
