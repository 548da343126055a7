// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class RoomManager {
    public RoomManager(Quillo quillo) { }
    public void addRoomListener(RoomManager.RoomListener roomListener) { throw new UnsupportedOperationException("addRoomListener"); }
    public boolean containsRoomListener(RoomManager.RoomListener roomListener) { throw new UnsupportedOperationException("containsRoomListener"); }
    public void createAndJoinLobbyRoom(String name, String password, GameSettings gameSettings) { throw new UnsupportedOperationException("createAndJoinLobbyRoom"); }
    public Room getRoomById(int id) { throw new UnsupportedOperationException("getRoomById"); }
    public void joinLobbyRoom(int lobbyRoomId, String lobbyRoomPassword) { throw new UnsupportedOperationException("joinLobbyRoom"); }
    public void leaveRoom(Room room) { throw new UnsupportedOperationException("leaveRoom"); }
    public void removeRoomListener(RoomManager.RoomListener roomListener) { throw new UnsupportedOperationException("removeRoomListener"); }

    public interface RoomListener {
        void onRoomJoin(RoomManager roomManager, Room room);
        void onRoomJoinError(RoomManager roomManager, Error error);
        void onRoomLeave(RoomManager roomManager, Room room);
    }
}
