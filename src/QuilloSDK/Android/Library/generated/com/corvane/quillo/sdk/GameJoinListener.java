// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public interface GameJoinListener {
    void onGameJoin(Object sender, int lobbyRoomId, String lobbyRoomPassword);
}
