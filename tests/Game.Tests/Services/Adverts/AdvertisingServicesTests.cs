/*
 * Plays scripts of adverts, waiting and restarts against the advertising service and checks when a
 * video or an interstitial may be shown, and what a finished video pays. A hand-driven clock
 * stands for time and an AdvertsAtHand for the native agent, so a test decides when seconds pass
 * and when an advert ends. Start brings up the services, a new agent and a new advertising
 * service; after player.Restart it has to run again before anything is asked. What must survive a
 * restart is read back from the device's folder.
 */
using Engine;
using UIFramework;
using UIFramework.Tests;

namespace MatchGame.Tests;

public sealed class AdvertisingServicesTests : IDisposable
{
    private const string Page = "anywhere";

    private readonly Player player = new();
    private readonly HandTime time = new("2026-06-01 08:00:00");
    /// <summary>
    /// Start puts a new agent here, so Shown holds what was asked for since the latest start.
    /// </summary>
    private AdvertsAtHand agent = new();

    /// <summary>
    /// Looked up at each use, because Start registers a new service and a kept reference would
    /// point to the one from before the restart.
    /// </summary>
    private static AdvertisingServices Adverts => ServiceMgr.Get<AdvertisingServices>();

    public void Dispose() => player.Dispose();

    /// <summary>A number passes seconds, the rest is what happens or what holds then.</summary>
    [Theory]
    [InlineData("60;120;300", 0, -1, "video-yes video 119 video-no 1 video-yes video 299 video-no 1 video-yes video 299 video-no 1 video-yes")]
    [InlineData("60;120;300", 0, -1, "video 119 video-no restart video-no 1 video-yes")]
    [InlineData("60;120;300", 0, -1, "video restart -86400 video-no 120 video-yes")] // the clock was a day ahead
    [InlineData("0", 0, 2, "video video-yes video video-no 40000 video-no restart video-no 40000 restart video-yes")] // local midnight is at 14 hours
    [InlineData("0", 0, 0, "video-no interstitial-no")]
    [InlineData("60;x", 0, -1, "video video-yes")]
    [InlineData("", 0, -1, "video video-yes")]
    [InlineData("300", 2, -1, "interstitial-yes interstitial interstitial-no chance interstitial-no chance interstitial-yes interstitial 299 interstitial-no 1 interstitial-yes")]
    [InlineData("300", 2, -1, "interstitial chance chance video interstitial-no")] // chances count from the last advert of any kind
    [InlineData("300", 2, -1, "elsewhere interstitial-no video-yes")]
    [InlineData("0", 0, -1, "level-2 video-no interstitial-no level-3 video-yes")]
    public void Adverts_keep_their_distance(string times, int frequency, int limit, string script)
    {
        // The settings have to be on disk before Start, which brings up the services that work by
        // them.
        File.WriteAllText(Path.Combine(Device.Current.Folder, "remote.json"), Json.Write(new
        {
            default_ad_strategy_new = new[] { new { page = Page, openLevel = 3, CDs = times, frequency, TheDailyLimit = limit } },
        }));
        Start();
        // With "60;120;300" the first video makes the next one wait 120 seconds: 119 is too early,
        // one more is enough. After the second video the wait is 300, and it stays 300 once the
        // list has run out. In the row with a limit of 2, 40000 seconds are about 11 hours and
        // fall short of midnight, while twice that, about 22 hours, passes it.
        foreach (string word in script.Split(' '))
            switch (word)
            {
                case "restart": player.Restart(); Start(); break;
                case "video" or "interstitial": agent.Play(word, Page); break;
                case "elsewhere": agent.Play("interstitial", "other"); break;
                case "chance": Adverts.AddFrequency(Page); break;
                case "video-yes" or "video-no": Assert.Equal(word, $"video-{(Adverts.HasVideo(Page) ? "yes" : "no")}"); break;
                case "interstitial-yes" or "interstitial-no": Assert.Equal(word, $"interstitial-{(Adverts.HasInterstitial(Page) ? "yes" : "no")}"); break;
                // The last character less '0' gives the number, so "level-3" sets level 3, which
                // is the openLevel written above.
                case "level-2" or "level-3": Adverts.SetLevel(word[^1] - '0'); break;
                // Any other word must be a whole number; a misspelt one throws here instead of
                // passing unnoticed. A negative number puts the clock back.
                default: time.Pass(int.Parse(word)); break;
            }
    }

    /// <summary>The reward and the mark that the advert was seen reach the disk in one piece.</summary>
    [Fact]
    public void A_reward_is_paid_once_and_in_one_write()
    {
        Start();
        string file = Path.Combine(Device.Current.Folder, "preferences.json");
        List<string> rewards = [];
        Adverts.ShowVideo(Page, data =>
        {
            // Read inside the callback and compared after the coins are added: if AddData wrote at
            // once, a game killed here would keep the coins without the mark that the advert was
            // seen.
            string before = File.ReadAllText(file);
            GameData.GetInstance().AddData(GameDataEnum.CION, 50, "test");
            Assert.Equal(before, File.ReadAllText(file));
            rewards.Add($"{data.page}");
        });
        Assert.Equal(["video"], agent.Shown);
        // The advert ends twice for one request. The callback runs once, yet both endings count,
        // which is why ShowTimesToday is 2 below.
        agent.Play("video");
        agent.Play("video");
        Assert.Equal([Page], rewards);
        // After the restart both values can come from the disk alone, so this proves that the
        // write took place.
        player.Restart();
        Assert.Equal(50, GameData.GetInstance().GetData(GameDataEnum.CION));
        Assert.Equal(2, DataMgr.GetObjectData<AdStatisticsData>("AD_STATISTICS_DATA_" + Page)!.ShowTimesToday);
    }

    [Fact]
    public void A_reward_that_fails_still_counts_the_advert()
    {
        Start();
        // The callback throws while the ending is handled. The count must still reach 1, or a
        // faulty form would make adverts free of their limits.
        Adverts.ShowVideo(Page, _ => throw new InvalidOperationException("a form's fault"));
        agent.Play("video");
        Assert.Equal(1, DataMgr.GetObjectData<AdStatisticsData>("AD_STATISTICS_DATA_" + Page)!.ShowTimesToday);
    }

    [Fact]
    public void Who_bought_their_removal_sees_no_interstitials_but_earns_by_videos()
    {
        Start();
        GameData.GetInstance().AddData(GameDataEnum.REMOVEADS, 1, "test");
        // The interstitial is asked for first, so a list with nothing but "video" shows that it
        // was dropped and did not merely come later. The video is asked for without a callback,
        // which is allowed.
        Adverts.ShowInterstitial(Page);
        Adverts.ShowVideo(Page, null);
        Assert.Equal(["video"], agent.Shown);
    }

    /// <summary>What agents may say and must not end anything.</summary>
    [Theory]
    [InlineData(" ")]
    [InlineData("{")]
    [InlineData("null")]
    [InlineData("""{"type":"video","eventType":3}""")]
    [InlineData("""{"type":"video","eventType":"5"}""")]
    public void Odd_messages_pay_nothing(string text)
    {
        Start();
        bool paid = false;
        Adverts.ShowVideo(Page, _ => paid = true);
        // The request is still open while the odd message arrives. It must neither pay nor use up
        // the request, so the proper ending afterwards pays.
        agent.Tell(text);
        Assert.False(paid);
        agent.Play("video");
        Assert.True(paid);
    }

    /// <summary>
    /// The order matters: the agent must be in place before the advertising service is registered
    /// and initialised. Three levels are opened to meet the openLevel of 3 in the settings, and the
    /// scene steps give the start time to finish.
    /// </summary>
    private void Start()
    {
        player.StartServices(time);
        player.OpenLevels(3);
        NativeAgents.Current.Adverts = agent = new AdvertsAtHand();
        ServiceMgr.Register(new AdvertisingServices());
        Adverts.Init();
        for (int i = 0; i < 3; i++) Scene.Current.Step();
    }
}
