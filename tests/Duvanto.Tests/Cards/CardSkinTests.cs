using System.Text.Json;
using static CardEngine.CardResourcesManagerScript;
using static CardEngine.CardSetLoaderScript;

namespace Duvanto.Tests.Cards;

public sealed class CardSkinTests : WorldTest
{
    private const string Drawing = """<svg xmlns="http://www.w3.org/2000/svg" width="10" height="15"/>""";

    private readonly List<string> heard = [];
    private readonly CardResourcesManagerScript bundles;
    private readonly CardSetLoaderScript decks;

    public CardSkinTests()
    {
        bundles = new SceneObject("Bundles").Add<CardResourcesManagerScript>();
        Web.Answerer = static address => address.Segments[^1] switch
        {
            "good" or "other" => new WebAnswer(Bundle(address.Segments[^1])),
            "renamed" => new WebAnswer(Bundle("../good")),
            "damaged" => new WebAnswer(Bundle("damaged")[..^20]),
            "unreadable" => new WebAnswer(Bundle("unreadable", Drawing[..^2] + "><rect></svg>")),
            "huge" => new WebAnswer(Bundle("huge", Drawing.Replace("10", "9999").Replace("15", "9999"))),
            _ => new WebAnswer(null),
        };
        bundles.onAssetBundleLoaded += it => heard.Add("loaded " + it.Name);
        bundles.onAssetBundleDownloaded += it => heard.Add("saved " + it.Name);
        bundles.onAssetBundleLoadError += (name, reason) => heard.Add($"{reason} {name}");
        bundles.showBaseDebugLogs = bundles.showErrorLogs = false;
        decks = new SceneObject("Decks").Add<CardSetLoaderScript>();
        decks.EventNewSetLoaded += () => heard.Add($"set {decks.currLoadedSpriteSet}");
        decks.showBaseDebugLogs = decks.showErrorLogs = false;
        var names = new CardSkinReadInfo
        {
            cardFrontColorNames = ["red-", "black-"],
            cardFrontIdNames = ["1", "2"],
            baseBackText = "back-",
            cardBackIdNames = ["1"],
            fileExtensionName = ".svg",
        };
        decks.skinLoadDataList = [.. new[] { "good", "other", "missing" }.Select(name => new CardSkinLoadData
        {
            assetBundleName = name, assetBundleUrl = "http://cards.test/", bundleLoadType = CardBundleLoadType.FROM_URL, skinReadInfo = names,
        })];
        decks.cardSkinSetsList = [new() { setIds = [0] }, new() { setIds = [0, 1] }, new() { setIds = [2] }];
        Test.Step();
    }

    [Fact]
    public void A_download_is_kept_under_the_name_that_was_asked_for_and_no_other()
    {
        Test.Expect("Reading an SVG picture");
        string[] bad = ["damaged", "huge", "missing", "renamed", "unreadable"];
        Download(bad);
        Assert.Equal(bad.Select(static name => "DOWNLOAD_FAILED " + name), heard.Order());
        Assert.Empty(Directory.GetFiles(Device.DataFolder, "*good*", SearchOption.AllDirectories));
        heard.Clear();
        Download("good");
        Download("good");
        Assert.Equal(["saved good", "ALREADY_DOWNLOADED good"], heard);
        bundles.LoadAssetBundleFromFile("good");
        WaitFor("loaded good");
        bundles.DeleteBundleFile("good");
        Assert.True(bundles.IsAssetBundleDownloaded("good"));
        bundles.UnloadAssetBundle("good");
        bundles.DeleteBundleFile("good");
        Assert.False(bundles.IsAssetBundleDownloaded("good"));
        Assert.Empty(Directory.GetFiles(Path.Combine(Device.DataFolder, "Android")));
    }

    [Fact]
    public void A_set_is_shown_when_all_of_it_is_there()
    {
        decks.SetLoadedCardSet(0);
        Assert.Equal(-1, decks.currLoadedSpriteSet);
        Download("good", "other");
        decks.SetLoadedCardSet(0);
        WaitFor("set 0");
        Assert.Equal((1, 4, 1), (decks.loadedCardFronts.Count, decks.loadedCardFronts[0].spritesList!.Count, decks.loadedCardBacks[0].spritesList!.Count));
        decks.SetLoadedCardSet(1);
        WaitFor("set 1");
        Assert.Equal(2, decks.loadedCardFronts.Count);
        // All of it is loaded already.
        heard.Clear();
        decks.SetLoadedCardSet(0);
        Assert.Equal(["set 0"], heard);
        Assert.False(bundles.IsAssetBundleLoaded("other"));
    }

    [Fact]
    public void A_set_that_cannot_be_read_leaves_the_last_one_and_holds_up_no_other()
    {
        Download("good", "other");
        decks.SetLoadedCardSet(0);
        WaitFor("set 0");
        bundles.RecordAssetBundleDownloaded("missing", true);
        decks.SetLoadedCardSet(2);
        WaitFor("FILE_LOAD_FAILED missing");
        Assert.Equal((0, 1), (decks.currLoadedSpriteSet, decks.loadedCardFronts.Count));
        decks.SetLoadedCardSet(1);
        WaitFor("set 1");
    }

    [Fact]
    public void A_deck_that_lacks_a_card_is_not_shown()
    {
        Web.Answerer = static address => new WebAnswer(Bundle(address.Segments[^1], lacking: address.Segments[^1] == "other" ? "red-2" : ""));
        Download("good", "other");
        decks.SetLoadedCardSet(1);
        WaitFor("set 1");
        Assert.Equal(4, Assert.Single(decks.loadedCardFronts).spritesList!.Count);
    }

    private void Download(params string[] names)
    {
        foreach (var name in names)
            bundles.DownloadBundleFromUrl("http://cards.test/", name, false);
        WaitUntil(() => bundles.processedBundleNamesList.Count == 0);
    }

    private void WaitFor(string what) => WaitUntil(() => heard.Contains(what));

    /// <summary>Workers take real time.</summary>
    private void WaitUntil(Func<bool> isSo) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            Test.Step();
            return isSo();
        }, 10_000));

    private static byte[] Bundle(string name, string drawing = Drawing, string lacking = "") => JsonSerializer.SerializeToUtf8Bytes(new
    {
        name,
        sprites = new[] { "red-1", "red-2", "black-1", "black-2", "back-1" }.Where(it => it != lacking).ToDictionary(static it => it + ".svg", _ => drawing),
    });
}
