namespace QuilloZel;

/// <summary>Hears what the person does on the game screen. The screen passes itself with every call.</summary>
public interface IEventListener
{
    /// <summary>A cell was touched: row <paramref name="x"/>, column <paramref name="y"/>.</summary>
    void onMove(ZelGameUI gameUI, int x, int y);

    /// <summary>A drag from one cell to another.</summary>
    void onLongMove(ZelGameUI gameUI, int indexFrom, int indexTarget);

    void onUndo(ZelGameUI gameUI);

    /// <summary>The delayed answer to <see cref="ZelGameUI.OnNotifyStateWithDelay"/>.</summary>
    void onNotifyState(ZelGameUI gameUI);

    /// <summary>The person leaves the match, to the main menu or for a new match.</summary>
    void onQuit(ZelGameUI? gameUI, bool isMenuExit);

    /// <summary>The screen has shown a finished match to its end.</summary>
    void onGameFinished(ZelGameUI gameUI);

    /// <summary>The local player's time ran out.</summary>
    void onTimeIsFinished(ZelGameUI gameUI);

    /// <summary>The answer to the opponent's draw offer.</summary>
    void onDrawDialogButton(ZelGameUI gameUI, bool isOkBtn);

    void onOfferDraw(ZelGameUI gameUI);

    /// <summary>The person confirmed that it must pass.</summary>
    void onMustPass(ZelGameUI gameUI);
}
