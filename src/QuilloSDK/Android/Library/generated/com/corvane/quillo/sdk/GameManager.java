// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class GameManager {
public GameManager(com.corvane.quillo.sdk.Quillo a0) {  }
public void addStateListener(com.corvane.quillo.sdk.GameManager.StateListener a0) { throw new UnsupportedOperationException(); }
public void cancel() { throw new UnsupportedOperationException(); }
public boolean containsStateListener(com.corvane.quillo.sdk.GameManager.StateListener a0) { throw new UnsupportedOperationException(); }
public void createAndJoinLobby(com.corvane.quillo.sdk.GameSettings a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.GameRoom getGameRoom() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.internal.utils.UnanimousVoting getKeepAliveVoting() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.LobbyRoom getLobbyRoom() { throw new UnsupportedOperationException(); }
public java.lang.String getLobbyRoomPassword() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.Quillo getQuillo() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.GameManager.State getState() { throw new UnsupportedOperationException(); }
public void joinLobby(int a0, java.lang.String a1) { throw new UnsupportedOperationException(); }
public void removeStateListener(com.corvane.quillo.sdk.GameManager.StateListener a0) { throw new UnsupportedOperationException(); }
public void reset() { throw new UnsupportedOperationException(); }
public void startAutomatching() { throw new UnsupportedOperationException(); }
public enum State { AUTOMATCHING, FINISHED, JOINING_LOBBY, LOBBY, NOT_AUTHENTICATED, NOT_CONNECTED, PLAYING, READY, WAITING_FOR_PLAYERS_READY;

}
public interface StateListener {
void onStateEnter(com.corvane.quillo.sdk.GameManager a0, com.corvane.quillo.sdk.GameManager.State a1);
void onStateExit(com.corvane.quillo.sdk.GameManager a0, com.corvane.quillo.sdk.GameManager.State a1);
}
}
