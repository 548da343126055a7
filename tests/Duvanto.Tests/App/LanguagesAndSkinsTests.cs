using static Duvanto.LanguageManager;

namespace Duvanto.Tests.App;

public sealed class LanguagesAndSkinsTests : WorldTest
{
    [Fact]
    public void Every_text_fits_its_place_in_every_language()
    {
        var tables = Enum.GetValues<GameLanguages>().Select(it => new LanguageManager { gameLanguage = it }.GetLanguageFileName());
        // Without this line every language is demanded.
        Assert.SkipUnless(tables.All(table => World.Resources.Text($"InGameTranslations/{table}") is not null), "not all are translated yet");
        Test.Load(_ => LanguagesAndSkins.Build());
        Test.Step();
        var next = World.Find("next")!.Get<Button>()!;
        var labels = World.FindAll<Label>();
        List<string> faults = [];
        foreach (var language in Enum.GetValues<GameLanguages>())
        {
            Assert.Equal(language, LanguageManager.Instance!.gameLanguage);
            World.Capture(540, 960);
            faults.AddRange(labels.Where(label => !label.CachedLayout.Fits || label.Text.EndsWith("..."))
                .Select(label => $"{language}: {label.Object}: {label.Text}"));
            next.Clicked.Raise();
            Test.Step();
        }
        Assert.Empty(faults);
    }
}
