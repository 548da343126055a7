using System.Numerics;
using Duvanto.Tests.App.Animation;

namespace Duvanto.Tests.App.Layout;

public sealed class LayoutEngineTests : MoveTest
{
    private const string Description =
        """
        {
          "Portrait": {
            "RefScreenSize": {"x": 1080, "y": 1920},
            "One": {"Position": {"x": 0.5, "y": 0.5}, "Scale": {}, "onLongRatio": {"Position": {"x": 0.5, "y": 0.25}}},
            "Two": {"Position": {"x": 0.5, "y": 0.75}, "Scale": {}, "ResRatioScaleMultiplier": 0.5},
            "Kept": {"Scale": {}, "ScaleWithResRatio": false, "ChangeParent": false}
          },
          "Landscape": {
            "BannerPlace": "BOT_RIGHT",
            "One": {"Position": {"x": 0.25, "y": 0.5}},
            "Two": {"Position": {"x": 0.75, "y": 0.5}, "Params": [{"Name": "Height", "Value": 50}]},
            "Kept": {"Position": {"x": 0, "y": 0}, "ChangeParent": false}
          }
        }
        """;

    private readonly SceneObject field;
    private readonly SceneObject keeper;
    private readonly List<string> events = [];

    public LayoutEngineTests()
    {
        new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        field = Make.Canvas("Canvas");
        keeper = Make.Box("Keeper", field);
    }

    private OrientationControllerScript Build(Action<OrientationControllerScript>? setUp = null)
    {
        foreach (var (name, parent) in new[] { ("One", field), ("Two", field), ("Kept", keeper) })
            Make.Box(name, parent).Rect!.Place(Theme.Centre, Vector2.Zero, new Vector2(100));
        SceneObject[] all = [.. field.Children.Skip(1), .. keeper.Children];
        foreach (var it in all)
            it.Add<MoveAnimationScript>();
        var applier = all[1].Add<ParamApplierScript>();
        applier.rTransformsForHeightList = [all[1]];
        var layout = new SceneObject("Layout").Add<OrientationControllerScript>(layout =>
        {
            layout.settingsJson = Description;
            layout.objMapsList = [.. all.Select(it => new OrientationControllerScript.ObjMapInfo { obj = it })];
            (layout.fieldParentObject, layout.mainCanvasTransform) = (field, field);
            (layout.onEnableAnimated, layout.animateObjs, layout.ReOrientAnimDelayDiff) = (false, true, 2 * Frame);
            layout.OnOrientationChangeEvent = Noting("change");
            layout.OnPostOrientationChangeEvent = Noting("placed");
            layout.OnStartEvent = Noting("start");
            setUp?.Invoke(layout);
        });
        Test.Step(1, Frame);
        return layout;

        BoundEvent Noting(string name)
        {
            var it = new BoundEvent();
            it.Add(() => events.Add(name));
            return it;
        }
    }

    /// <summary>Seen from the middle of the screen, in canvas units.</summary>
    private Vector2 PlaceOf(string name) => Vector2.Round(Flat(World.Find(name)!.Position - field.Position) / Flat(field.WorldScale));

    private static Vector2 Flat(Vector3 it) => new(it.X, it.Y);

    [Fact]
    public void On_a_turned_screen_one_object_after_another_glides_to_its_new_place()
    {
        var layout = Build();
        Assert.Equal((new(0, 0), new(0, 480)), (PlaceOf("One"), PlaceOf("Two")));
        Assert.Equal(["start", "start"], events);
        Pass(2);
        events.Clear();

        World.Screen.Orientation = ScreenOrientation.Landscape;
        Test.StepUntil(() => events.Count > 0, 0.6f);
        Assert.Equal(OrientationControllerScript.BannerPlacement.BOT_RIGHT, layout.bannerPlacement);
        var (one, two) = (World.Find("One")!, World.Find("Two")!);
        Test.StepUntil(() => events.Count > 1, 0.3f);
        Assert.Equal((0, 0), (PlaceOf("One").X, PlaceOf("Two").X));
        Pass(2 * Frame);
        Assert.True(PlaceOf("One").X < 0);
        Assert.Equal(0, PlaceOf("Two").X);
        Pass(1);
        // A landscape canvas is 3413 units wide.
        Assert.Equal((new(-853, 0), new(853, 0), 50), (PlaceOf("One"), PlaceOf("Two"), two.Rect!.Height));
        Assert.Equal(["change", "placed"], events);
        Assert.Equal((field, keeper), (one.Parent, World.Find("Kept")!.Parent));
    }

    [Theory]
    [InlineData(1080, 2340, 0.821f, 0.910f, -585)]
    [InlineData(1200, 1800, 1, 1, 0)]
    public void Long_screens_have_smaller_objects_and_places_of_their_own(int width, int height, float one, float two, float y)
    {
        World.Screen.Resize(width, height);
        Build();
        Assert.Equal((one, two, 1), (Scale("One"), Scale("Two"), Scale("Kept")));
        Assert.Equal(y, PlaceOf("One").Y);

        float Scale(string name) => MathF.Round(World.Find(name)!.LocalScale.X, 3);
    }

    [Fact]
    public void Turned_while_its_objects_still_move_a_screen_is_right_at_the_end()
    {
        var layout = Build();
        World.Screen.Orientation = ScreenOrientation.Landscape;
        layout.UpdateLayout(withReOrientDelay: false, sceneStart: false);
        Pass(0.25f);
        World.Screen.Orientation = ScreenOrientation.Portrait;
        layout.UpdateLayout(withReOrientDelay: false, sceneStart: false);
        Pass(0.25f);
        // Time stands still while the screen is photographed.
        World.Time.Scale = 0;
        World.Screen.Orientation = ScreenOrientation.Landscape;
        layout.OnScreenResChange(World.Screen.Size);
        Test.Step(2, Frame);
        Assert.Equal((new(-853, 0), new(853, 0)), (PlaceOf("One"), PlaceOf("Two")));
        Assert.Equal((field, keeper), (World.Find("One")!.Parent, World.Find("Kept")!.Parent));
    }

    [Fact]
    public void A_hidden_screen_is_laid_out_when_it_is_shown_and_a_faulty_description_changes_nothing()
    {
        Test.Expect("BOT_MIDDLE");
        var layout = Build(layout => layout.onEnableResetAndAnimate = true);
        layout.Object.SetActive(false);
        World.Screen.Orientation = ScreenOrientation.Landscape;
        layout.extraSettingsJsons = ["""{"Landscape": {"BannerPlace": "BOT_MIDDLE", "One": {}}}"""];
        layout.ForceUpdateLayout();
        Assert.Equal(0, PlaceOf("One").X);
        layout.Object.SetActive(true);
        Assert.Equal(-853, PlaceOf("One").X);
    }

    [Fact]
    public void The_scene_to_look_at_follows_the_device()
    {
        field.Destroy();
        AppServices.Build();
        Test.Load(LayoutScene.Build, LayoutScene.Name);
        var banner = World.FindFirst<BannerBorderScript>()!;
        Assert.Equal(BannerBorderScript.BannerPlacement.BOT_CENTER, banner.currBannerPlace);
        Pass(2);
        World.Keys.Press(Key.Space);
        Pass(2);
        Assert.Equal((ScreenOrientation.Landscape, BannerBorderScript.BannerPlacement.BOT_RIGHT), (World.Screen.Orientation, banner.currBannerPlace));
        Assert.Equal(1, World.FindFirst<ParamLayouterScript>()!.currOrientationValue);
        World.Device.Orientation = DeviceOrientation.FaceUp;
        Assert.Equal(ScreenOrientation.Landscape, World.Screen.Orientation);
    }

    [Fact]
    public void Places_in_the_third_dimension_follow_the_canvas()
    {
        World.Screen.Resize(1080, 2400);
        var layout = Build(layout => (layout.areaSize3D, layout.areaCenter3D) = (new(2, 3, 4), new(1, 0, 0)));
        Assert.Equal(new Vector3(3, 0, -5), layout.ViewPortTo3DAreaPoint(new(1, 0.5f, 0)));
    }
}
