/*
 * Runs the match screen: it starts a match for the chosen mode, shows each state it is given and
 * hands presses on as moves. A press goes through OnMove to the base class as an increment; the
 * score itself changes in the player's code, and the screen only follows when ShowGameState is
 * called with the new state. The first state builds the rows, and later ones only refresh them.
 * Rows and player infos are matched by position, so the infos must keep their order during a
 * match.
 */
using System.Globalization;
using System.Numerics;

namespace QuilloTester;

/// <summary>Shows a match as a list of the players, and turns presses on its two large buttons into moves.</summary>
public sealed class QltGameSceneController : GameSceneController<Tester, QltGameState, QltIGameUIMoveEventArgs>
{
    public const int MoveIncrement = 1;
    public const int FinishIncrement = 10;

    private static readonly Logger logger = new(typeof(QltGameSceneController));

    /// <summary>Holds the list; hidden until there is somebody in it.</summary>
    public SceneObject playersPanel = null!;

    public ScrollView players = null!;

    /// <summary>Copied for each player.</summary>
    public QltPlayerRow playerRowTemplate = null!;

    public Button moveButton = null!;
    public Button finishButton = null!;
    public Button quitGameButton = null!;
    public Button finishGameButton = null!;

    /// <summary>
    /// Empty until the first state is shown, which is how ShowGameState knows that it still has to
    /// build the list.
    /// </summary>
    private readonly List<QltPlayerRow> rows = [];

    protected override Button WayOut => quitGameButton;

    protected override Button WayBack => finishGameButton;

    public void OnMoveClick() => OnMove(MoveIncrement);

    public void OnFinishClick() => OnMove(FinishIncrement);

    public void OnMove(int increment) => Move(new() { Increment = increment });

    public void OnQuitGameClick() => Quit();

    public void OnFinishGameClick() => QltSceneLoadingHelper.LoadMenuScenes();

    /// <summary>
    /// Whatever is neither single player nor hot seat is played online. A missing GameManager
    /// passes on a null room.
    /// </summary>
    protected override IGameHost? CreateGame(Quillo quillo) => gameMode switch
    {
        QltGameMode.SinglePlayer => QltGameCreator.CreateSinglePlayerGame(quillo, this),
        QltGameMode.HotSeat => QltGameCreator.CreateHotSeatGame(this),
        _ => QltGameCreator.CreateMultiPlayerGame(quillo, quillo.GameManager?.GameRoom, this),
    };

    protected override void EnableBoard(bool isEnabled) => moveButton.Interactable = finishButton.Interactable = isEnabled;

    protected override void ShowGameState(List<QltGamePlayerInfo> playersInfos, QltGameState gameState)
    {
        if (rows.Count == 0)
            BuildRows(playersInfos);
        foreach (var (row, info) in rows.Zip(playersInfos))
        {
            // The state still names a current player after the end, so Finished is checked as well
            // to leave no row lit.
            var isCurrent = !gameState.Finished && gameState.IsPlayerMove(info.id);
            var highlight = row.Get<Image>()!;
            highlight.Color = highlight.Color.WithAlpha(isCurrent ? 0.5f : 0);
            row.label.Style = info.mySelf ? FontStyle.Bold : FontStyle.Normal;
            row.ShowScore(gameState.GetPlayerState(info.id)?.score ?? 0);
        }
        messageText.Text = TurnMessage(
            gameState, playersInfos.Find(info => gameState.IsPlayerMove(info.id)), QltStrings.GameUIMessageWaitingForOpponentMove);
    }

    protected override string ResultOf(List<QltGamePlayerInfo> playersInfos, QltGameState gameState)
    {
        // A winner goes before a quitter, and -1 stands for nobody. If quitter 7 is not in the
        // list, the text becomes "Player 7 left the game."; if both ids are -1, no name is found
        // and the error text is returned.
        var (text, id) = gameState.winnerId != -1
            ? (QltStrings.GameUIResultMessageWin, gameState.winnerId)
            : (QltStrings.GameUIResultMessageQuit, gameState.quitterId);
        var name = playersInfos.Find(info => info.id == id)?.name;
        // Who left while this device was still loading was never among its players.
        if (id == gameState.quitterId && id != -1)
            name ??= string.Format(CultureInfo.InvariantCulture, QltStrings.GamePlayer, id);
        if (name is not null)
            return string.Format(CultureInfo.InvariantCulture, text, name);
        // The person must get out of a match even if another device ended it in a way that makes no sense.
        logger.Error("Bad state: {0}", gameState);
        return QltStrings.GameUIError;
    }

    private void BuildRows(List<QltGamePlayerInfo> playersInfos)
    {
        var content = players.Content!;
        var height = playerRowTemplate.Object.Rect!.Size.Y;
        foreach (var info in playersInfos)
        {
            var row = playerRowTemplate.Object.Copy(content);
            row.Name = playerRowTemplate.Object.Name + info.id;
            // The count before adding is the new row's index, so rows 200 high land at 0, -200,
            // -400 and so on.
            row.Rect!.AnchoredPosition = new(0, -height * rows.Count);
            var view = row.Get<QltPlayerRow>()!;
            view.label.Text = info.name;
            view.avatar.Picture = null;
            // Each callback keeps its own view, so pictures may arrive in any order and still
            // reach the right row.
            StartRoutine(info.avatar.Load(picture => view.avatar.Picture = picture));
            rows.Add(view);
        }
        // The content must be as tall as its rows for the list to scroll over them: three rows
        // make 600.
        content.Rect!.SizeDelta = content.Rect.SizeDelta with { Y = height * rows.Count };
        // Who was invited plays with fewer than the panel has room for.
        playersPanel.Rect!.SizeDelta -= new Vector2(0, height * Math.Max(0, Tester.PlayersCount - rows.Count));
        playersPanel.SetActive(true);
    }
}
