namespace Engine.Tests.Platform;

public class PreferencesTests : WorldTest
{
    private string File => Path.Combine(Device.DataFolder, "preferences.json");

    [Fact]
    public void Values_come_back_in_the_next_run()
    {
        Prefs.SetInt("wins", 3);
        Prefs.SetFloat("volume", 1);
        Prefs.SetFloat("endless", float.PositiveInfinity);
        Prefs.SetText("name", "Zoë \"Z\" 🙂\uD83D"); // cut in the middle of a character
        Prefs.SetInt("gone", 1);
        Prefs.Delete("gone");
        World.SetFocus(false);

        var next = new Preferences(Device.DataFolder);
        Assert.Equal(3, next.GetInt("wins"));
        Assert.Equal(1f, next.GetFloat("volume"));
        Assert.StartsWith("Zoë \"Z\" 🙂", next.GetText("name"));
        Assert.False(next.Has("gone"));
        Assert.Equal(7, next.GetInt("name", 7));
        Assert.Equal("", next.GetText("unknown"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"int\":{\"wins\":")]
    [InlineData("[1]")]
    [InlineData("{\"int\":{\"wins\":\"many\"}}")]
    [InlineData("{\"int\":{},\"float\":{\"volume\":1e999},\"text\":{}}")]
    [InlineData("{\"int\":{},\"float\":{},\"text\":{\"name\":null}}")]
    public void A_damaged_file_is_set_aside_and_loses_nothing(string damaged)
    {
        Prefs.SetInt("wins", 3);
        Prefs.Save();
        System.IO.File.WriteAllText(File, damaged);

        var next = new Preferences(Device.DataFolder);
        Assert.Equal(3, next.GetInt("wins"));
        Assert.Equal(damaged, System.IO.File.ReadAllText(File + ".damaged"));
        // This run is killed before it saves.
        next = new Preferences(Device.DataFolder);
        Assert.Equal(3, next.GetInt("wins"));
        next.Save();
        Assert.Equal(3, new Preferences(Device.DataFolder).GetInt("wins"));
    }

    [Fact]
    public void When_the_copy_is_damaged_as_well_the_log_says_so()
    {
        System.IO.File.WriteAllText(File, "");
        System.IO.File.WriteAllText(Path.Combine(Device.DataFolder, "preferences.copy.json"), "");
        Test.Expect("neither the file nor its copy");
        Assert.False(new Preferences(Device.DataFolder).Has("wins"));
    }

    [Fact]
    public void A_worker_writes_while_things_move_and_the_end_waits_for_it()
    {
        for (var wins = 1; wins <= 20; wins++)
        {
            Prefs.SetInt("wins", wins);
            Prefs.SaveSoon();
            Test.Step();
        }
        // Nothing has changed since, and still all must be there.
        Prefs.Save();
        Assert.Equal(20, new Preferences(Device.DataFolder).GetInt("wins"));
    }

    [Fact]
    public void Two_programs_keep_what_the_other_one_saved()
    {
        Prefs.SetInt("wins", 1);
        Prefs.SetInt("gone", 1);
        Prefs.Save();
        var second = new Preferences(Device.DataFolder);
        Prefs.SetInt("wins", 2);
        Prefs.Save();
        second.SetInt("minutes", 5);
        second.Delete("gone");
        second.Save();
        Prefs.SetInt("volume", 1);
        Prefs.Save();

        var next = new Preferences(Device.DataFolder);
        Assert.Equal((2, 5, false), (next.GetInt("wins"), next.GetInt("minutes"), next.Has("gone")));
    }

    /// <summary>On Windows no open file can be replaced.</summary>
    [Fact]
    public async Task While_a_virus_scanner_looks_at_the_file_saving_waits()
    {
        Prefs.SetInt("wins", 1);
        Prefs.Save();
        var scanner = System.IO.File.OpenRead(File);
        var scan = Task.Delay(50, TestContext.Current.CancellationToken).ContinueWith(_ => scanner.Dispose(), TaskScheduler.Default);
        Prefs.SetInt("wins", 2);
        Prefs.Save();
        await scan;
        Assert.Equal(2, new Preferences(Device.DataFolder).GetInt("wins"));
    }

    [Fact]
    public void A_folder_that_cannot_be_written_stops_nothing()
    {
        var blocked = Path.Combine(Device.DataFolder, "file");
        System.IO.File.WriteAllText(blocked, "");
        var preferences = new Preferences(blocked);
        preferences.SetInt("wins", 3);
        Test.Expect("Saving the preferences");
        preferences.Save();
        Assert.Equal(3, preferences.GetInt("wins"));
    }
}
