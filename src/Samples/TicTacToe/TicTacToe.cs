using System.Numerics;

namespace QuilloAlpha.TicTacToe;

/// <summary>
/// The smallest complete game: two players, nine cells. Read on with its state (<see cref="TTTGameState"/>), its rules (<see cref="TTTGame"/>),
/// who plays (<see cref="TTTGameCreator"/>), what is seen (<see cref="TTTGameSceneController"/>) and how a match travels between devices
/// (<see cref="TTTGameStateSerializer"/>).
/// </summary>
/// <remarks>A game of your own has the same parts, in a folder beside this one: the README above them says what else it needs.</remarks>
public sealed class TicTacToe : ISample
{
    public static string Title => "Tic-tac-toe";

    public static string Prefix => "TTT";

    public static string SettingsAsset => "QuilloAlpha/Settings";

    public static string LogTag => Logger.Tag;

    public static string LeaderboardIdentifier => TTTGame.LeaderboardIdentifier;

    public static int PlayersCount => TTTGame.PlayersCount;

    public static void BuildEmblem(SceneObject place)
    {
        Piece("cross", -190, new Color(0.88f, 0.37f, 0.27f));
        Piece("nought", 0, new Color(0.30f, 0.53f, 0.85f));
        Piece("cross", 190, new Color(0.88f, 0.37f, 0.27f));

        void Piece(string name, float x, Color colour)
        {
            var piece = Make.Picture(name, place, $"Pictures/Samples/{name}");
            piece.Color = colour;
            piece.Rect.Place(Theme.Centre, new Vector2(x, 0), new Vector2(260));
        }
    }

    public static void BuildGameScene() => TTTGameScene.Build();
}
