using System.Numerics;
using QuilloAlpha.TicTacToe;
using QuilloTester;

namespace Samples;

/// <summary>Which of the samples to play.</summary>
public static class ChoiceScene
{
    public const string Name = "Samples";

    public static void Build()
    {
        SampleServices.Build();
        var it = Make.Canvas("Choice");
        Make.Background(it);
        Make.Label("Title", it, "Samples", Theme.TitleSize, bold: true).Rect.Place(Theme.Centre, new Vector2(0, 670), new Vector2(960, 130));
        Choice<TicTacToe>(it, 260);
        Choice<Tester>(it, -260);
    }

    private static void Choice<TSample>(SceneObject canvas, float y) where TSample : ISample
    {
        var button = Make.Button(TSample.Title, canvas, TSample.Title);
        button.Object.Rect!.Place(Theme.Centre, new Vector2(0, y), new Vector2(1080 - 2 * Theme.Edge, 480));
        var label = button.TextLabel();
        label.FontSize = label.BestFitMax = Theme.DialogTitleSize;
        label.Rect.Place(Theme.Bottom, new Vector2(0, 90), new Vector2(900, 80));
        var emblem = Make.Box("Emblem", button.Object);
        emblem.Rect!.Place(Theme.Centre, new Vector2(0, 60), new Vector2(900, 280));
        TSample.BuildEmblem(emblem);
        // In place of this scene: from now on the program is that game.
        button.Clicked.Bind(() => Scenes.LoadAlone(SampleScenes<TSample>.Loader));
    }
}
