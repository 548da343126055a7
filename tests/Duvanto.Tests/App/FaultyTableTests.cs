namespace Duvanto.Tests.App;

/// <summary>String tables with faults.</summary>
public sealed class FaultyTableTests() : WorldTest(new WorldOptions { AssetsFolder = Folder })
{
    private static readonly (string Table, string Entries)[] Tables =
    [
        ("InGameTranslations/en_strings", "<string name='play'>\\\"Play\\\" &amp;amp; win</string>"),
        ("RTGTranslations/en_rtg_strings", ""),
        ("AboutTranslations/en_about_strings", "<string name='play'/>"),
        ("SocialTranslations/en_social_strings", "<string name='late'>Late</string>"),
        ("CommonTranslations/en_Manually input", ""),
    ];

    // Written before the world begins: it looks only once what files there are.
    private static readonly string Folder = WriteTables();

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(Folder, recursive: true);
    }

    [Fact]
    public void A_double_key_ends_the_load_there_and_labels_without_a_text_show_the_designed_one()
    {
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

    private static string WriteTables()
    {
        var folder = Directory.CreateTempSubdirectory("tables").FullName;
        foreach (var (table, entries) in Tables)
        {
            var path = Path.Combine(folder, table + ".xml");
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, $"<resources><!-- a note -->{entries}</resources>");
        }
        return folder;
    }
}
