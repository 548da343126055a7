// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class LobbyRoom extends com.corvane.quillo.sdk.Room {
public LobbyRoom(com.corvane.quillo.sdk.Quillo a0, sfs2x.client.entities.Room a1) { super(null, null); }
public static java.lang.String GROUP_LOBBIES;
public static java.lang.String ROOM_VARIABLE_LOBBY;
public static java.lang.String ROOM_VARIABLE_OWNER;
public static java.lang.String ROOM_VARIABLE_STATE;
public void addStateListener(com.corvane.quillo.sdk.LobbyRoom.StateListener a0) { throw new UnsupportedOperationException(); }
public void cancel() { throw new UnsupportedOperationException(); }
public boolean containsStateListener(com.corvane.quillo.sdk.LobbyRoom.StateListener a0) { throw new UnsupportedOperationException(); }
public static sfs2x.client.requests.RoomSettings createRoomSettings(java.lang.String a0, java.lang.String a1, com.corvane.quillo.sdk.GameSettings a2, int a3) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.LobbyRoom.State getState() { throw new UnsupportedOperationException(); }
public boolean iAmHost() { throw new UnsupportedOperationException(); }
public void onSmartFoxRoomVariablesUpdate(sfs2x.client.core.BaseEvent a0) { throw new UnsupportedOperationException(); }
public void play() { throw new UnsupportedOperationException(); }
public void removeStateListener(com.corvane.quillo.sdk.LobbyRoom.StateListener a0) { throw new UnsupportedOperationException(); }
public void restart() { throw new UnsupportedOperationException(); }
public enum State { AUTOMATCHING, INVITING, READY;

}
public interface StateListener {
void onStateChange(com.corvane.quillo.sdk.LobbyRoom a0);
}
}
