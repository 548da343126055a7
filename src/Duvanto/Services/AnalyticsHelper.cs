namespace Duvanto;

/// <summary>What the game tells the analytics services about its matches. Nothing is told while there is no instance.</summary>
public abstract class AnalyticsHelper : Component
{
    /// <summary>What asked for a new match.</summary>
    public enum GameStartRequest
    {
        BUTTON_MAIN_MENU = 0,
        BUTTON_IN_GAME = 1,
        BUTTON_SUMMARY = 2,
        QUILLO_CREATE = 3,
        QUILLO_JOIN = 4,
        BUTTON_TUTORIAL = 5,
    }

    /// <summary>How the game was shared.</summary>
    public enum SocialType
    {
        INVITE_MAIL = 0,
        INVITE_FACEBOOK = 1,
        SHARE_FACEBOOK = 2,
        TWITTER = 3,
        INSTAGRAM = 4,
        WHATSAPP = 5,
        IMESSAGE = 6,
        TELEGRAM = 7,
        LINE = 8,
    }

    private static readonly PerRun<AnalyticsHelper> registered = new();

    public static AnalyticsHelper? instance
    {
        get => registered.Value;
        protected set => registered.Value = value;
    }

    public abstract void LogNewGameRequest(GameMode gameMode, GameStartRequest gameRequest);

    public abstract void LogSocialActivity(SocialType invitationRequestType);

    public abstract void LogGameStarted(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState);

    public abstract void LogGamePrefsAtGameStarted();

    public abstract void LogInternetConnectionAtGameStart(bool internetConnnection);

    public abstract void LogSoundIsOnAtGameStarted(bool phoneVolume);

    public abstract void LogSoundIsOffAtGameStarted(bool phoneVolume);

    public abstract bool LogFirstGameStarted();

    public abstract bool LogSecondGameStarted();

    public abstract bool LogFirstGameActuallyPlayedAndFinished();

    public abstract void LogGameFinished(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState);

    public abstract void LogSingleGameEnd(bool playerWon, string cpuDifficulty);

    public abstract void LogOnlineGameEnd(bool playerWon, bool gameEndByDisconnect);

    public abstract void LogAppsflyerGameEnd(ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos);

    public abstract void LogGameOverBeforeStart(ZelGameState gameState);

    public abstract void LogDrawOfferRequest(int number);

    public abstract void LogDrawOfferReply(bool isAccepted);
}
