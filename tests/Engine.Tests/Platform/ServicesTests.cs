namespace Engine.Tests.Platform;

public class ServicesTests : WorldTest
{
    [Fact]
    public void Links_open_only_what_was_let_through()
    {
        List<string> opened = [];
        Links.Opener = address => { opened.Add(address); return true; };
        Links.Allow("tg");
        string[] refused = ["file:///etc/passwd", "javascript:alert(1)", "whatsapp://send", "-version", "/bin/sh", ""];
        Assert.All(refused, address => Assert.False(Links.Open(address)));
        Assert.Empty(opened);
        Assert.True(Links.Open("HTTPS://example.org/a b?q=\"$(x)\""));
        Assert.True(Links.Open("tg://msg?text=hi"));
        Assert.Equal(["https://example.org/a%20b?q=%22$(x)%22", "tg://msg?text=hi"], opened);
    }

    [Fact]
    public void Java_answers_the_display_metrics_from_the_screen()
    {
        Screen.Resize(1080, 2340);
        Screen.Dpi = 420;
        using (var player = Java.Class(JavaClasses.Player))
        using (var activity = player.Get<JavaHandle>("currentActivity"))
        using (var metrics = Java.New("android.util.DisplayMetrics"))
        using (var windows = activity.Call<JavaHandle>("getWindowManager"))
        using (var display = windows.Call<JavaHandle>("getDefaultDisplay"))
        {
            display.Call("getMetrics", metrics);
            Assert.Equal(
                (2.625f, 420, 2340, 1080, 420f),
                (metrics.Get<float>("density"), metrics.Get<int>("densityDpi"), metrics.Get<int>("heightPixels"), metrics.Get<int>("widthPixels"), metrics.Get<float>("xdpi")));
            Assert.Throws<JavaException>(() => metrics.Get<int>("depth"));
            Assert.Throws<JavaException>(() => display.Call("getMetrics"));
        }
        Assert.Equal(0, Java.Held);
    }

    [Fact]
    public void Java_classes_are_answered_by_their_stand_ins()
    {
        Assert.Throws<JavaException>(() => Java.Class("com.example.Helper"));
        Java.Register("com.example.Helper", typeof(Helper));
        using var type = Java.Class("com.example.Helper");
        using var helper = type.Call<JavaHandle>("instance");
        Assert.Equal(5, helper.Call<int>("add", 2, 3));
        Assert.Null(helper.Call<string?>("nothing"));
        // What fails inside the stand-in is the caller's to see.
        Assert.Throws<MissingMethodException>(() => helper.Call("fail"));
    }

    [Theory]
    [InlineData("pt-BR", SystemLanguage.Portuguese)]
    [InlineData("de_DE.UTF-8", SystemLanguage.German)]
    [InlineData("zh_TW", SystemLanguage.ChineseTraditional)]
    [InlineData("zh-Hans-CN", SystemLanguage.ChineseSimplified)]
    [InlineData("", SystemLanguage.Unknown)]
    public void A_locale_names_the_language(string locale, SystemLanguage language) => Assert.Equal(language, LanguageCodes.LanguageOf(locale));

    [Theory]
    [InlineData("LANGUAGE=:pl LANG=de_DE.UTF-8", SystemLanguage.Polish)]
    [InlineData("LC_ALL= LC_MESSAGES=fr_FR LANG=de_DE.UTF-8", SystemLanguage.French)]
    [InlineData("LANG=de_DE.UTF-8", SystemLanguage.German)]
    [InlineData("LANGUAGE=tlh", SystemLanguage.Unknown)]
    public void The_most_binding_variable_says_the_language(string variables, SystemLanguage language)
    {
        var all = variables.Split(' ').ToDictionary(it => it.Split('=')[0], it => it.Split('=')[1]);
        Assert.Equal(language, LanguageCodes.Chosen(all.GetValueOrDefault));
    }

    [Fact]
    public void Xml_keeps_its_texts_and_refuses_document_types()
    {
        var root = XmlText.Parse("""<?xml version="1.0"?><r><string name="a"> <![CDATA[<b>]]> &amp; </string><string name="b"> </string></r>""");
        Assert.Equal([" <b> & ", " "], root.Elements("string").Select(entry => entry.Value));
        Assert.Throws<System.Xml.XmlException>(() => XmlText.Parse("""<!DOCTYPE r [<!ENTITY e SYSTEM "file:///etc/passwd">]><r>&e;</r>"""));
    }

    private class Helper
    {
        public static Helper Instance() => new();

        public int Add(int a, int b) => a + b;

        public string? Nothing() => null;

        public void Fail() => throw new MissingMethodException("inside");
    }
}
