using System.Numerics;
using QuilloAlpha.TicTacToe;
using QuilloTester;

namespace Samples;

/// <summary>Which of the samples to play.</summary>
public static class ChoiceScene
{
    public const string Name = "Samples";

    private static readonly PerRun<bool> wasShown = new();

    /// <summary>
    /// Whether one can come back here from a sample's menu. An online service knows the program by the settings of the first sample
    /// that was chosen, and a program that began with a sample is that one.
    /// </summary>
    public static bool IsWayBack => wasShown.Value && !QuilloSDK.Internal.QuilloPlatform.Current.IsOnline;

    public static void Open() => Load(Name);

    public static void Build()
    {
        wasShown.Value = true;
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
        button.Clicked.Bind(() => Load(SampleScenes<TSample>.Loader));
    }

    /// <summary>In place of everything: each sample has a loader and services of its own.</summary>
    private static void Load(string scene)
    {
        World.Current.Dissolve();
        Scenes.LoadAlone(scene);
    }
}
