// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.utils.UnanimousVoting;

public class GameManagerSync {
    public static void addStateListener(GameManager thizz, GameManager.StateListener stateListener) { thizz.addStateListener(stateListener); }
    public static void cancel(GameManager thizz) { thizz.cancel(); }
    public static boolean containsStateListener(GameManager thizz, GameManager.StateListener stateListener) { return thizz.containsStateListener(stateListener); }
    public static void createAndJoinLobby(GameManager thizz, GameSettings gameSettings) { thizz.createAndJoinLobby(gameSettings); }
    public static boolean equals(GameManager thizz, Object other) { return thizz.equals(other); }
    public static GameRoom getGameRoom(GameManager thizz) { return thizz.getGameRoom(); }
    public static UnanimousVoting getKeepAliveVoting(GameManager thizz) { return thizz.getKeepAliveVoting(); }
    public static LobbyRoom getLobbyRoom(GameManager thizz) { return thizz.getLobbyRoom(); }
    public static String getLobbyRoomPassword(GameManager thizz) { return thizz.getLobbyRoomPassword(); }
    public static Quillo getQuillo(GameManager thizz) { return thizz.getQuillo(); }
    public static GameManager.State getState(GameManager thizz) { return thizz.getState(); }
    public static int hashCode(GameManager thizz) { return thizz.hashCode(); }
    public static void joinLobby(GameManager thizz, int lobbyRoomId, String lobbyRoomPassword) { thizz.joinLobby(lobbyRoomId, lobbyRoomPassword); }
    public static void notify(GameManager thizz) { synchronized (thizz) { thizz.notify(); } }
    public static void notifyAll(GameManager thizz) { synchronized (thizz) { thizz.notifyAll(); } }
    public static void removeStateListener(GameManager thizz, GameManager.StateListener stateListener) { thizz.removeStateListener(stateListener); }
    public static void reset(GameManager thizz) { thizz.reset(); }
    public static void startAutomatching(GameManager thizz) { thizz.startAutomatching(); }
    public static String toString(GameManager thizz) { return thizz.toString(); }
}
