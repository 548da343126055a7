using System.Globalization;

namespace Duvanto.Tests.Social;

public sealed class TipsTests() : FeedTest(new WorldOptions { Clock = clock, Version = "1.10" })
{
    private static readonly Calendar clock = new();

    [Theory]
    [InlineData("1.9", "1.10", true)]
    [InlineData("12.24", "1.6", false)]
    [InlineData("2", "2.0", false)]
    [InlineData("1.2b", "1.2", false)]
    [InlineData("1,1", "1.", false)]
    [InlineData("", "0.1", true)]
    [InlineData("99999999999", "1", false)]
    public void Versions_and_dates_are_compared_part_by_part(string first, string second, bool isLower) =>
        Assert.Equal(isLower, HintsScript.IsLower(first, second));

    [Theory]
    [InlineData(""" "priority": 0 """, true)]
    [InlineData(""" "preset": "none" """, true)]
    [InlineData(""" "name": "without priority and preset" """, false)]
    [InlineData(""" "priority": 0, "activeAndroid": false """, false)]
    [InlineData(""" "priority": 0, "maxLaunchNr": 4 """, false)]
    [InlineData(""" "priority": 0, "minLaunchNr": 9, "maxLaunchNr": 5 """, true)]
    [InlineData(""" "priority": 0, "minGameVersion": "1.9", "maxGameVersion": "1.10" """, true)]
    [InlineData(""" "priority": 0, "maxGameVersion": "1.9" """, false)]
    [InlineData(""" "priority": 0, "minHour": 22, "maxHour": 6 """, true)]
    [InlineData(""" "priority": 0, "minHour": 7 """, false)]
    [InlineData(""" "priority": 0, "minDate": "12.20", "maxDate": "1.6" """, true)]
    [InlineData(""" "priority": 0, "minDate": "1.6", "maxDate": "12.20" """, false)]
    [InlineData(""" "preset": "night" """, false)]
    [InlineData(""" "preset": "night", "minHour": 1 """, true)]
    public void A_tip_is_shown_when_its_time_has_come(string conditions, bool isViable)
    {
        // The fifth start, on December 24 at half past six.
        Prefs.SetInt(HintsScript.LAUNCHES_NUMBER_KEY, 4);
        if (conditions.Contains("none"))
            Test.Expect("could not find");
        var tips = new SceneObject("Tips").Add<HintsScript>();
        tips.settingsSet = HintsScript.ParseSettingsJson(JsonTree.Parse(
            $$$$"""{"HintsSettings": {"presets": {"night": {"priority": 1, "minHour": 23}}}, "Hints": [{ {{{{conditions}}}} }]}"""), out tips.settingsSetInited);
        tips.UpdateViableHintsList();
        Assert.Equal(isViable ? 1 : 0, tips.viableHints!.Count);
    }

    [Fact]
    public void New_tips_replace_the_kept_ones_only_when_they_are_good()
    {
        Assert.Equal("Built in", TipIn("built-in"));
        Offer("1.9", "tips.json", "Nine");
        Assert.Equal("Nine", TipIn("a new version"));
        Offer("1.9", "other.json", "Not new");
        Assert.Equal("Nine", TipIn("the same version"));
        Server["hintsHeader.json"] = """{"version": "1.10", "hintsFile": "missing.json"}""";
        Assert.Equal("Nine", TipIn("a missing file"));
        foreach (var answer in (string[])["<html/>", "[1]", "{}", """{"version": "9", "hintsFile": "../../x", "HintsSettings": {}}"""])
        {
            Server.OnlyPage = answer;
            Assert.Equal("Nine", TipIn(answer));
        }
        Server.OnlyPage = null;

        // The program ends after the tips have been kept, and before their header is.
        var header = Device.DataFolder + "/hints/hintsHeader.json";
        File.Delete(header);
        Directory.CreateDirectory(header);
        Offer("1.10", "tips.json", "Ten");
        Test.Expect("Keeping the tips");
        Assert.Equal("Ten", TipIn("a version that isn't kept whole"));
        Directory.Delete(header);
        Server.Take();
        Assert.Equal("Ten", TipIn("the same again"));
        Assert.Equal(["hintsHeader.json", "tips.json"], Server.Take());
    }

    [Fact]
    public void A_tip_that_lacks_the_devices_language_is_told_in_English()
    {
        var tips = new SceneObject("Tips").Add<HintsScript>();
        var hint = HintsScript.ParseHintJson(JsonTree.Parse("""{"message": {"th": "?", "de": "Ecke", "en": "Corner"}}"""));
        string[] Told(params SystemLanguage[] languages) => [.. languages.Select(language =>
        {
            Device.Language = language;
            return tips.GetHintsTranslatedText(hint, "");
        })];
        Assert.Equal(["Ecke", "Corner", "Corner"], Told(SystemLanguage.German, SystemLanguage.Thai, SystemLanguage.Romanian));
        Assert.Equal("Ecke", tips.GetHintsTranslatedText(hint, HintsScript.GetLangCode("German")));
    }

    private void Offer(string version, string file, string tip)
    {
        Server["hintsHeader.json"] = $$"""{"version": "{{version}}", "hintsFile": "{{file}}"}""";
        Server[file] = Body(tip);
    }

    private static string Body(string tip) => $$$"""{"HintsSettings": {}, "Hints": [{"priority": 0, "message": {"en": "{{{tip}}}"}}]}""";

    /// <summary>The tip that the next run shows.</summary>
    private string TipIn(string run)
    {
        var tips = new SceneObject(run).Add<HintsScript>(it =>
            (it.headerFileDefault, it.bodyFileDefault) = ("""{"version": "1.0"}""", Body("Built in")));
        var isLoaded = false;
        tips.onJsonLoaded += () => isLoaded = true;
        Wait(() => isLoaded);
        var text = tips.GetHintsTranslatedText(0, "");
        tips.Object.Destroy();
        Test.Step();
        return text;
    }

    private sealed class Calendar : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => DateTimeOffset.Parse("2020-12-24 06:30Z", CultureInfo.InvariantCulture);
    }
}
