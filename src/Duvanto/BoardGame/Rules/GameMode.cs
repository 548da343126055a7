namespace QuilloZel;

public enum GameMode
{
    /// <summary>One person against the computer.</summary>
    SINGLE_PLAYER = 0,

    /// <summary>Two people at one device.</summary>
    HOT_SEAT = 1,

    /// <summary>Online, through a game room.</summary>
    MULTI_PLAYER = 2,
}
