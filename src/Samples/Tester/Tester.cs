using System.Numerics;

namespace QuilloTester;

/// <summary>The simplest rules there can be: who first has ten points wins. Up to four players.</summary>
public sealed class Tester : ISample
{
    public static string Title => "First to Ten";

    public static string Prefix => "Qlt";

    public static string SettingsAsset => "QuilloTester/Settings";

    public static string LogTag => Logger.Tag;

    public static string LeaderboardIdentifier => QltGame.LeaderboardIdentifier;

    public static int PlayersCount => 4;

    public static void BuildEmblem(SceneObject place) => ScoreTrack(place, 800, 0.7f);

    public static void BuildGameScene() => QltGameScene.Build();

    /// <summary>Ten pits in a row. Gives the discs that fill them.</summary>
    public static Image ScoreTrack(SceneObject place, float width, float share)
    {
        var track = Make.Picture("Track", place, "Pictures/Samples/track");
        track.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(width, width / 10));
        var fill = Make.Picture("Fill", track.Object, "Pictures/Samples/track-fill");
        fill.FillAmount = share;
        return fill;
    }
}
