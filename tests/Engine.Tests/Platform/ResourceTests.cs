namespace Engine.Tests.Platform;

public class ResourceTests : WorldTest
{
    private readonly ResourceStore store;

    public ResourceTests()
    {
        var folder = Directory.CreateDirectory(Path.Combine(Device.DataFolder, "assets", "Hints")).FullName;
        File.WriteAllText(Path.Combine(folder, "Settings.json"), """{"Address":"here"}""");
        File.WriteAllText(Path.Combine(folder, "Table.v2.xml"), "<a/>");
        File.WriteAllBytes(Path.Combine(folder, "Font.ttf"), [1, 2]);
        store = new ResourceStore(Path.GetDirectoryName(folder)!);
    }

    [Fact]
    public void Finds_by_path_letter_case_and_kind()
    {
        Assert.Equal("<a/>", store.Text("Hints/Table.v2"));
        Assert.Equal([1, 2], store.Bytes("Hints/Font")!);
        Assert.Null(store.Text("Hints/Font"));
        Assert.Null(store.Sound("Hints/Table.v2"));
        Assert.Null(store.Text("hints/Table.v2"));
        Assert.Null(store.Text("../preferences"));
    }

    [Fact]
    public void Settings_are_one_shared_object()
    {
        var settings = store.Settings<FeedSettings>("Hints/Settings");
        Assert.Equal(("here", "en"), (settings!.Address, settings.Language));
        Assert.Same(settings, store.Settings<FeedSettings>("Hints/Settings"));
        Assert.Null(store.Settings<ResourceTests>("Hints/Settings"));
        Assert.Null(store.Settings<FeedSettings>("Hints/None"));
    }

    [Fact]
    public void The_games_own_assets_are_found_from_the_build_folder()
    {
        Assert.NotNull(Resources.Bytes("Fonts/NotoSans-Regular"));
        Assert.Same(Resources.Picture("Pictures/Boards/wood"), Resources.Picture("Pictures/Boards/wood"));
        Assert.NotNull(Resources.Picture("Pictures/Boards/wood"));
        Assert.InRange(Resources.Sound("Sounds/music")!.Seconds, 40, 60);
    }

    private class FeedSettings
    {
        public string Address = "";
        public string Language = "en";
    }
}
