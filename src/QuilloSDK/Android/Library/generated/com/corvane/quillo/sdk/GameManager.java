// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.utils.UnanimousVoting;

public class GameManager {
    public GameManager(Quillo quillo) { }
    public void addStateListener(GameManager.StateListener stateListener) { throw new UnsupportedOperationException("addStateListener"); }
    public void cancel() { throw new UnsupportedOperationException("cancel"); }
    public boolean containsStateListener(GameManager.StateListener stateListener) { throw new UnsupportedOperationException("containsStateListener"); }
    public void createAndJoinLobby(GameSettings gameSettings) { throw new UnsupportedOperationException("createAndJoinLobby"); }
    public GameRoom getGameRoom() { throw new UnsupportedOperationException("getGameRoom"); }
    public UnanimousVoting getKeepAliveVoting() { throw new UnsupportedOperationException("getKeepAliveVoting"); }
    public LobbyRoom getLobbyRoom() { throw new UnsupportedOperationException("getLobbyRoom"); }
    public String getLobbyRoomPassword() { throw new UnsupportedOperationException("getLobbyRoomPassword"); }
    public Quillo getQuillo() { throw new UnsupportedOperationException("getQuillo"); }
    public GameManager.State getState() { throw new UnsupportedOperationException("getState"); }
    public void joinLobby(int lobbyRoomId, String lobbyRoomPassword) { throw new UnsupportedOperationException("joinLobby"); }
    public void removeStateListener(GameManager.StateListener stateListener) { throw new UnsupportedOperationException("removeStateListener"); }
    public void reset() { throw new UnsupportedOperationException("reset"); }
    public void startAutomatching() { throw new UnsupportedOperationException("startAutomatching"); }

    public enum State {
        AUTOMATCHING, FINISHED, JOINING_LOBBY, LOBBY, NOT_AUTHENTICATED, NOT_CONNECTED, PLAYING, READY, WAITING_FOR_PLAYERS_READY;
    }

    public interface StateListener {
        void onStateEnter(GameManager gameManager, GameManager.State state);
        void onStateExit(GameManager gameManager, GameManager.State state);
    }
}
