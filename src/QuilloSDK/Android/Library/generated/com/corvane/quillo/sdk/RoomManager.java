// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class RoomManager {
    public RoomManager(Quillo quillo) { }
    public void addRoomListener(RoomManager.RoomListener roomListener) { throw new UnsupportedOperationException(); }
    public boolean containsRoomListener(RoomManager.RoomListener roomListener) { throw new UnsupportedOperationException(); }
    public void createAndJoinLobbyRoom(String name, String password, GameSettings gameSettings) { throw new UnsupportedOperationException(); }
    public Room getRoomById(int id) { throw new UnsupportedOperationException(); }
    public void joinLobbyRoom(int lobbyRoomId, String lobbyRoomPassword) { throw new UnsupportedOperationException(); }
    public void leaveRoom(Room room) { throw new UnsupportedOperationException(); }
    public void removeRoomListener(RoomManager.RoomListener roomListener) { throw new UnsupportedOperationException(); }

    public interface RoomListener {
        void onRoomJoin(RoomManager roomManager, Room room);
        void onRoomJoinError(RoomManager roomManager, Error error);
        void onRoomLeave(RoomManager roomManager, Room room);
    }
}
