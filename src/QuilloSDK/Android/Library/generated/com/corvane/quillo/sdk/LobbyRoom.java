// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import sfs2x.client.core.BaseEvent;
import sfs2x.client.requests.RoomSettings;

public class LobbyRoom extends Room {
    public static String GROUP_LOBBIES;
    public static String ROOM_VARIABLE_LOBBY;
    public static String ROOM_VARIABLE_OWNER;
    public static String ROOM_VARIABLE_STATE;
    public LobbyRoom(Quillo quillo, sfs2x.client.entities.Room room) { super(null, null); }
    public void addStateListener(LobbyRoom.StateListener stateListener) { throw new UnsupportedOperationException("addStateListener"); }
    public void cancel() { throw new UnsupportedOperationException("cancel"); }
    public boolean containsStateListener(LobbyRoom.StateListener stateListener) { throw new UnsupportedOperationException("containsStateListener"); }
    public static RoomSettings createRoomSettings(String name, String password, GameSettings gameSettings, int ownerId) { throw new UnsupportedOperationException("createRoomSettings"); }
    public LobbyRoom.State getState() { throw new UnsupportedOperationException("getState"); }
    public boolean iAmHost() { throw new UnsupportedOperationException("iAmHost"); }
    public void onSmartFoxRoomVariablesUpdate(BaseEvent baseEvent) { throw new UnsupportedOperationException("onSmartFoxRoomVariablesUpdate"); }
    public void play() { throw new UnsupportedOperationException("play"); }
    public void removeStateListener(LobbyRoom.StateListener stateListener) { throw new UnsupportedOperationException("removeStateListener"); }
    public void restart() { throw new UnsupportedOperationException("restart"); }

    public enum State {
        AUTOMATCHING, INVITING, READY;
    }

    public interface StateListener {
        void onStateChange(LobbyRoom lobbyRoom);
    }
}
