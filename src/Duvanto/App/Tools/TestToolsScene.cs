using System.Numerics;

namespace Duvanto;

/// <summary>The developers' aids on one screen: the list of values, the frame times, and a worker that answers.</summary>
public static class TestToolsScene
{
    private const float ValueHeight = 84;

    public static void Build(Scene scene)
    {
        new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        new SceneObject(nameof(TestAppController)).Add<TestAppController>();
        var canvas = Make.Canvas("Canvas");
        canvas.Add<TestSceneController>();
        Make.Background(canvas);
        Make.Label("Title", canvas, "Developers' tools", Theme.TitleSize, bold: true)
            .Rect.Place(Theme.Top, new Vector2(0, -200), new Vector2(PageFrame.Width, 110));
        BuildFrameTimes(canvas);
        BuildValues(canvas);
        BuildWorker(canvas);
    }

    private static void BuildFrameTimes(SceneObject canvas)
    {
        // The times are written in dark letters.
        var plate = Make.Box("FrameTimes", canvas).Add<Image>();
        plate.Color = Color.White.WithAlpha(0.85f);
        (plate.Rect.AnchorMin, plate.Rect.AnchorMax) = (new Vector2(0, 0.975f), new Vector2(0, 1));
        plate.Rect.OffsetMax = new Vector2(370, 0);
        plate.Object.Add<FPS>();
    }

    private static void BuildValues(SceneObject canvas)
    {
        var panel = Make.Panel("Values", canvas);
        panel.Rect.Pivot = Theme.Top;
        panel.Rect.Place(Theme.Top, new Vector2(0, -340), new Vector2(PageFrame.Width, 0));
        var column = panel.Object.Add<ColumnLayout>();
        column.GrowsWithChildren = column.StretchAcross = true;
        column.Padding = new Margins(36, 36, 24, 24);

        var row = Make.Box("Value", new SceneObject("Templates", canvas, active: false));
        row.Rect!.Size = new Vector2(0, ValueHeight);
        var name = Make.Label("Name", row, "");
        name.Rect.AnchorMax = new Vector2(0.3f, 1);
        (name.Alignment, name.Color) = (Theme.Left, Theme.QuietText);
        var value = Make.Label("Text", row, "");
        value.Rect.AnchorMin = new Vector2(0.3f, 0);
        value.Alignment = Theme.Right;
        row.Add<DebugRowScript>(it => (it.myNameText, it.myValueText) = (name, value));
        canvas.Add<DebugDisplayerScript>(values =>
        {
            (values.parentForRows, values.rowTemplate) = (panel.Object, row);
            values.rowsOffset = new Vector3(0, -ValueHeight, 0);
        });
    }

    private static void BuildWorker(SceneObject canvas)
    {
        var test = canvas.Add<TestThread>();
        test.updatetext = Make.Label("Answer", canvas, "");
        test.updatetext.Rect.Place(Theme.Centre, new Vector2(0, -60), new Vector2(PageFrame.Width, 60));
        test.btn = Make.Button("Ask", canvas, "Ask a worker", "primaryButton");
        test.btn.Object.Rect!.Place(Theme.Centre, new Vector2(0, -200), new Vector2(640, Theme.ButtonHeight));
        test.btn.Clicked.Bind(test.GetAnswers);
    }
}
