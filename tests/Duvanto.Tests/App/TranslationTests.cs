using System.Numerics;
using static Corvane.Utils.Translator.TranslationApplyScript;
using static Duvanto.LanguageKeyConstants;

namespace Duvanto.Tests.App;

public sealed class TranslationTests : WorldTest
{
    private readonly LanguageManager texts;
    private readonly TranslationApplyScript screen;

    public TranslationTests()
    {
        texts = new SceneObject("Languages").Add<LanguageManager>();
        screen = new SceneObject("Screen").Add<TranslationApplyScript>();
    }

    [Fact]
    public void Labels_follow_the_language_also_when_it_changed_while_they_were_hidden()
    {
        var play = Add(KeyName.PLAY_KEY);
        var own = MakeLabel("Own text");
        screen.AddLabelToTranslationTargets(own, 1, KeyName.PLAY_KEY, false, false, dontApplyTranslation: true);
        Test.Step();
        Assert.Equal(["Play", "Own text"], [play.Text, own.Text]);

        screen.Object.Send("OnLanguageChange", "German");
        Assert.Equal(["Spielen", "Own text"], [play.Text, own.Text]);

        screen.Object.SetActive(false);
        texts.gameLanguage = LanguageManager.GameLanguages.FRENCH;
        texts.ReInit();
        KzEventManager.TriggerEvent(KzEventManager.GameEvents.TEST_EVENT);
        Assert.Equal("Spielen", play.Text);
        screen.Object.SetActive(true);
        Assert.Equal(texts.GetLangString("play"), play.Text);

        screen.Object.Send("OnLanguageChange", "Klingon");
        Assert.Equal(LanguageManager.GameLanguages.FRENCH, texts.gameLanguage);
    }

    [Fact]
    public void A_group_has_the_size_of_its_longest_text_and_wins_over_a_forced_size()
    {
        // Half the size wide each character: 10 of them fit 155 units at 31.
        var fitted = MakeLabel("0123456789", width: 155);
        var forced = MakeLabel("01", width: 155);
        var alone = MakeLabel("01", width: 155);
        screen.AddLabelToTranslationTargets(fitted, 1, KeyName.PLAY_KEY, false, false, dontApplyTranslation: true);
        foreach (var (label, group) in new[] { (forced, 1), (alone, 2) })
        {
            screen.AddLabelToTranslationTargets(new KeyText
            {
                Target = label,
                SizeGroup = group,
                DontApplyTranslation = true,
                specialRules = [new SpecialRuleForLang { language = SystemLanguage.English, forceSize = true, sizeToForce = 20 }],
            });
        }
        screen.ApplyTranslations();
        Assert.Equal([30, 30, 20], new[] { fitted, forced, alone }.Select(label => label.FontSize));
        Assert.False(fitted.BestFit || forced.BestFit);

        // A shorter text may grow again.
        fitted.Text = "01234567";
        KzEventManager.TriggerEvent(KzEventManager.GameEvents.UPDATE_FIELDS_AND_APPLY_TRANSLATIONS);
        Assert.Equal(37, fitted.FontSize);
    }

    [Theory]
    [InlineData("01234567890", 50, "01234567890")]
    [InlineData("01234567890", 41, "012345...")]
    [InlineData("01234567890", 10, "01...")]
    public void A_text_without_room_is_shortened_but_never_gone(string text, float width, string shown)
    {
        var label = MakeLabel(text, width);
        label.BestFitMin = 9;
        label.BestFit = true;
        screen.CutTextToSize(label, "...", text);
        Assert.Equal((shown, true, 9, 40), (label.Text, label.BestFit, label.BestFitMin, label.BestFitMax));
    }

    [Fact]
    public void Characters_that_no_document_can_hold_are_dropped() =>
        Assert.Equal("a\tbé", RemoveInvalidXmlChars("a\t\u0001b\U0001F600é\uFFFF"));

    private Label Add(KeyName key)
    {
        var label = MakeLabel("");
        screen.AddLabelToTranslationTargets(label, 0, key, false, false, false);
        return label;
    }

    private static Label MakeLabel(string text, float width = 500)
    {
        var label = new SceneObject("Label").Add<Label>();
        label.Rect.Size = new Vector2(width, 50);
        (label.Text, label.Font) = (text, ConstantFont.Make());
        return label;
    }
}
