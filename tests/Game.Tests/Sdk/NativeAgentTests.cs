/*
 * Checks the desktop agents on their own: adverts, purchases, utilities and the event log. Answers
 * arrive as JSON text through events and are gathered in answers, which each test compares in
 * order. Nothing is answered within the call itself, so the tests move the scene on with Step
 * before they look, and use Press for the buttons of the test card.
 */
using Engine;
using UIFramework;

namespace MatchGame.Tests;

public sealed class NativeAgentTests : IDisposable
{
    private readonly Player player = new();
    private readonly List<string> answers = [];

    private static NativeAgents Agents => NativeAgents.Current;

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData("video", "7 video, 5 video, 6 video, 1 video, 1 interstitial")]
    [InlineData("interstitial", "7 interstitial, 6 interstitial, 1 video, 1 interstitial")]
    public void An_advert_shows_pays_and_closes(string type, string expected)
    {
        var adverts = Agents.Adverts;
        adverts.OnAdEvent += text =>
        {
            var data = Json.Read<AdEvent>(text)!;
            answers.Add($"{data.eventType} {data.type}");
        };
        Assert.False(adverts.IsRewardedAdReady());
        // Adverts are not ready at the start but have to be after 120 steps. What was told
        // meanwhile is cleared, so that only the showing is compared.
        Step(120);
        Assert.True(adverts.IsRewardedAdReady() && adverts.IsInterstitialAdReady());
        answers.Clear();

        if (type == "video") adverts.ShowRewardedAd();
        else adverts.ShowInterstitialAd();
        adverts.ShowInterstitialAd(); // one at a time
        Assert.Empty(answers);
        Step(60);
        // Escape must not cut the advert short: the expected answers hold no sign of it, and a
        // video still waits for its accept button.
        Scene.Current.Input.Press(Key.Escape);
        Step(300);
        if (type == "video") Press("accept"); // the other one leaves by itself
        Step(120);
        Assert.Equal(expected, string.Join(", ", answers));
        Assert.False(TestCard.IsOpen);
    }

    /// <summary>Exactly one answer, however the card is left.</summary>
    [Theory]
    [InlineData("accept", "completed coins_1 0")]
    [InlineData("fail", "completed coins_1 0 test failure")]
    [InlineData("cancel", "cancelled")]
    [InlineData("close", "cancelled")]
    [InlineData(null, "cancelled")]
    public void A_purchase_is_the_players_choice(string? button, string expected)
    {
        var shop = Agents.Purchases;
        shop.OnPurchaseCompletedEvent += text =>
        {
            var data = Json.Read<Purchase>(text)!;
            // Without an error the text would end in a space, which TrimEnd removes to match the
            // expected "completed coins_1 0".
            answers.Add($"completed {data.productId} {data.purchaseType} {data.error}".TrimEnd());
        };
        shop.OnPurchaseCanceledEvent += _ => answers.Add("cancelled");
        // Listens so that an Escape that closes the card and also reaches the game as a back
        // button would show up as a second answer.
        Agents.Utilities.OnBackButtonClickCallBack += _ => answers.Add("back");
        // The second round proves that an answered card leaves the shop ready for another
        // purchase. Escape is released before it, or the next press would not be a new one.
        for (int i = 0; i < 2; i++)
        {
            shop.buyProduct("coins_1");
            Assert.Empty(answers);
            Step(30);
            if (button is not null) Press(button);
            else Scene.Current.Input.Press(Key.Escape);
            Step(30);
            Scene.Current.Input.Release(Key.Escape);
            Step(1);
            Assert.Equal([expected], answers);
            answers.Clear();
        }
    }

    [Fact]
    public void A_desktop_tells_of_itself()
    {
        File.WriteAllText(Path.Combine(Device.Current.Folder, "remote.json"), """{"text":"a b","rules":[{"page":"fail"}]}""");
        Scene.Current.Application.Locale = ("de", "AT");
        var utilities = Agents.Utilities;
        utilities.OnInitializedEvent += _ => answers.Add("ready");
        utilities.OnBackButtonClickCallBack += _ => answers.Add("back");
        Assert.Empty(answers);
        Step(5);
        Scene.Current.Input.Press(Key.Escape);
        Step(5);
        Assert.Equal(["ready", "back"], answers);
        // A text value comes back bare, another JSON value as its JSON text, and an unknown name
        // as an empty string.
        Assert.Equal(("a b", """[{"page":"fail"}]""", ""), (utilities.getOnlineParameters("text"), utilities.getOnlineParameters("rules"), utilities.getOnlineParameters("other")));
        Assert.Equal(("AT", true), (utilities.getGeo(), utilities.isEu()));

        string device = utilities.getGAID();
        // The device's id has to outlive a restart, so it cannot be made anew at each start.
        player.Restart();
        Assert.Equal(device, Agents.Utilities.getGAID());
    }

    [Fact]
    public void Events_are_written_down()
    {
        Device.Current.Time = new UIFramework.Tests.HandTime("2026-05-04 10:00:00");
        Agents.Attribution.trackEvent("abc123");
        Agents.Analytics.trackEvent("ad_end", "dungeon_id=7,view_reason=shop");
        Assert.Equal(["2026-05-04T10:00:00Z attribution abc123", "2026-05-04T10:00:00Z ad_end dungeon_id=7,view_reason=shop"],
            File.ReadAllLines(Path.Combine(Device.Current.Folder, "events.log")));
    }

    /// <summary>What fails here costs an event, never the game.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_long_list_of_events_is_set_aside(bool blocked, int lines)
    {
        string file = Path.Combine(Device.Current.Folder, "events.log");
        // The file is filled with zero bytes and holds no line break, so the count shows only what
        // is written afterwards. Normally the long file moves away and the new one has 1 line. A
        // directory under the .previous name blocks the move; then the event is dropped, the count
        // stays 0 and nothing is thrown.
        File.WriteAllBytes(file, new byte[1_000_001]);
        if (blocked) Directory.CreateDirectory(file + ".previous");
        Agents.Attribution.trackEvent("abc123");
        Assert.Equal(lines, File.ReadAllText(file).Count(static letter => letter == '\n'));
    }

    private static void Step(int count)
    {
        for (int i = 0; i < count; i++) Scene.Current.Step();
    }

    /// <summary>
    /// Touches the middle of the button, halfway between two opposite corners, as the camera sees
    /// it. Single makes the test fail if no active button, or more than one, has that name. The
    /// steps between down and up let the scene see both.
    /// </summary>
    private static void Press(string name)
    {
        var button = Scene.Current.Root.Walk(includeInactive: false).Single(item => item.Name == name && item.Get<Button>() is not null);
        var corners = button.Area!.WorldCorners();
        var camera = Scene.Current.Root.GetAll<Camera>().Single();
        var place = camera.WorldToScreen((corners[0] + corners[2]) / 2);
        Scene.Current.Input.PointerDown(0, place);
        Step(3);
        Scene.Current.Input.PointerUp(0, place);
        Step(3);
    }

    /// <summary>
    /// The names of the parameters have to match the JSON keys, which is why they are in lower
    /// case.
    /// </summary>
    private sealed record AdEvent(string type, int eventType);

    private sealed record Purchase(string productId, string error, int purchaseType);
}
