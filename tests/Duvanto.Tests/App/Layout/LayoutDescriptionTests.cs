using System.Numerics;

namespace Duvanto.Tests.App.Layout;

public sealed class LayoutDescriptionTests : WorldTest
{
    private readonly OrientationControllerScript layout = new();

    public LayoutDescriptionTests()
    {
        World.Screen.Dpi = 400;
        layout.objMapsList = [new() { name = "Board" }, new() { name = "Title" }];
    }

    private OrientationControllerScript.ObjData Board => layout.settings.portraitOrientation.objsList![0];

    [Theory]
    [InlineData(1080, 2268, 400, "[\"onLongRatio\"]", true)]
    [InlineData(1080, 2260, 400, "[\"onIphoneX\"]", false)]
    [InlineData(2268, 1080, 400, "[\"onIphoneX\"]", true)]
    [InlineData(1080, 1920, 480, "[\"onSmallInches\"]", true)]
    [InlineData(1080, 1920, 400, "[\"onSmallInches\"]", false)]
    [InlineData(1080, 2340, 600, "[\"onSmallInches\", \"onLongRatio\"]", true)]
    [InlineData(1080, 2340, 400, "[\"onSmallInches\", \"onLongRatio\"]", false)]
    [InlineData(1080, 2340, 400, "[\"onSmallInches\"], \"Conditions1\": [\"onLongRatio\"]", true)]
    [InlineData(1080, 2340, 400, "[\"onSmallInches\"], \"Conditions2\": [\"onLongRatio\"]", false)]
    [InlineData(1536, 2048, 264, "[\"tablet\"]", true)]
    [InlineData(1080, 1920, 264, "[\"tablet\"]", false)]
    [InlineData(1536, 2048, 400, "[\"tablet\"]", false)]
    [InlineData(1080, 1920, 400, "[\"no such condition\"]", false)]
    [InlineData(1080, 1920, 400, "[]", true)]
    public void A_description_applies_where_one_of_its_sets_of_conditions_holds(int width, int height, float dpi, string conditions, bool applies)
    {
        World.Screen.Resize(width, height);
        World.Screen.Dpi = dpi;
        layout.conditionsList = [new() { name = "tablet", maxDpi = 300, requiredRatio = 4 / 3f, acceptedRatioDiff = 0.05f }];
        Assert.Equal(applies, layout.ParseJson($$"""{"Conditions": {{conditions}}, "Portrait": {"Board": {} } }"""));
    }

    [Fact]
    public void An_entry_says_what_it_wants_and_the_rest_is_known()
    {
        Assert.True(layout.ParseJson(
            """
            {"Portrait": {
              "RefScreenSize": {"x": "1080", "y": 1920}, "BannerPlace": "TOP_LEFT", "Stranger": {},
              "Title": {"Rotation": {"z": 90}, "EnabledValue": false, "ChangeParent": false},
              "Board": {"Position": {"x": 0.5}, "Scale": {"x": " (2) "}, "Params": [{"Name": "a", "Value": 1}, {"Name": "a", "Value": 2}]}
            }}
            """));
        var portrait = layout.settings.portraitOrientation;
        Assert.Equal((16 / 9f, OrientationControllerScript.BannerPlacement.TOP_LEFT), (portrait.refRatio, portrait.bannerPlace));
        Assert.Equal([0, 1], portrait.objsList!.Select(data => data.index));
        Assert.Equal((new(0.5f, -1, -1), new(-2, 1, 1), new(-10)), (Board.position, Board.scale, Board.rotation));
        Assert.Equal((true, true, false, 1), (Board.canBeAnimated, Board.changeParent, Board.setEnabled, Board.paramsDic!["a"]));
        var title = portrait.objsList![1];
        Assert.Equal((new(0, 0, 90), true, false, false), (title.rotation, title.setEnabled, title.enabledValue, title.changeParent));
        Assert.Same(portrait.objsList, layout.settings.landscapeOrientation.objsList);
    }

    [Theory]
    [InlineData(1080, 1920, 400, 1, 1, 0)]
    [InlineData(1080, 2340, 400, 0.8f, 1, 7)]
    [InlineData(1080, 2340, 600, 0.8f, 2, 7)]
    public void Special_screens_change_single_values(int width, int height, float dpi, float scale, float parameter, float other)
    {
        World.Screen.Resize(width, height);
        World.Screen.Dpi = dpi;
        layout.ParseJson(
            """
            {"Portrait": {"Board": {
              "Position": {"x": 0.5, "y": 0.4}, "Scale": {}, "In3D": true,
              "Params": [{"Name": "a", "Value": 1}, {"Name": "b", "Value": 0}],
              "onLongRatio": {
                "Scale": {"x": 0.8, "y": 0.8}, "In3D": false, "Params": [{"Name": "b", "Value": 7}],
                "onSmallInches": {"Params": [{"Name": "a", "Value": 2}]}}
            }}}
            """);
        Assert.Equal((new(0.5f, 0.4f, -1), new(scale, scale, 1), true), (Board.position, Board.scale, Board.in3D));
        Assert.Equal((parameter, other), (Board.paramsDic!["a"], Board.paramsDic["b"]));
    }

    [Fact]
    public void The_first_alternative_counts_and_additions_win_over_it()
    {
        layout.settingsJson = Of("Portrait", 1);
        layout.altSettingsJsons = [null, Of("Portrait", 2), Of("Portrait", 3)];
        layout.extraSettingsJsons = [Of("Landscape", 4, "\"RefScreenSize\": {\"x\": 3, \"y\": 1},")];
        Assert.True(layout.ParseJsons());
        // One list serves both orientations, so the addition for one of them changes the other too.
        Assert.Equal((4, 0, 3), (Board.scale.X, layout.settings.portraitOrientation.refRatio, layout.settings.landscapeOrientation.refRatio));

        layout.altSettingsJsons = [Of("Portrait", 2, conditions: "[\"onLongRatio\"]")];
        layout.extraSettingsJsons = [];
        Assert.True(layout.ParseJsons());
        Assert.Equal(1, Board.scale.X);
        layout.settingsJson = null;
        Assert.False(layout.ParseJsons());

        static string Of(string orientation, int scale, string more = "", string conditions = "[]") =>
            $$"""{"Conditions": {{conditions}}, "{{orientation}}": { {{more}} "Board": {"Scale": {"x": {{scale}} } } } }""";
    }
}
