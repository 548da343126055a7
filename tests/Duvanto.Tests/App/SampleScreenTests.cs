using static Duvanto.LanguageManager;

namespace Duvanto.Tests.App;

public sealed class SampleScreenTests : WorldTest
{
    [Fact]
    public void Every_text_fits_its_place_in_every_language()
    {
        Test.Load(_ => AppServices.Build(), "Services");
        Test.Load(GalleryScene.Build, GalleryScene.Name);
        var gallery = World.FindFirst<Gallery>()!;
        gallery.Ask();
        List<string> faults = [];
        foreach (var language in Enum.GetValues<GameLanguages>())
        {
            gallery.Object.SendBelow("OnLanguageChange", language.ToString());
            World.Capture(540, 960);
            faults.AddRange(World.FindAll<Label>().Where(label => label.Text.Length > 0 && !label.CachedLayout.Fits)
                .Select(label => $"{language}: {label.Object}: {label.Text}"));
        }
        Assert.Empty(faults);
    }
}
