using System.Numerics;

namespace Duvanto;

/// <summary>The game's advertising on a page of its own. It brings the services along that it needs.</summary>
public static class AdsTestScene
{
    public const string Name = "AdsTest";

    private const float LineHeight = 52;

    public static void Build(Scene scene)
    {
        MakerServices.BuildAds().debuggerEnabled = true;
        var page = new ToolPage("Advertisements");
        var canvas = page.Canvas;
        var test = canvas.Add<BannoxTestController>();
        var y = -170f;

        test.bnxInfo = Line("Info", 6);
        (test.debugHaveAdText1, test.debugNoAdText1) = State("Main");
        (test.debugHaveAdText2, test.debugNoAdText2) = State("Start");
        (test.debugHaveAdText3, test.debugNoAdText3) = State("Banner");
        test.placementNameText = Line("Asked for", 1);
        test.placementNameText.Color = Theme.Accent;
        var scale = canvas.Add<BannoxDebugControllerScript>();
        y = ToolPage.AddButtons(
            canvas, y - Theme.Gap,
            ("Add the banner", test.AddBanner), ("Remove the banner", test.RemoveBanner),
            ("Main advertisement", test.ShowMainInterstitial), ("Start advertisement", test.ShowStartInterstitial),
            ("State to the log", test.ShowLogs), ("Is it a tall screen?", scale.OnExtraDebugClicked));

        scale.scaleDisplayText = Make.Label("Scale", canvas, "");
        scale.scaleDisplayText.Rect.Place(Theme.Top, new Vector2(0, y - Theme.ButtonHeight / 2), new Vector2(160, LineHeight));
        Step("minus", -1, scale.OnMinusClicked);
        Step("plus", 1, scale.OnPlusClicked);

        Label Line(string name, int lines)
        {
            var label = Make.Label(name, canvas, "", Theme.SmallestSize);
            label.Rect.Place(Theme.Top, new Vector2(0, y - lines * LineHeight / 2), new Vector2(ToolPage.Width, lines * LineHeight));
            y -= lines * LineHeight;
            return label;
        }

        (Label Have, Label No) State(string placement)
        {
            var have = Line($"{placement} has one", 1);
            y += LineHeight;
            var no = Line($"{placement} has none", 1);
            (have.Color, no.Color) = (Theme.Good, Theme.Bad);
            return (have, no);
        }

        void Step(string icon, int side, Action operation)
        {
            var button = Make.IconButton(icon, canvas, icon);
            button.Object.Rect!.Place(
                Theme.Top, new Vector2(side * 170, y - Theme.ButtonHeight / 2), new Vector2(Theme.ButtonHeight));
            button.Clicked.Bind(operation);
        }
    }
}
