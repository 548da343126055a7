using static Duvanto.LanguageManager;

namespace Duvanto.Tests.App;

public sealed class LanguageManagerTests : WorldTest
{
    [Fact]
    public void Every_named_key_has_an_English_text()
    {
        var texts = Make();
        var names = typeof(LanguageKeyConstants).GetFields().Select(constant => constant.Name).ToList();
        Assert.Superset(Enum.GetNames<LanguageKeyConstants.KeyName>().ToHashSet(), names.ToHashSet());
        Assert.DoesNotContain(names, name => texts.GetLangString(LanguageKeyConstants.Instance.GetKeyValue(name)).Length == 0);
        Assert.Throws<ArgumentException>(() => LanguageKeyConstants.Instance.GetKeyValue("play"));
    }

    [Theory]
    [InlineData(SystemLanguage.German, GameLanguages.AUTO, "de")]
    [InlineData(SystemLanguage.ChineseTraditional, GameLanguages.AUTO, "zh-rCN")]
    [InlineData(SystemLanguage.Ukrainian, GameLanguages.AUTO, "en")]
    [InlineData(SystemLanguage.Unknown, GameLanguages.AUTO, "en")]
    [InlineData(SystemLanguage.German, GameLanguages.JAPANESE, "ja")]
    public void The_chosen_language_wins_over_the_devices(SystemLanguage device, GameLanguages chosen, string code)
    {
        World.Device.Language = device;
        var texts = new LanguageManager { gameLanguage = chosen };
        Assert.Equal(code, texts.GetCountryCode(SystemLanguage.Unknown));
    }

    [Fact]
    public void Another_language_replaces_all_texts()
    {
        var texts = Make();
        Assert.Equal("Play", texts.GetLangString("play"));
        texts.gameLanguage = GameLanguages.GERMAN;
        texts.ReInit();
        Assert.Equal("de", texts.GetLangString("lang_abbr"));
        Assert.Equal("Deutschland", texts.GetCountryName());
        Assert.Equal(SystemLanguage.German, World.Fonts.Language);
    }

    [Fact]
    public void A_missing_text_leaves_the_label_or_gives_the_default()
    {
        var texts = Make();
        var label = new SceneObject("Label").Add<Label>();
        label.Text = "as designed";
        Assert.False(texts.TranslateText(label, "no such key"));
        Assert.Equal("as designed", label.Text);
        Assert.True(texts.TranslateTextWithDefault(label, "no such key", "default"));
        Assert.Equal("default", label.Text);
        Assert.False(texts.TranslateTextWithDefault(null, "play", "default"));
        Assert.Equal("a<br>b\\", texts.TurnSlashToBr("a\\nb\\"));
    }

    private static LanguageManager Make() => new SceneObject("Languages").Add<LanguageManager>();
}
