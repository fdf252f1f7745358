/*
 * Plays the game against hand-driven adverts and a hand-driven shop, and checks the lines
 * events.log gains, the stored counters and the rows an attribution table sends. The log tests
 * share one scheme: bring the game to a known state, count the lines in the file, act, and compare
 * what follows that count without its time stamps. Agents are put into NativeAgents.Current first,
 * and the game's own services turn their answers into events.
 */
using System.Text.RegularExpressions;
using EliminateModule;
using UIFramework;
using UIFramework.Tests;
using Adjust = MatchGame.Tables.TrackEventData.Adjust;

namespace MatchGame.Tests;

/// <summary>What reaches the local log, in its order and form.</summary>
public sealed partial class StatisticsTests
{
    /// <summary>Times are left out.</summary>
    public static TheoryData<string, string[]> Doings => new()
    {
        { "gain", [Change("CION", "get", 50, 1000)] },
        { "spend", [Change("CION", "cost", -50, 1000)] },
        { "take a booster", [Change("BOMB", "cost", -1, 5)] },
        { "see a video", ["ad_start dungeon_id=12,view_reason=play", "ad_end dungeon_id=12,view_reason=play,view_complete=", "ad_tap dungeon_id=12,view_reason=play"] },
        {
            "see an interstitial",
            [
                "ad_click_button dungeon_id=0,view_reason=play", "ad_start dungeon_id=12,view_reason=play",
                "ad_end dungeon_id=12,view_reason=play,view_complete=True", "ad_tap dungeon_id=12,view_reason=play",
            ]
        },
        {
            "buy",
            [
                Change("CION", "get", 500, 1000), "attribution purchase", "firebase purchase", Order(paid: true),
                "trackUserSet {\"last_pay_time\":}", "trackUserSetOnce {\"first_pay_time\":}", "trackUserAdd {\"total_revenue\":1.99,\"total_true_revenue\":1.99}",
            ]
        },
        { "try to buy", [Change("CION", "get", 500, 1000), "attribution purchase", "firebase purchase", Order(paid: false)] },
        { "fail to buy", [FailedOrder("declined")] },
        { "cancel a purchase", [FailedOrder("Purchase Cancel")] },
        { "visit the shop", ["enter_store enter=MainUIForm"] },
    };

    [Theory, MemberData(nameof(Doings))]
    public void Each_doing_is_reported(string doing, string[] expected)
    {
        using var game = new GamePlayer(level: 12);
        var adverts = new AdvertsAtHand();
        var shop = new ShopAtHand();
        (NativeAgents.Current.Adverts, NativeAgents.Current.Purchases) = (adverts, shop);
        game.Until(Account.IsServerLogin);
        game.Play(3);
        var things = GameData.GetInstance();
        // Adding the difference sets an exact balance whatever the player began with: 200 coins
        // would get 800 more. These changes are logged too, so they have to come before the lines
        // are counted.
        things.AddData(GameDataEnum.CION, 1000 - things.GetData(GameDataEnum.CION), "test");
        things.AddData(GameDataEnum.BOMB, 5 - things.GetData(GameDataEnum.BOMB), "test");
        string file = Path.Combine(Device.Current.Folder, "events.log");
        int before = File.ReadAllLines(file).Length;
        switch (doing)
        {
            case "gain": things.AddData(GameDataEnum.CION, 50, "test"); break;
            case "spend": things.AddData(GameDataEnum.CION, -50, "test"); break;
            case "take a booster": things.AddData(GameDataEnum.BOMB, -1, "test"); break;
            case "see a video": See("video"); break;
            case "see an interstitial": See("interstitial"); break;
            case "buy": Buy(() => shop.Complete(Product, "", purchaseType: 1)); break;
            case "try to buy": Buy(() => shop.Complete(Product, "", purchaseType: 0)); break;
            case "fail to buy": Buy(() => shop.Complete(Product, "declined")); break;
            case "cancel a purchase": Buy(shop.Cancel); break;
            case "visit the shop":
                foreach (int page in new[] { 0, 0, 2 }) MessageCenter.SendMessage(ProConst.MESSAGE_MAIN_END_DRAG_ITEM, page);
                game.Play(40); // nobody stays there
                break;
        }
        // Cutting each line after its first space drops the time stamp, and Times blanks the
        // measured times. One extra line, or two in another order, fails the test.
        Assert.Equal(expected, File.ReadAllLines(file).Skip(before).Select(static line => Times().Replace(line[(line.IndexOf(' ') + 1)..], "$1")));

        // The click comes after the advert has closed, which is why ad_tap ends the expected
        // lists. The reward that Play tells for a video gets no line of its own.
        void See(string type)
        {
            adverts.Play(type, "play", "AdMob", 0.25);
            adverts.Tell(type, AdSdkEventType.ON_AD_CLICKED, "play");
        }

        // Runs one purchase up to the answer that end gives. The callback grants 500 coins on
        // success, so a good purchase logs 1000 to 1500 first, while a failed one leaves 1000 and
        // no resource_change. The hour brings play_time to a little over 3600, the form Times
        // looks for.
        void Buy(Action end)
        {
            game.Time.Pass(3600); // the window was minimised
            ServiceMgr.Get<InAppPurchaseServices>().BuyProduct(Product, (_, _) => things.AddData(GameDataEnum.CION, 500, "test"));
            end();
        }
    }

    /// <summary>
    /// Takes one booster into the level and uses another inside it, then loses. Missle has to
    /// appear as item_pre_2=True and Vertical as item_in_3=1, with the other items unused.
    /// </summary>
    [Fact]
    public void A_lost_level_is_reported_with_all_that_was_used()
    {
        using var game = new GamePlayer(level: 12);
        NativeAgents.Current.Adverts = new AdvertsAtHand { Ready = false };
        game.WaitFor<MainUIForm>();
        var context = TemporaryData.Current;
        (context.InLevel, context.IsInLevel) = (12, true);
        ServiceMgr.Get<EliminateServices>().EnterGame(12, LevelDifficulty.Normal, [], ActivityPropSendShowStyle.None, []);
        game.Play(2);
        context.UpdatePreProState([PrePropType.Missle]);
        context.AddUseInProCount(PropType.Vertical);
        string file = Path.Combine(Device.Current.Folder, "events.log");
        int before = File.ReadAllLines(file).Length;
        // Earning and spending the same 900 leaves the balance at 0, which the last log line
        // repeats as current_coin. Only the spending brings the attribution and
        // dungeon_expend_coin lines.
        GameData.GetInstance().AddData(GameDataEnum.CION, 900, "test");
        GameData.GetInstance().AddData(GameDataEnum.CION, -900, "test");
        MessageCenter.SendMessage(ProConst.MESSAGE_FINISH_ELIMINATE_GAME, new EliminateGameFinishData(12, false, false));
        const string level = "dungeon_id=12,dungeon_type=Normal,dungeon_branch=,dungeon_is_sub=,dungeon_stragety=0,dungeon_activity=,dungeon_activity_level=,strategy_accum=";
        int targets = Eliminate.instance.GetTargetTotalCount();
        Assert.Equal(
            [
                Change("CION", "get", 900, 0), Change("CION", "cost", -900, 900), "attribution spent_900", $"dungeon_expend_coin {level},success_times=0,gold_cost=900",
                $"dungeon_fail {level},prop_gen=,item_pre_1=False,item_pre_2=True,item_pre_3=False,item_in_1=0,item_in_2=0,item_in_3=1,item_in_4=0,"
                    + $"target_left={targets},fail_times=1,revive_times=1,success_times=0,target_total={targets}",
            ],
            File.ReadAllLines(file).Skip(before).SkipLast(1).Select(static line => line[(line.IndexOf(' ') + 1)..]));
        // SkipLast kept this line out of the exact comparison; only the stretch up to
        // current_dungeon is checked.
        Assert.Contains("trackUserSet {\"current_coin\":0,\"current_energy\":5,\"current_dungeon\":12,", File.ReadAllLines(file)[^1], StringComparison.Ordinal);
        Assert.False(context.IsInLevel);
    }

    /// <summary>Each day of play and each advert is counted where it belongs.</summary>
    [Fact]
    public void Counters_know_the_day_and_the_network()
    {
        using var game = new GamePlayer(level: 12);
        var adverts = new AdvertsAtHand();
        NativeAgents.Current.Adverts = adverts;
        game.Play(125);
        // Two adverts at 0.25 make the sum of 0.5. Both count for all_ad but only one for admob,
        // so the case of the network's name does not matter.
        foreach (string network in new[] { "AdMob", "other" }) adverts.Play("video", "play", network, 0.25);
        Assert.Equal((1, 1, 2, 2), (GameTrackData.LaunchTimes, GameTrackData.LaunchTimesDaily, GameTrackData.OnlineTime, GameTrackData.OnlineTimeDaily));
        Assert.Equal((0.5, 2, 1), (GameTrackData.WatchAdvertisingValueSum, Videos("all_ad").ShowVideoTimesDaily, Videos("admob").ShowVideoTimesDaily));
        Assert.True(GameTrackData.InstallWithin24Hours);

        // The restart 23.9 days later adds a launch and empties the daily counters, while the
        // totals live on. The flag still holds then and has ended 0.2 days later, so its limit
        // lies between 23.9 and 24.1 days.
        game.Time.Pass(TimeSpan.FromDays(23.9).TotalSeconds);
        game.Restart();
        game.Play(1);
        Assert.True(GameTrackData.InstallWithin24Hours);
        Assert.Equal((2, 1, 2, 0), (GameTrackData.LaunchTimes, GameTrackData.LaunchTimesDaily, GameTrackData.OnlineTime, GameTrackData.OnlineTimeDaily));
        Assert.Equal((2, 0, 1, 0), (Videos("all_ad").ShowVideoTimes, Videos("all_ad").ShowVideoTimesDaily, Videos("admob").ShowVideoTimes, Videos("admob").ShowVideoTimesDaily));
        game.Time.Pass(TimeSpan.FromDays(0.2).TotalSeconds);
        Assert.False(GameTrackData.InstallWithin24Hours);

        static AdTrackData Videos(string name) => GameTrackData.GetAdTrackData(name)!;
    }

    /// <summary>Which rows of the attribution table an event sends, and how often.</summary>
    [Theory]
    [InlineData(0, "", 1, "x | x 5 | day x", "id")]
    [InlineData(0, "", 2, "x | x", "id id")]
    [InlineData(0, "", 3, "x | x | day x", "id id")]
    [InlineData(0, "", 7, "x | x | day x", "id")]
    [InlineData(1, "20", 2, "x 19.9 | x 20 | x 1e9 | x | x twenty | y 25", "id id")]
    [InlineData(1, "twenty", 2, "x 25", "")]
    [InlineData(2, "[10,20)", 2, "x 9 | x 10 | x 19.9 | x 20", "id id")]
    [InlineData(2, "(10,20]", 2, "x 10 | x 20", "id")]
    [InlineData(2, " [#,5) ", 2, "x -7 | x 5", "id")]
    [InlineData(2, "[5,#]", 2, "x 4 | x 5 | x 999999", "id id")]
    [InlineData(2, "5", 2, "x 5", "")]
    [InlineData(3, "shop", 2, "x shop | x Shop | x | y shop", "id")]
    public void Attribution_hears_what_its_table_asks_for(int type, string condition, int frequency, string events, string expected)
    {
        using var player = new Player();
        // The test never moves this clock, so a new day comes only from the word day in the
        // events.
        Device.Current.Time = new HandTime("2026-06-01 08:00:00");
        GameTrackData.Initialize();
        var tracker = new TrackerAdjust();
        var sent = new List<string>();
        tracker.OnTrackEvent += row => sent.Add(row.AdjustID);
        // Frequency 1 sends the row once for good, 2 on every match, 3 once a day, and 7 acts like
        // 1. Condition type 0 asks nothing, 1 wants a number no lower than the given one, 2 a
        // number in an interval where square brackets include the end, round ones exclude it and #
        // leaves it open, and 3 the same text, case included. A missing or unreadable number sends
        // nothing.
        tracker.Add(new Adjust { adjustID = "id", eventName = "x", conditionType = type, condition = condition, trackFrequency = frequency });
        foreach (string text in events.Split(" | "))
        {
            string[] words = text.Split(' ');
            if (words[0] == "day") GameTrackData.ResetDailyDatas();
            words = [.. words.Where(static word => word != "day")];
            tracker.TrackEvent(words[0], words[1..]);
        }
        Assert.Equal(expected, string.Join(' ', sent));
    }

    /// <summary>
    /// The order lines spell out pack_starter and 1.99, so the first product in the list has to be
    /// that one.
    /// </summary>
    private static string Product => ServiceMgr.Get<GiftConfigureData>().ProductIdsList[0];

    /// <summary>
    /// The value afterwards is worked out from the other two: -50 on 1000 gives 950. The reason is
    /// the word the callers pass to AddData.
    /// </summary>
    private static string Change(string resource, string type, int change, int before) =>
        $"resource_change resource_id={resource},change_type={type},change_num={change},change_before={before},change_after={before + change},change_reason=test,dungeon_id=12";

    /// <summary>
    /// A purchaseType of 1 must give is_true_pay=True and 0 must give False. The coins are granted
    /// either way, but the three trackUser lines follow only the paid one.
    /// </summary>
    private static string Order(bool paid) =>
        "order_finish order_id=order1,pay_type=USD,pay_amount=1.99,pay_reason=Starter Pack,pay_reason_name=pack_starter,is_first_pay=True,current_gold=1500,"
        + $"current_gold_pre=1000,enter=,dungeon_id=12,dungeon_branch=,continue_win=0,continue_fail=0,play_time=,is_true_pay={paid},pay_method=";

    /// <summary>
    /// Nothing was granted, so the gold is still 1000. The errcode is the agent's own error text,
    /// or Purchase Cancel when the agent reports a cancel.
    /// </summary>
    private static string FailedOrder(string error) =>
        "order_fail pay_amount=1.99,pay_reason=Starter Pack,pay_reason_name=pack_starter,is_first_pay=False,current_gold=1000,dungeon_id=0,"
        + $"continue_win=0,continue_fail=0,play_time=,errcode={error}";

    /// <summary>
    /// Matches the digits after play_time= or after a JSON key ending in _time, and the replacement
    /// $1 puts the name back. The look-ahead takes play_time only if it begins with 36: 3603.5 is
    /// blanked, but 3.5 would stay and fail the comparison, which proves that the hour was counted.
    /// </summary>
    [GeneratedRegex("""(play_time=(?=36)|_time":)[0-9.]+""")]
    private static partial Regex Times();
}
