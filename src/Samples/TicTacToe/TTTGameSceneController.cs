/*
 * Runs the tic-tac-toe screen: it starts a match for the chosen mode, draws each state and turns a
 * pressed cell into coordinates for a move. Clear sets up the two player views and empties the
 * board, and has to run before ShowGameState, which would otherwise find no views to fill.
 * ShowGameState also keeps the state it drew, because EnableBoard needs it to leave taken cells
 * disabled. A press changes no cell by itself; the mark appears with the next state shown.
 */
using System.Globalization;

namespace QuilloAlpha.TicTacToe;

/// <summary>Shows a match on the board, and turns presses on its cells into moves.</summary>
public sealed class TTTGameSceneController : GameSceneController<TicTacToe, TTTGameState, TTTIGameUIMoveEventArgs>
{
    /// <summary>The two players; hidden until there are some.</summary>
    public SceneObject topPanel = null!;
    public Label player1NameText = null!;
    public Label player1MarkerText = null!;
    public RawImage player1AvatarImage = null!;
    public Label player2NameText = null!;
    public Label player2MarkerText = null!;
    public RawImage player2AvatarImage = null!;
    public Label turnMarkerText = null!;

    /// <summary>Row by row. Each has a text with its mark.</summary>
    public Button[] fieldsButtons = [];

    public Button quitButton = null!;
    public Button finishButton = null!;

    /// <summary>
    /// The left view comes first, then the right. Empty until Clear has run.
    /// </summary>
    private TTTPlayerViews[] playersViews = [];
    /// <summary>
    /// The state last drawn. It starts as a new one so that EnableBoard has a board to read before
    /// any state is shown.
    /// </summary>
    private TTTGameState shownState = new();

    protected override Button WayOut => quitButton;

    protected override Button WayBack => finishButton;

    /// <summary>
    /// True as long as at least one mark on the screen is still landing.
    /// </summary>
    protected override bool IsMoving => World.Current.FindAll<MarkPiece>().Exists(piece => piece.IsLanding);

    /// <summary>
    /// Field 5 is x = 5 / 3 = 1 and y = 5 % 3 = 2. MarkAt uses the same sum, and the two must stay
    /// alike.
    /// </summary>
    public void OnButtonClick(int id) => OnMove(id / TTTGame.BoardHeight, id % TTTGame.BoardHeight);

    public void OnMove(int x, int y) => Move(new() { X = x, Y = y });

    public void OnQuitClick() => Quit();

    public void OnFinish() => TTTSceneLoadingHelper.LoadMenuScenes();

    protected override void Clear()
    {
        playersViews =
        [
            new(player1NameText, player1MarkerText, player1AvatarImage),
            new(player2NameText, player2MarkerText, player2AvatarImage),
        ];
        var mask = new ResourcesProvider().GetAvatarAlphaMaskTexture2D(ResourceSize.SMALL);
        foreach (var view in playersViews)
        {
            (view.label.Text, view.marker.Text) = ("", "");
            (view.avatar.Picture, view.avatar.AlphaMask) = (null, mask);
        }
        foreach (var field in fieldsButtons)
            field.TextLabel().Text = "";
    }

    /// <summary>
    /// Whatever is neither single player nor hot seat is played online, and that gives null if
    /// there is no opponent.
    /// </summary>
    protected override IGameHost? CreateGame(Quillo quillo) => gameMode switch
    {
        TTTGameMode.SinglePlayer => TTTGameCreator.CreateSinglePlayerGame(quillo, this),
        TTTGameMode.HotSeat => TTTGameCreator.CreateHotSeatGame(this),
        _ => TTTGameCreator.CreateMultiPlayerGame(quillo, quillo.GameManager?.GameRoom, this),
    };

    protected override void EnableBoard(bool isEnabled)
    {
        // Taken cells stay disabled even when the board is enabled. They are judged by the state
        // last shown, so a new state must be drawn first.
        for (var i = 0; i < fieldsButtons.Length; i++)
            fieldsButtons[i].Interactable = isEnabled && MarkAt(shownState, i) is null;
    }

    protected override void ShowGameState(List<TTTGamePlayerInfo> playersInfos, TTTGameState gameState)
    {
        shownState = gameState;
        topPanel.SetActive(true);
        // This device's own player goes first and so to the left, whatever the ids are; the id
        // orders the rest.
        var players = playersInfos.OrderByDescending(info => info.mySelf).ThenBy(info => info.id).ToList();
        foreach (var (view, info) in playersViews.Zip(players))
        {
            view.label.Text = info.name;
            // A player without a mark yet is shown with a nought.
            view.marker.Text = TextOf(gameState.GetPlayerState(info.id)?.mark ?? TTTGameMark.Nought);
            view.marker.Color = info.color;
            // A picture that is already there is not loaded again with each new state.
            if (view.avatar.Picture is null)
                StartRoutine(info.avatar.Load(picture => view.avatar.Picture = picture));
        }

        var current = gameState.Finished ? null : players.Find(info => gameState.IsPlayerMove(info.id));
        // No arrow after the end. It points right only if the second player is to move, and left
        // also when the player to move is not found.
        turnMarkerText.Text = gameState.Finished ? ""
            : current is not null && current == players[1] ? TTTStrings.GameUITurnMarkerRight
            : TTTStrings.GameUITurnMarkerLeft;
        messageText.Text = TurnMessage(gameState, current, TTTStrings.GameUIMessageWaitingForOpponentMove);

        for (var i = 0; i < fieldsButtons.Length; i++)
        {
            var mark = MarkAt(gameState, i);
            var text = fieldsButtons[i].TextLabel();
            text.Text = TextOf(mark);
            // An empty cell has no owner and keeps its old colour, which does not show as its text
            // is empty.
            if (mark is not null && players.Find(info => info.id == gameState.IdOfPlayerWithMark(mark)) is { } owner)
                text.Color = owner.color;
        }
    }

    protected override string ResultOf(List<TTTGamePlayerInfo> playersInfos, TTTGameState gameState) => TextOf(playersInfos, gameState);

    /// <summary>How the match ended, and who left it if somebody did.</summary>
    public static string TextOf(List<TTTGamePlayerInfo> playersInfos, TTTGameState gameState)
    {
        // Without a result there is neither winner nor tie to tell of.
        if (gameState.result is null)
            return TTTStrings.GameUIError;
        // With two players, whoever left is the one who did not win, so the line about leaving
        // names the winner's opponent.
        var opponentId = gameState.GetOpponentId(gameState.winnerId);
        var message = gameState.result == TTTGameResult.Tie
            ? TTTStrings.GameUIResultMessageTie
            : Say(gameState.winnerId, TTTStrings.GameUIResultMessageWin, TTTStrings.GameUIResultMessageWin2);
        // If nobody left, there is one line; otherwise a second one below it says who did.
        return gameState.quitterId == -1
            ? message
            : $"{message}\n{Say(opponentId, TTTStrings.GameUIResultMessageQuit, TTTStrings.GameUIResultMessageQuit2)}";

        // Marks are given out with the first state: a match can end before it.
        string Say(int id, string withMark, string withoutMark)
        {
            var name = playersInfos.Find(info => info.id == id)?.name;
            var mark = gameState.GetPlayerState(id)?.mark;
            // The mark is passed in both cases; Format ignores an argument that the text has no
            // place for.
            return string.Format(CultureInfo.InvariantCulture, mark is null ? withoutMark : withMark, name, TextOf(mark));
        }
    }

    private static TTTGameMark? MarkAt(TTTGameState state, int field) => state.board[field / TTTGame.BoardHeight, field % TTTGame.BoardHeight];

    /// <summary>
    /// Null gives an empty text, which is how an empty cell is drawn.
    /// </summary>
    private static string TextOf(TTTGameMark? mark) => mark switch
    {
        null => "",
        TTTGameMark.Cross => TTTStrings.GameMarkCross,
        _ => TTTStrings.GameMarkNought,
    };
}
