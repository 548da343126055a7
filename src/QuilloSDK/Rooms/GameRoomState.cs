/*
 * Names the phases of a match, which GameRoom.State passes on from the platform.
 */
namespace QuilloSDK;

public enum GameRoomState { WaitingForPlayersReady, Playing, Finished }
