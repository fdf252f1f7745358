/*
 * Goes through the settings page as a player does, by pressing, typing and waiting, and checks
 * what is shown, what is stored and which window lies on top. Each test begins on the home screen
 * at level 9 with the settings open. EnterName opens the name window if needed and types into it;
 * confirming sends the name to a server that a test can switch off or slow down. Other tests cover
 * rating the game and the terms of use, which open windows of their own.
 */
using UIFramework;

namespace MatchGame.Tests;

public sealed class SettingsTests : IDisposable
{
    /// <summary>
    /// Set before the constructor's body runs, which already presses a tab on this screen.
    /// </summary>
    private readonly GamePlayer player = HomeScreen.Open(level: 9);

    public SettingsTests() => OpenSettings();

    private string Name => Find<SettingsUIForm>()._Name.Get<Engine.Text>()!.Content;

    public void Dispose() => player.Dispose();

    [Fact]
    public void All_that_is_chosen_shows_at_once_and_lasts()
    {
        player.Press("music/switch");
        player.Press("language/choose");
        player.Step(20);
        player.Press("list/FR");
        player.Press("LanguageUIForm/close");
        player.Press("SettingsUIForm/head");
        player.Step(20);
        // Picks a picture that differs from the present one, or the check could pass without any
        // change. The press on "a" before it must not count, for the last choice is the one
        // confirmed.
        string picture = ServiceMgr.Get<HeadServices>().GetName() == "head3" ? "e" : "c";
        player.Press("list/a");
        player.Press($"list/{picture}");
        player.Press("HeadUIForm/choose");
        EnterName("Hazel");
        player.Press("EnterNameUIForm/confirm");
        player.Play(1);
        Check();

        // The second Check runs in a game started anew, so what it finds was stored and not just
        // shown.
        player.Kill();
        player.OpenHome();
        OpenSettings();
        Check();

        void Check()
        {
            string head = picture == "c" ? "head3" : "head5";
            Assert.Equal(("Hazel", "Français", head), (Name, Find<SettingsUIForm>()._LanguageText.Get<Engine.Text>()!.Content, ServiceMgr.Get<HeadServices>().GetName()));
            Assert.Equal((true, false), (SoundMgr.GetInstance().GetVoice(), SoundMgr.GetInstance().GetMusic()));
            Assert.Equal(-46.6f, Find<SettingsUIForm>()._Music.knob.LocalPosition.X, 0.01f);
            // The play button is not part of the settings page, so this shows that the new
            // language reaches forms that were already there.
            Assert.StartsWith("Niveau", Find<LogonUIForm>()._PlayText.Content);
            Assert.Same(player.Scene.Assets.Load<Engine.Sprite>($"Texture/Setting/Head/{head}"), Find<LogonUIForm>()._HeadPortrait._Head.Sprite);
            Assert.Empty(player.Errors);
        }
    }

    /// <summary>Whatever is typed or pasted, only letters, digits and spaces stay, 15 at most.</summary>
    [Theory]
    [InlineData("Bob!", "Bob")]
    [InlineData(" ", "")]
    [InlineData("Ann  ", "Ann ")]
    [InlineData("a<b>é漢c", "abc")]
    [InlineData("1234567890123456", "123456789012345")]
    public void A_name_holds_what_everybody_can_read(string typed, string left)
    {
        // Spaces in a row become one, and a leading one goes, but "Ann  " keeps one at the end
        // because another word may follow.
        EnterName(typed);
        Assert.Equal(left, player.Form<EnterNameUIForm>()!._InputField.Content);
    }

    /// <summary>The player exchanges a word: until the new one is there, the spaces around it stay. None are left over in the end.</summary>
    [Theory]
    [InlineData("a b c", 2, "z", "a z c")]
    [InlineData("a bc", 3, "z", "z bc")]
    [InlineData("ab c d", 2, "", "ab d")]
    [InlineData("  Ann   B ", 0, "", "Ann B")]
    public void Correcting_a_name_glues_no_words_together(string written, int back, string instead, string name)
    {
        EnterName(written);
        // With "a bc" and 3 the cursor moves to just behind the "a". Backspace leaves " bc", and
        // "z" then makes "z bc"; had the leading space been removed at once, the result would be
        // "zbc".
        for (int i = 0; i < back; i++) player.Strike(Engine.Key.Left);
        if (back > 0) player.Strike(Engine.Key.Backspace);
        EnterName(instead);
        player.Press("EnterNameUIForm/confirm");
        player.Play(1);
        Assert.Equal(name, Name);
    }

    [Fact]
    public void A_name_counts_once_the_server_has_it()
    {
        string before = Name;
        // Two letters are too few: the field is emptied and the player is told why.
        EnterName("ab");
        player.Press("EnterNameUIForm/confirm");
        var form = player.Form<EnterNameUIForm>()!;
        Assert.Equal("", form._InputField.Content);
        // Looked at every tenth of a second, since the band need not stay in one place: its upper
        // edge must remain below the window's lower edge.
        for (int i = 0; i < 9; i++, player.Play(0.1f)) // what is wrong is said beside the window, not over it
            Assert.True(player.Form<ErrorPromptUIForm>()!._Band.Area!.WorldCorners()[1].Y < form._Panel.WorldCorners()[0].Y);

        EnterName("Hazel");
        // Without the server the window closes, but both the page and the account keep the name
        // from before.
        player.Server.Online = false;
        player.Press("EnterNameUIForm/confirm");
        player.Play(1.5);
        Assert.Equal((before, before, "MainUIForm"), (Name, Account.GetUserNickName(base64DeCode: true), player.Top));
    }

    [Fact]
    public void A_chosen_name_can_be_written_on_and_Enter_takes_it()
    {
        // The first word replaces the name that the game gave. The second time the window opens
        // with "Hazel", a name the player chose, and typing adds to it.
        foreach (string part in (string[])["Hazel", "nut"])
        {
            EnterName(part);
            player.Strike(Engine.Key.Enter);
            player.Play(1);
        }
        Assert.Equal(("Hazelnut", "MainUIForm"), (Name, player.Top));
    }

    /// <summary>The first name has a hyphen, which nobody can write.</summary>
    [Fact]
    public void Who_only_looks_at_the_name_keeps_it()
    {
        string before = Name;
        // Opens the window and types nothing, so the confirmed name is exactly the one that was
        // there.
        EnterName("");
        Assert.Equal(before, player.Form<EnterNameUIForm>()!._InputField.Content);
        player.Press("EnterNameUIForm/confirm");
        player.Play(1);
        Assert.Equal((before, before, "MainUIForm"), (Name, Account.GetUserNickName(base64DeCode: true), player.Top));
        // Makes sure of the premise: without a hyphen in the given name this test would show
        // nothing.
        Assert.Contains('-', before);

        EnterName("");
        // End moves the cursor behind the name, so "x" is added instead of replacing it. Now that
        // the name is being written the hyphen turns into a space, without a complaint.
        player.Strike(Engine.Key.End);
        EnterName("x");
        Assert.Equal((before.Replace('-', ' ') + "x", null), (player.Form<EnterNameUIForm>()!._InputField.Content, player.Form<ErrorPromptUIForm>()));
    }

    [Fact]
    public void A_paid_pass_makes_the_name_golden()
    {
        // Taken once and looked at again after the purchase, so the text on the open page must
        // change by itself.
        var name = Find<SettingsUIForm>()._Name.Get<Engine.Text>()!;
        Assert.Equal((null, Engine.Color.White), (name.Material, name.Color));
        ServiceMgr.Get<VipServices>().PurchaseVip(TimeMgr.GetInstance().GetUtcDateTime().AddDays(10));
        Assert.Equal((true, NameItem.Golden), (name.Material is not null, name.Color));
    }

    [Fact]
    public void A_late_answer_leaves_a_name_alone_that_is_being_written()
    {
        var late = new TaskCompletionSource<byte[]?>();
        // Every call waits until the test gives the answer, and calls after that are answered as
        // usual. The null given below stands for a request that brought nothing.
        player.Server.Between = (_, ask) => late.Task.IsCompleted ? Task.FromResult(ask()) : late.Task;
        EnterName("Hazel");
        player.Press("EnterNameUIForm/confirm");
        // The window is closed while its request is under way and opened again for another name.
        // The late answer must neither close the new window nor touch its text.
        player.Press("EnterNameUIForm/close");
        EnterName("Ivy");
        player.Scene.Post(() => late.SetResult(null));
        player.Play(5);
        Assert.Equal("Ivy", player.Form<EnterNameUIForm>()?._InputField.Content);
    }

    [Theory]
    [InlineData("three", false)]
    [InlineData("four", true)]
    [InlineData("five two", false)]
    public void Who_likes_the_game_is_led_to_the_store(string stars, bool review)
    {
        // The level at which the player was asked is stored once the window has closed, and 8 is
        // what the last check looks for.
        TemporaryData.Current.InLevel = 8;
        UIMgr.GetInstance().ShowUIForms<CommentUIForm>();
        player.Step(20);
        player.Press("CommentUIForm/send");
        Assert.Equal("CommentUIForm", player.Top); // no star yet
        // The last star pressed counts, so "five two" is a two and leads to no store.
        foreach (string star in stars.Split(' ')) player.Press($"stars/{star}");
        player.Press("CommentUIForm/send");
        Assert.Equal(review ? "CommentUIForm" : "MainUIForm", player.Top); // the bear is glad
        // After a good rating the window goes away without another press.
        player.Play(1.5);
        Assert.Equal(("MainUIForm", 8), (player.Top, DataMgr.GetObjectData<int>(ProConst.DATA_RECENTLY_RATE_US_LEVEL)));
        // The visit to the store leaves its mark in the event log, and a lower rating must leave
        // none.
        Assert.Equal(review, File.ReadAllText(Path.Combine(Device.Current.Folder, "events.log")).Contains("rateUs"));
    }

    [Fact]
    public void Nobody_gets_past_the_terms_without_agreeing()
    {
        var opened = new List<string>();
        // Collects the addresses instead of opening them, so that their order can be checked.
        player.Scene.Application.OpenPage = opened.Add;
        player.Scene.Application.Locale = ("de", "DE");
        ServiceMgr.Get<PopUpServices>().InitPopUp(ProConst.INIT_LONG_MAP);
        ServiceMgr.Get<PopUpServices>().NextPopUp();
        player.WaitFor<PrivacyPolicyUIForm>();
        // Neither the back key nor reading both texts counts as an answer: the state stays
        // undefined and the window stays on top.
        player.BackKey();
        player.Press("PrivacyPolicyUIForm/terms");
        player.Press("PrivacyPolicyUIForm/privacy");
        Assert.Equal((PrivacyPolicy.State.UnDefine, "PrivacyPolicyUIForm"), (PrivacyPolicy.PrivacyPolicyState, player.Top));
        Assert.Equal([PrivacyPolicy.TermsOfServiceUrl, PrivacyPolicy.PrivacyPolicyUrl], opened);
        player.Press("PrivacyPolicyUIForm/accept");
        Assert.Equal((PrivacyPolicy.State.Agree, null), (PrivacyPolicy.PrivacyPolicyState, player.Form<PrivacyPolicyUIForm>()));
    }

    /// <summary>
    /// Takes the first one found under the scene's root and throws when there is none.
    /// </summary>
    private T Find<T>() where T : Engine.Component => player.Scene.Root.GetAll<T>()[0];

    private void OpenSettings()
    {
        player.Press("tabs/settings");
        player.Play(1.5);
    }

    /// <summary>
    /// A window that is already open is typed into as it stands, at the cursor, which lets a test
    /// write in several goes. The steps before typing let the window open, and those after it let
    /// the field take the letters in.
    /// </summary>
    private void EnterName(string name)
    {
        if (player.Form<EnterNameUIForm>() is null) player.Press("SettingsUIForm/name");
        player.Step(20);
        player.Scene.Input.Type(name);
        player.Step(3);
    }
}
