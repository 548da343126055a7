using System.Numerics;

namespace Samples;

/// <summary>The board's middle row holds the three numbers. While they are on their way, one text lies across it.</summary>
public static class StatisticsScene
{
    public static void Build<TSample>() where TSample : ISample
    {
        var it = Make.Canvas(TSample.Prefix + "Statistics", SceneActivator.BuildContent());
        var statistics = it.Add<StatisticsSceneController<TSample>>();
        Make.Background(it);
        Make.PageHead(it, "Statistics", statistics.OnBack).Back.Object.Add<PressedByBackKey>();

        var cells = SmallBoard.Build(it);
        statistics.messageText = Make.Label("Message", cells[4], "", Theme.DialogTitleSize, bold: true);
        statistics.messageText.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(900, 120));
        SmallBoard.OnBoard(statistics.messageText);
        statistics.resultPanel = Make.Box("Result", cells[4]);
        statistics.resultPanel.Add<Appear>();
        statistics.winsText = Show(3, "win-white1");
        statistics.lossesText = Show(4, "lose-black1");
        statistics.tiesText = Show(5, "tie1");

        Label Show(int cell, string disc)
        {
            var place = Make.Box(disc, statistics.resultPanel);
            place.Rect!.Place(Theme.Centre, cells[cell].Rect!.AnchoredPosition - cells[4].Rect!.AnchoredPosition, cells[cell].Rect!.Size);
            Make.Picture("Disc", place, $"Pictures/Results/{disc}").Rect.Place(Theme.Centre, new Vector2(0, 30), new Vector2(210));
            return SmallBoard.Text(place, "");
        }
    }
}
