/*
 * Fills two player bars with names, countries, disc colours and avatars, and decides which of them
 * glows. SetPlayersOnBars does the filling. SetHighglightedPortrait runs on the
 * SET_HIGHLIGHTED_PORTRAIT event, works out from the game state whose side it is, then lights one
 * portrait and bar and fades the other. State and player list are read from gameSceneController at
 * each event, and nothing happens until both are there. The portrait frames also serve as memory:
 * a pending pass is shown by flipping whichever is lit.
 */
using System.Numerics;
using static QuilloZel.Utils.ZelEventManager.GameEvents;

namespace QuilloZel;

/// <summary>Fills the players' bars, the local player's below the board, and moves the highlight to the side to move.</summary>
public sealed class ZelPlayerBarManager : Component
{
    private static readonly Logger logger = new(typeof(ZelPlayerBarManager));

    /// <summary>
    /// This and opponentIndex are positions in the list given to SetPlayersOnBars; below zero,
    /// nobody plays at this device.
    /// </summary>
    public int playerIndex;
    public int opponentIndex;
    public ZelPlayerBar upperPlayerBar = null!;
    public ZelPlayerBar bottomPlayerBar = null!;
    public SceneObject upperCounter = null!;
    public SceneObject bottomCounter = null!;
    public ZelGameSceneController gameSceneController = null!;
    public bool debuggerEnabled;

    private Action highlightPortraitListener = null!;
    private ZelPlayerNamesHelper playerNamesHelper = null!;

    /// <summary>The player below the board is to move.</summary>
    public bool IsBottomPlayerActive { get; private set; }

    protected override void OnCreated()
    {
        playerNamesHelper = new ZelPlayerNamesHelper();
        // Has to be set before OnEnabled registers it. The field lets starting and stopping to
        // listen pass the same delegate.
        highlightPortraitListener = SetHighglightedPortrait;
    }

    protected override void OnEnabled() => ZelEventManager.StartListening(SET_HIGHLIGHTED_PORTRAIT, highlightPortraitListener);

    protected override void OnDisabled() => ZelEventManager.StopListening(SET_HIGHLIGHTED_PORTRAIT, highlightPortraitListener);

    protected override void OnStart()
    {
        // Null doesn't match the pattern either, so without settings the upper bar keeps its place
        // too.
        if (ZelGameSceneSettings.Find() is not { GameMode: GameMode.HOT_SEAT })
            return;
        FaceFarSide(upperPlayerBar.Object);
        FaceFarSide(upperCounter);
    }

    public void DisactivateContentPlayerBars()
    {
        upperPlayerBar.DisactivateContentPlayerBar();
        bottomPlayerBar.DisactivateContentPlayerBar();
    }

    public void ActivateContentPlayerBars()
    {
        upperPlayerBar.ActivateContentPlayerBar();
        bottomPlayerBar.ActivateContentPlayerBar();
    }

    public void InitPlayerPanels(GameMode gameMode)
    {
        upperPlayerBar.playerPanel.ActivatePlayerPanel(gameMode == GameMode.HOT_SEAT);
        bottomPlayerBar.playerPanel.ActivatePlayerPanel(gameMode == GameMode.HOT_SEAT);
    }

    public void SetPlayersOnBars(ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos, PawnColor playerPawnColor)
    {
        logger.Debug("SetPlayersOnBars");
        playerIndex = gameState.GetPlayerIndex(gamePlayersInfos, true);
        opponentIndex = playerIndex == 0 ? 1 : 0;
        // With playerIndex at -1, opponentIndex has become 0, and both fields keep these values.
        // The return must come before the list is indexed, because -1 would throw.
        if (playerIndex < 0)
        {
            logger.Warning("SetPlayersOnBars: nobody plays at this device.");
            return;
        }
        // Any colour but black puts white at the bottom; either way the two bars get opposite
        // colours.
        var bottomIsBlack = playerPawnColor == PawnColor.BLACK_PAWN;
        Fill(upperPlayerBar, gamePlayersInfos[opponentIndex], bottomIsBlack ? PawnColor.WHITE_PAWN : PawnColor.BLACK_PAWN);
        Fill(bottomPlayerBar, gamePlayersInfos[playerIndex], bottomIsBlack ? PawnColor.BLACK_PAWN : PawnColor.WHITE_PAWN);
    }

    /// <summary>
    /// Highlights the side to move: while a disc is on its way, its player's, and in the end the winner's. With a pass pending, the highlight
    /// changes sides instead.
    /// </summary>
    public void SetHighglightedPortrait()
    {
        if (gameSceneController.qgmGameState is not { } state || gameSceneController.qgmPlayersInfos is not { } infos)
            return;
        logger.Debug("SetHighglightedPortrait: turnColor: {0} turnCount: {1}", state.turnColor, state.currentBoardField.turn);
        // Before the first state the rules' first colour decides, not WhoseTurn. While either
        // colour is undefined, nothing lights up. Example: with white to begin and black as the
        // own colour, the upper bar lights up.
        if (state.currentBoardField.turn == 0 && gameSceneController.gameIsBeforeFirstState)
        {
            var first = state.rulesSet.firstMovePawnColor;
            var mine = gameSceneController.pawnManager.GetMyPawnColor();
            if (first != PawnColor.UNDEFINED_PAWN && mine != PawnColor.UNDEFINED_PAWN)
                Appear(first == mine);
            return;
        }
        // A tie darkens both sides. While a disc still moves, the code goes on below instead, so
        // its player can stay lit; the lights go out at an event that comes after the disc has
        // stopped.
        if (state.result == ZelResult.TIE && !ZelPawnManager.PawnIsMoving)
        {
            RemoveHighlights();
            return;
        }
        // Must be worked out before Appear, which changes the very portrait highlights that the
        // answer for a pending pass is read from.
        var bottom = BelongsToBottom(state, infos);
        Appear(bottom);
        if (bottom)
            PlayDisappearAnimUpperBar();
        else
            PlayDisappearAnimBottomBar();
    }

    /// <summary>The computer's strength in the current language.</summary>
    public void SetFakeCpuDiffCountryNameForSinglePlayerGame() =>
        SetCountries(playerNamesHelper.GetCpuDiffCountryNameForSinglePlayerGame(gameSceneController.qgmGameState?.rulesSet.difficultyMode), "");

    public void SetFakeCorrectNamesForCountries() =>
        SetCountries(playerNamesHelper.GetFakeOpponentCountryName(), playerNamesHelper.GetFakePlayerCountryName());

    /// <summary>
    /// Switches the portrait frames and the flag, not the glow of the bar; Appear does both.
    /// </summary>
    public void SetHighlightBottomAvatar()
    {
        bottomPlayerBar.portraitImage.ShowHighlight();
        upperPlayerBar.portraitImage.RemoveHighlight();
        IsBottomPlayerActive = true;
    }

    public void SetHighlightUpperAvatar()
    {
        upperPlayerBar.portraitImage.ShowHighlight();
        bottomPlayerBar.portraitImage.RemoveHighlight();
        IsBottomPlayerActive = false;
    }

    public void PlayAppearAnimBottomBar() => PlayAppear(bottomPlayerBar.barHighlight);

    public void PlayAppearAnimUpperBar() => PlayAppear(upperPlayerBar.barHighlight);

    public void PlayDisappearAnimBottomBar() => PlayDisappear(bottomPlayerBar.barHighlight);

    public void PlayDisappearAnimUpperBar() => PlayDisappear(upperPlayerBar.barHighlight);

    /// <summary>
    /// IsBottomPlayerActive keeps its last value here, so it doesn't tell whether anybody is
    /// highlighted at all.
    /// </summary>
    private void RemoveHighlights()
    {
        foreach (var bar in new[] { bottomPlayerBar, upperPlayerBar })
        {
            bar.portraitImage.RemoveHighlight();
            PlayDisappear(bar.barHighlight);
        }
    }

    /// <summary>
    /// The order of the cases matters. A moving disc with a known move outranks the result, so the
    /// winner's side lights up after the last disc has stopped; a win outranks a pending pass, and
    /// the pass outranks the turn. Sides are compared by colour, the local player's being the one
    /// at the bottom.
    /// </summary>
    private bool BelongsToBottom(ZelGameState state, List<ZelGamePlayerInfo> infos)
    {
        // The state can be ahead of the disc that is seen.
        if (ZelPawnManager.PawnIsMoving && gameSceneController.aniMove is { } shown)
            return shown.turnPawnColor == state.GetMyPawnColor(infos);
        if (state.result == ZelResult.WIN)
            return state.winnerColor == state.GetMyPawnColor(infos);
        // A resumed match begins without a highlight: there is nothing to change sides.
        var bottomIsHighlighted = bottomPlayerBar.portraitImage.IsHighlighted();
        var hasHighlight = bottomIsHighlighted || upperPlayerBar.portraitImage.IsHighlighted();
        // With the bottom lit, a pending pass gives false and so the upper bar; with the upper one
        // lit it gives true. Each further call while the pass is pending flips the sides again.
        return hasHighlight && state.mustPassMove is { mustPassTurn: true }
            ? !bottomIsHighlighted
            : state.WhoseTurn() == state.GetMyPawnColor(infos);
    }

    /// <summary>
    /// The glow may still be inactive, so it is switched on before its clip is played.
    /// PlayDisappear leaves it active, and from then on just the clip changes.
    /// </summary>
    private static void PlayAppear(ZelBarHighlight highlight)
    {
        highlight.ShowBarHighlight();
        highlight.PlayAppearHighlightAnimation();
    }

    /// <summary>A glow that was never there would flash up first.</summary>
    private static void PlayDisappear(ZelBarHighlight highlight)
    {
        if (highlight.IsBarHighActive())
            highlight.PlayDisappearHighlightAnimation();
    }

    /// <summary>For the person who sits opposite.</summary>
    private static void FaceFarSide(SceneObject it)
    {
        // Mirrors the place from left to right, so that (300, -40) becomes (-300, -40). The
        // position flips at every call while the rotation is set to a fixed value, so this has to
        // run once for each object.
        it.Rect!.AnchoredPosition *= new Vector2(-1, 1);
        it.LocalRotation = Rotation.AboutZ(180);
    }

    /// <summary>
    /// The colour comes from the caller, not from info. The avatar arrives later, when its loading
    /// is done; a player without one leaves the picture as it was.
    /// </summary>
    private static void Fill(ZelPlayerBar bar, ZelGamePlayerInfo info, PawnColor color)
    {
        var texts = bar.playerPanel.singleMultiPlayerPanel;
        texts.playerNameText.Text = info.name;
        SetCountry(bar, info.country);
        texts.pawnIcon.SetPawnIcon(color);
        bar.portraitImage.playerImage.SetCorrectQuilloPlayerImage(info, ZelPlayerImage.PlayerImageType.CPU_TYPE);
    }

    private void SetCountries(string upper, string bottom)
    {
        SetCountry(upperPlayerBar, upper);
        SetCountry(bottomPlayerBar, bottom);
    }

    /// <summary>Without a country the name stands alone.</summary>
    private static void SetCountry(ZelPlayerBar bar, string? country)
    {
        var label = bar.playerPanel.singleMultiPlayerPanel.countryNameText;
        label.Text = country;
        label.Object.SetActive(!string.IsNullOrEmpty(country));
    }

    /// <summary>
    /// Lights one side in both ways, by frame and by glow. The other side loses its frame here, but
    /// fading its glow is left to the caller.
    /// </summary>
    private void Appear(bool bottom)
    {
        if (bottom)
        {
            SetHighlightBottomAvatar();
            PlayAppearAnimBottomBar();
        }
        else
        {
            SetHighlightUpperAvatar();
            PlayAppearAnimUpperBar();
        }
    }
}
