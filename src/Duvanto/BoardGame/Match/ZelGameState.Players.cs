namespace QuilloZel;

/// <summary>What the state and the players' display records say together.</summary>
public partial class ZelGameState
{
    public int GetMyPlayerId(List<ZelGamePlayerInfo> gamePlayerInfos) => gamePlayerInfos.Find(info => info.mySelf)?.ID ?? -1;

    public PawnColor GetMyPawnColor(List<ZelGamePlayerInfo> gamePlayersInfos) =>
        gamePlayersInfos.Find(info => info.mySelf) is { } me ? ColorOf(me.ID) : PawnColor.UNDEFINED_PAWN;

    /// <summary>The place in the list of the local player, or of the first other one; -1 for none.</summary>
    public int GetPlayerIndex(List<ZelGamePlayerInfo> gamePlayersInfos, bool myIndex) =>
        gamePlayersInfos.FindIndex(info => info.mySelf == myIndex);

    public bool WinnerIsMe(List<ZelGamePlayerInfo> gamePlayersInfos) =>
        gamePlayersInfos.Find(info => info.mySelf) is { } me && me.ID == winnerId;

    /// <summary>Somebody at this device has won: of two people here either may.</summary>
    public bool WinnerIsHere(List<ZelGamePlayerInfo> gamePlayersInfos) =>
        result == ZelResult.WIN && (rulesSet.gameMode == GameMode.HOT_SEAT || WinnerIsMe(gamePlayersInfos));

    public string WinnerName(List<ZelGamePlayerInfo> gamePlayersInfos) =>
        result == ZelResult.WIN ? gamePlayersInfos.Find(info => info.ID == winnerId)?.name ?? "" : "";
}
