namespace Engine.Tests;

public sealed class PreferencesFileTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    private string File => Path.Combine(folder, "preferences.json");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Values_are_there_at_the_next_start()
    {
        var preferences = new PreferencesFile(File);
        preferences.Set("name", "熊 \"Bär\"\n");
        string story = string.Concat(Enumerable.Repeat("\"🐻\", ", 3000));
        preferences.Set("story", story);
        preferences.Set("level", -7);
        preferences.Set("gone", 1);
        preferences.Flush();
        preferences.Delete("gone");
        preferences.Flush();
        preferences.Set("unsaved", 1);

        preferences = new PreferencesFile(File);
        Assert.Equal("熊 \"Bär\"\n", preferences.GetText("name"));
        Assert.Equal(story, preferences.GetText("story"));
        Assert.Equal(-7, preferences.GetInt("level"));
        Assert.Equal((false, false), (preferences.Has("gone"), preferences.Has("unsaved")));
        preferences.DeleteAll();
        preferences.Flush();
        Assert.False(new PreferencesFile(File).Has("name"));
    }

    [Fact]
    public void Flushing_without_a_change_writes_nothing()
    {
        var preferences = new PreferencesFile(File);
        preferences.Set("a", 1);
        preferences.Flush();
        System.IO.File.Delete(File);
        preferences.Set("a", 1);
        preferences.Flush();
        Assert.False(System.IO.File.Exists(File));
    }

    /// <summary>What stands on the disk after the power failed during the second write of a state.</summary>
    [Theory]
    [InlineData(".new", "new")] // cut off while the new file was written: the last complete one counts
    [InlineData("", "old")] // the file itself is damaged
    public void A_write_that_was_cut_off_loses_neither_state(string damaged, string expected)
    {
        foreach (string state in new[] { "old", "new" })
        {
            var preferences = new PreferencesFile(File);
            preferences.Set("state", state);
            preferences.Flush();
        }
        byte[] whole = System.IO.File.ReadAllBytes(File);

        using var log = Log.Collect();
        PreferencesFile recovered = null!;
        for (int written = 0; written < whole.Length; written++)
        {
            System.IO.File.WriteAllBytes(File + damaged, whole[..written]);
            recovered = new PreferencesFile(File);
            Assert.Equal(expected, recovered.GetText("state"));
        }
        Assert.Equal(damaged == "" ? whole.Length : 0, log.Lines.Count(line => line.Contains("is damaged")));

        recovered.Set("state", "newest");
        recovered.Flush();
        Assert.Equal("newest", new PreferencesFile(File).GetText("state"));
    }

    [Fact]
    public void A_mark_before_the_text_is_no_damage()
    {
        System.IO.File.WriteAllText(File, """{"state":"edited"}""", System.Text.Encoding.UTF8);
        Assert.Equal("edited", new PreferencesFile(File).GetText("state"));
    }

    [Fact]
    public void A_name_without_a_value_can_be_given_one()
    {
        System.IO.File.WriteAllText(File, """{"state":null}""");
        var preferences = new PreferencesFile(File);
        preferences.Set("state", "new");
        Assert.Equal("new", preferences.GetText("state"));
    }

    /// <summary>As on a full disk: the player has to hear of it, once, and everything is saved as soon as that is possible.</summary>
    [Fact]
    public void Who_cannot_save_says_so()
    {
        System.IO.File.WriteAllText(File, "in the way of a folder");
        string blocked = Path.Combine(File, "preferences.json");
        var preferences = new PreferencesFile(blocked, TimeSpan.FromMilliseconds(100));
        int told = 0;
        preferences.SavingFails += () => told++;
        for (int i = 0; i < 3; i++)
        {
            preferences.Set("a", i);
            preferences.Flush();
            Assert.True(SpinWait.SpinUntil(() => told > 0, 20_000));
        }
        preferences.FlushNow();
        System.IO.File.Delete(File);
        preferences.Flush();
        Assert.Equal((1, 2), (told, new PreferencesFile(blocked).GetInt("a")));
        Directory.Delete(File, recursive: true);
    }

    /// <summary>As a virus scanner or a backup does. Where open files can be replaced, a folder stands in for them.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)] // when the program ends, nobody saves later
    public async Task Who_holds_the_file_for_a_moment_is_waited_for(bool ends)
    {
        var preferences = new PreferencesFile(File, TimeSpan.FromSeconds(20));
        preferences.SavingFails += () => Assert.Fail("a false alarm");
        preferences.Set("a", 1);
        preferences.Flush();
        preferences.Set("a", 2);
        Action letGo;
        if (OperatingSystem.IsWindows()) letGo = new FileStream(File, FileMode.Open, FileAccess.Read, FileShare.Read).Dispose;
        else
        {
            System.IO.File.Delete(File);
            Directory.CreateDirectory(File);
            letGo = () => Directory.Delete(File);
        }

        preferences.Flush();
        if (ends)
        {
            var closing = Task.Run(preferences.FlushNow);
            await Task.Delay(200);
            Assert.False(closing.IsCompleted);
            letGo();
            await closing;
        }
        else
        {
            letGo();
            Assert.True(SpinWait.SpinUntil(() => new PreferencesFile(File).GetInt("a") == 2, 20_000));
        }
        Assert.Equal(2, new PreferencesFile(File).GetInt("a"));
    }

    /// <summary>It may hold all that somebody has played: an older copy would be written over it, or be played on for nothing.</summary>
    [Theory]
    [InlineData("{damaged")] // and can't be set aside
    [InlineData("""{"a":2}""")] // somebody else has it open
    public void What_cannot_be_read_now_is_neither_replaced_nor_passed_over(string content)
    {
        System.IO.File.WriteAllText(File, content);
        System.IO.File.WriteAllText(File + ".previous", """{"a":1}""");
        Directory.CreateDirectory(File + ".damaged"); // in the way
        using (content[1] == 'd' ? null : new FileStream(File, FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.Throws<IOException>(() => new PreferencesFile(File, TimeSpan.FromMilliseconds(100)));
        Assert.Equal(content, System.IO.File.ReadAllText(File));
    }
}
