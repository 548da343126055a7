using System.Text.Json;
using System.Text.RegularExpressions;
using QuilloSDK.Internal.Utils;

namespace QuilloSDK.Tests;

public partial class UtilsTests
{
    [Fact]
    public void Profiler_reports_nested_samples()
    {
        var profiler = new Profiler("Call", true);
        profiler.Profile("a", () =>
        {
            profiler.Profile("b", () => Thread.Sleep(2));
            Assert.Throws<FormatException>(() => profiler.Profile("c", () => throw new FormatException()));
        });
        profiler.BeginSample("d");

        var report = profiler.GetReport();
        Assert.Equal(
            """
            {"name": "Call", "samples": [{"name": "a", "durationMs": #, "state": "Finished", "subSamples":
             [{"name": "b", "durationMs": #, "state": "Finished"}, {"name": "c", "durationMs": #, "state": "Finished"}],
             "subSamplesTotalDurationMs": #, "remainingDurationMs": #}, {"name": "d", "durationMs": #, "state": "Running"}],
             "samplesDurationMs": #}
            """.ReplaceLineEndings(""),
            Number().Replace(report, ": #"));

        var a = JsonDocument.Parse(report).RootElement.GetProperty("samples")[0];
        Assert.InRange(a.GetProperty("subSamplesTotalDurationMs").GetDouble(), 2, a.GetProperty("durationMs").GetDouble());
    }

    [Fact]
    public void A_disabled_profiler_only_runs_the_action()
    {
        var profiler = new Profiler("Call", false);
        Assert.Equal(3, profiler.Profile("a", () => 3));
        Assert.Equal("""{"name": "Call"}""", profiler.GetReport());
    }

    [Fact]
    public void Shuffle_keeps_every_element()
    {
        var numbers = Enumerable.Range(0, 100).ToList();
        numbers.Shuffle();
        Assert.NotEqual(Enumerable.Range(0, 100), numbers);
        Assert.Equal(Enumerable.Range(0, 100), numbers.Order());
    }

    [Fact]
    public void Small_helpers()
    {
        Assert.Equal(new Color(1 / 255f, 2 / 255f, 3 / 255f, 4 / 255f), ColorUtils.color32FromArgb(0x04030201));
        Assert.Equal("a\n\n", ErrorMessage.withContext("a").withCause(null).toString());
        Assert.Equal("[1x]", Arrays.ArrayToString(new object?[] { 1, null, "x" }));
    }

    [GeneratedRegex(": [-0-9.E]+")]
    private static partial Regex Number();
}
