namespace QuilloZel;

/// <summary>The game screen as the human players see it.</summary>
public interface ZelGameUI
{
    /// <summary>
    /// Shows a state, of which the screen takes a copy. The first one sets up the board; each later one animates its last action.
    /// </summary>
    void ShowGameState(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState);

    /// <summary>Starts the end of the match, after 0.3 s.</summary>
    void FinishGame(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState);

    /// <summary>The opponent of an online match has left.</summary>
    void FinishAtOppLeft(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState, bool isMenuExit);

    /// <summary>Leaves the screen, to the main menu or for a new match. Without a state no match had begun.</summary>
    void Quit(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState? gameState, bool isMenuExit);

    /// <summary>Lets the local player act: from now on its input reaches the listener.</summary>
    void PerformMove();

    /// <summary>Calls <see cref="IEventListener.onNotifyState"/> after 1 to 2 s.</summary>
    void OnNotifyStateWithDelay();

    /// <summary>Routes the person's input to this listener, or to nobody.</summary>
    void SetEventListener(IEventListener? listener);
}
