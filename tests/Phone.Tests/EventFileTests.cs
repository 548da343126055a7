namespace Phone.Tests;

public class EventFileTests : PhoneTest
{
    [Fact]
    public async Task It_holds_what_a_phone_would_have_sent_but_no_secret()
    {
        string? token = null;
        var (analytics, attribution) = (Platform.Analytics!, Platform.Attribution!);
        analytics.TokenReceived += (_, it) => token = it;
        Assert.Equal(DependencyStatus.Available, await analytics.CheckAndFixDependenciesAsync());
        Test.Step();
        attribution.Init("the-key", null, new Nobody());
        attribution.UpdateUninstallToken(token!);
        Parallel.For(0, 200, i => analytics.LogEvent("move", [new("row", (double)i), new("name", "Ü \"x\"\n")]));
        Platform.EngineAnalytics!.CustomEvent("end", new Dictionary<string, object> { ["b"] = true, ["a"] = 1 });

        // The end of the run brings the rest to the disk.
        World.Overlay.Root.Destroy();
        Test.Step();
        var folder = Path.Combine(World.Device.DataFolder, "services");
        var text = File.ReadAllText(Path.Combine(folder, "events.log"));
        var lines = text.TrimEnd().Split('\n').Select(JsonTree.Parse).ToArray();
        Assert.Equal(200, lines.Count(line => line["event"].Text == "move" && line["parameters"]["name"].Text == "Ü \"x\"\n"));
        Assert.Equal("b=True a=1", string.Join(' ', lines[^1]["parameters"].Children.Select(it => $"{it.Name}={it.Text}")));
        Assert.DoesNotContain("the-key", text);
        Assert.DoesNotContain(token!, text);
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(folder, "push.json")));
    }

    private sealed class Nobody : IConversionListener
    {
        public void onConversionDataSuccess(string conversionData) { }

        public void onConversionDataFail(string error) { }

        public void onAppOpenAttribution(string attributionData) { }

        public void onAppOpenAttributionFailure(string error) { }
    }
}
