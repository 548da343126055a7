// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class GameRoom extends com.corvane.quillo.sdk.Room {
public GameRoom(com.corvane.quillo.sdk.Quillo a0, sfs2x.client.entities.Room a1) { super(null, null); }
public static java.lang.String ROOM_VARIABLE_READY;
public static java.lang.String ROOM_VARIABLE_READY_COUNTER;
public static java.lang.String ROOM_VARIABLE_RESOURCES_LOADED;
public static java.lang.String ROOM_VARIABLE_RESOURCES_LOADED_PREFIX;
public static java.lang.String ROOM_VARIABLE_STARTING_PLAYER;
public static java.lang.String ROOM_VARIABLE_STATE;
public void addCountdownListener(com.corvane.quillo.sdk.GameRoom.CountdownListener a0) { throw new UnsupportedOperationException(); }
public void addMessageListener(com.corvane.quillo.sdk.GameRoom.MessageListener a0) { throw new UnsupportedOperationException(); }
public void addStateListener(com.corvane.quillo.sdk.GameRoom.StateListener a0) { throw new UnsupportedOperationException(); }
public void addUserResourcesLoadedListener(com.corvane.quillo.sdk.GameRoom.UserResourcesLoadedListener a0) { throw new UnsupportedOperationException(); }
public boolean containsCountdownListener(com.corvane.quillo.sdk.GameRoom.CountdownListener a0) { throw new UnsupportedOperationException(); }
public boolean containsMessageListener(com.corvane.quillo.sdk.GameRoom.MessageListener a0) { throw new UnsupportedOperationException(); }
public boolean containsStateListener(com.corvane.quillo.sdk.GameRoom.StateListener a0) { throw new UnsupportedOperationException(); }
public boolean containsUserResourcesLoadedListener(com.corvane.quillo.sdk.GameRoom.UserResourcesLoadedListener a0) { throw new UnsupportedOperationException(); }
public java.lang.Integer getCountdownValue() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.User getStartingPlayer() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.GameRoom.State getState() { throw new UnsupportedOperationException(); }
public boolean isMeStarts() { throw new UnsupportedOperationException(); }
public boolean isUserResourcesLoaded(com.corvane.quillo.sdk.User a0) { throw new UnsupportedOperationException(); }
public void onSmartFoxExtensionRequest(java.lang.String a0, com.smartfoxserver.v2.entities.data.ISFSObject a1) { throw new UnsupportedOperationException(); }
public void onSmartFoxRoomVariablesUpdate(sfs2x.client.core.BaseEvent a0) { throw new UnsupportedOperationException(); }
public void removeCountdownListener(com.corvane.quillo.sdk.GameRoom.CountdownListener a0) { throw new UnsupportedOperationException(); }
public void removeMessageListener(com.corvane.quillo.sdk.GameRoom.MessageListener a0) { throw new UnsupportedOperationException(); }
public void removeStateListener(com.corvane.quillo.sdk.GameRoom.StateListener a0) { throw new UnsupportedOperationException(); }
public void removeUserResourcesLoadedListener(com.corvane.quillo.sdk.GameRoom.UserResourcesLoadedListener a0) { throw new UnsupportedOperationException(); }
public void sendMessage(com.corvane.quillo.sdk.Data a0) { throw new UnsupportedOperationException(); }
public void sendMessage(com.corvane.quillo.sdk.Data a0, com.corvane.quillo.sdk.User a1) { throw new UnsupportedOperationException(); }
public void sendMessage(com.corvane.quillo.sdk.Data a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public void sendPong() { throw new UnsupportedOperationException(); }
public void sendReady() { throw new UnsupportedOperationException(); }
public void setMyResourcesLoaded() { throw new UnsupportedOperationException(); }
public enum State { WAITING_FOR_PLAYERS_READY, PLAYING, FINISHED;
public static com.corvane.quillo.sdk.GameRoom.State getSafelyFromId(java.lang.Integer a0) { throw new UnsupportedOperationException(); }
}
public interface CountdownListener {
void onTick(com.corvane.quillo.sdk.GameRoom a0);
}
public interface MessageListener {
void onMessage(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.Data a1, com.corvane.quillo.sdk.User a2);
}
public interface StateListener {
void onStateChange(com.corvane.quillo.sdk.GameRoom a0);
}
public interface UserResourcesLoadedListener {
void onUserResourcesLoaded(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.User a1);
}
}
