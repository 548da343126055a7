// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class RoomManager {
public RoomManager(com.corvane.quillo.sdk.Quillo a0) {  }
public void addRoomListener(com.corvane.quillo.sdk.RoomManager.RoomListener a0) { throw new UnsupportedOperationException(); }
public boolean containsRoomListener(com.corvane.quillo.sdk.RoomManager.RoomListener a0) { throw new UnsupportedOperationException(); }
public void createAndJoinLobbyRoom(java.lang.String a0, java.lang.String a1, com.corvane.quillo.sdk.GameSettings a2) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.Room getRoomById(int a0) { throw new UnsupportedOperationException(); }
public void joinLobbyRoom(int a0, java.lang.String a1) { throw new UnsupportedOperationException(); }
public void leaveRoom(com.corvane.quillo.sdk.Room a0) { throw new UnsupportedOperationException(); }
public void removeRoomListener(com.corvane.quillo.sdk.RoomManager.RoomListener a0) { throw new UnsupportedOperationException(); }
public interface RoomListener {
void onRoomJoin(com.corvane.quillo.sdk.RoomManager a0, com.corvane.quillo.sdk.Room a1);
void onRoomJoinError(com.corvane.quillo.sdk.RoomManager a0, com.corvane.quillo.sdk.Error a1);
void onRoomLeave(com.corvane.quillo.sdk.RoomManager a0, com.corvane.quillo.sdk.Room a1);
}
}
