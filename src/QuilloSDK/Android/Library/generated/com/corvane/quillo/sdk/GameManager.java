// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.utils.UnanimousVoting;

public class GameManager {
    public GameManager(Quillo quillo) { }
    public void addStateListener(GameManager.StateListener stateListener) { throw new UnsupportedOperationException(); }
    public void cancel() { throw new UnsupportedOperationException(); }
    public boolean containsStateListener(GameManager.StateListener stateListener) { throw new UnsupportedOperationException(); }
    public void createAndJoinLobby(GameSettings gameSettings) { throw new UnsupportedOperationException(); }
    public GameRoom getGameRoom() { throw new UnsupportedOperationException(); }
    public UnanimousVoting getKeepAliveVoting() { throw new UnsupportedOperationException(); }
    public LobbyRoom getLobbyRoom() { throw new UnsupportedOperationException(); }
    public String getLobbyRoomPassword() { throw new UnsupportedOperationException(); }
    public Quillo getQuillo() { throw new UnsupportedOperationException(); }
    public GameManager.State getState() { throw new UnsupportedOperationException(); }
    public void joinLobby(int lobbyRoomId, String lobbyRoomPassword) { throw new UnsupportedOperationException(); }
    public void removeStateListener(GameManager.StateListener stateListener) { throw new UnsupportedOperationException(); }
    public void reset() { throw new UnsupportedOperationException(); }
    public void startAutomatching() { throw new UnsupportedOperationException(); }

    public enum State {
        AUTOMATCHING, FINISHED, JOINING_LOBBY, LOBBY, NOT_AUTHENTICATED, NOT_CONNECTED, PLAYING, READY, WAITING_FOR_PLAYERS_READY;
    }

    public interface StateListener {
        void onStateEnter(GameManager gameManager, GameManager.State state);
        void onStateExit(GameManager gameManager, GameManager.State state);
    }
}
