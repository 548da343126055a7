namespace Duvanto.Tests.App;

/// <summary>String tables with faults.</summary>
public sealed class FaultyTableTests() : WorldTest(new WorldOptions { AssetsFolder = Folder })
{
    private static readonly string Folder = Directory.CreateTempSubdirectory("tables").FullName;

    private static readonly string[] Tables =
    [
        "InGameTranslations/en_strings", "RTGTranslations/en_rtg_strings", "AboutTranslations/en_about_strings",
        "SocialTranslations/en_social_strings", "CommonTranslations/en_Manually input",
    ];

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(Folder, recursive: true);
    }

    [Fact]
    public void A_double_key_ends_the_load_there_and_labels_without_a_text_show_the_designed_one()
    {
        string[] entries =
        [
            "<string name='play'>\\\"Play\\\" &amp;amp; win</string>", "", "<string name='play'/>", "<string name='late'>Late</string>", "",
        ];
        foreach (var (table, content) in Tables.Zip(entries))
        {
            var path = Path.Combine(Folder, table + ".xml");
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, $"<resources><!-- a note -->{content}</resources>");
        }

        Test.Expect("play");
        var texts = new SceneObject("Languages").Add<LanguageManager>();
        Assert.Equal(["\"Play\" & win", ""], [texts.GetLangString("play"), texts.GetLangString("late")]);

        var label = new SceneObject("Label").Add<Label>();
        (label.Text, label.Font) = ("Settings, as designed", ConstantFont.Make());
        new SceneObject("Screen").Add<TranslationApplyScript>(screen => screen.AddLabelToTranslationTargets(
            label, 0, LanguageKeyConstants.KeyName.SETTINGS_KEY, sizeIgnore: true, dontCutTooLong: true, dontApplyTranslation: false));
        Test.Step();
        Assert.Equal("Settings, as designed", label.Text);
    }
}
