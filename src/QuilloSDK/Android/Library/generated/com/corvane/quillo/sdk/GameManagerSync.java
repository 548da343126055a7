// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class GameManagerSync {
public static void addStateListener(com.corvane.quillo.sdk.GameManager a0, com.corvane.quillo.sdk.GameManager.StateListener a1) { a0.addStateListener(a1); }
public static void cancel(com.corvane.quillo.sdk.GameManager a0) { a0.cancel(); }
public static boolean containsStateListener(com.corvane.quillo.sdk.GameManager a0, com.corvane.quillo.sdk.GameManager.StateListener a1) { return a0.containsStateListener(a1); }
public static void createAndJoinLobby(com.corvane.quillo.sdk.GameManager a0, com.corvane.quillo.sdk.GameSettings a1) { a0.createAndJoinLobby(a1); }
public static boolean equals(com.corvane.quillo.sdk.GameManager a0, java.lang.Object a1) { return a0.equals(a1); }
public static com.corvane.quillo.sdk.GameRoom getGameRoom(com.corvane.quillo.sdk.GameManager a0) { return a0.getGameRoom(); }
public static com.corvane.quillo.sdk.internal.utils.UnanimousVoting getKeepAliveVoting(com.corvane.quillo.sdk.GameManager a0) { return a0.getKeepAliveVoting(); }
public static com.corvane.quillo.sdk.LobbyRoom getLobbyRoom(com.corvane.quillo.sdk.GameManager a0) { return a0.getLobbyRoom(); }
public static java.lang.String getLobbyRoomPassword(com.corvane.quillo.sdk.GameManager a0) { return a0.getLobbyRoomPassword(); }
public static com.corvane.quillo.sdk.Quillo getQuillo(com.corvane.quillo.sdk.GameManager a0) { return a0.getQuillo(); }
public static com.corvane.quillo.sdk.GameManager.State getState(com.corvane.quillo.sdk.GameManager a0) { return a0.getState(); }
public static int hashCode(com.corvane.quillo.sdk.GameManager a0) { return a0.hashCode(); }
public static void joinLobby(com.corvane.quillo.sdk.GameManager a0, int a1, java.lang.String a2) { a0.joinLobby(a1, a2); }
public static void notify(com.corvane.quillo.sdk.GameManager a0) { synchronized (a0) { a0.notify(); } }
public static void notifyAll(com.corvane.quillo.sdk.GameManager a0) { synchronized (a0) { a0.notifyAll(); } }
public static void removeStateListener(com.corvane.quillo.sdk.GameManager a0, com.corvane.quillo.sdk.GameManager.StateListener a1) { a0.removeStateListener(a1); }
public static void reset(com.corvane.quillo.sdk.GameManager a0) { a0.reset(); }
public static void startAutomatching(com.corvane.quillo.sdk.GameManager a0) { a0.startAutomatching(); }
public static java.lang.String toString(com.corvane.quillo.sdk.GameManager a0) { return a0.toString(); }
}
