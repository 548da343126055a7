// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSObject;
import java.util.Collection;
import sfs2x.client.core.BaseEvent;

public class GameRoom extends Room {
    public static String ROOM_VARIABLE_READY;
    public static String ROOM_VARIABLE_READY_COUNTER;
    public static String ROOM_VARIABLE_RESOURCES_LOADED;
    public static String ROOM_VARIABLE_RESOURCES_LOADED_PREFIX;
    public static String ROOM_VARIABLE_STARTING_PLAYER;
    public static String ROOM_VARIABLE_STATE;
    public GameRoom(Quillo quillo, sfs2x.client.entities.Room room) { super(null, null); }
    public void addCountdownListener(GameRoom.CountdownListener countdownListener) { throw new UnsupportedOperationException("addCountdownListener"); }
    public void addMessageListener(GameRoom.MessageListener messageListener) { throw new UnsupportedOperationException("addMessageListener"); }
    public void addStateListener(GameRoom.StateListener stateListener) { throw new UnsupportedOperationException("addStateListener"); }
    public void addUserResourcesLoadedListener(GameRoom.UserResourcesLoadedListener userResourcesLoadedListener) { throw new UnsupportedOperationException("addUserResourcesLoadedListener"); }
    public boolean containsCountdownListener(GameRoom.CountdownListener countdownListener) { throw new UnsupportedOperationException("containsCountdownListener"); }
    public boolean containsMessageListener(GameRoom.MessageListener messageListener) { throw new UnsupportedOperationException("containsMessageListener"); }
    public boolean containsStateListener(GameRoom.StateListener stateListener) { throw new UnsupportedOperationException("containsStateListener"); }
    public boolean containsUserResourcesLoadedListener(GameRoom.UserResourcesLoadedListener userResourcesLoadedListener) { throw new UnsupportedOperationException("containsUserResourcesLoadedListener"); }
    public Integer getCountdownValue() { throw new UnsupportedOperationException("getCountdownValue"); }
    public User getStartingPlayer() { throw new UnsupportedOperationException("getStartingPlayer"); }
    public GameRoom.State getState() { throw new UnsupportedOperationException("getState"); }
    public boolean isMeStarts() { throw new UnsupportedOperationException("isMeStarts"); }
    public boolean isUserResourcesLoaded(User user) { throw new UnsupportedOperationException("isUserResourcesLoaded"); }
    public void onSmartFoxExtensionRequest(String command, ISFSObject parameters) { throw new UnsupportedOperationException("onSmartFoxExtensionRequest"); }
    public void onSmartFoxRoomVariablesUpdate(BaseEvent baseEvent) { throw new UnsupportedOperationException("onSmartFoxRoomVariablesUpdate"); }
    public void removeCountdownListener(GameRoom.CountdownListener countdownListener) { throw new UnsupportedOperationException("removeCountdownListener"); }
    public void removeMessageListener(GameRoom.MessageListener messageListener) { throw new UnsupportedOperationException("removeMessageListener"); }
    public void removeStateListener(GameRoom.StateListener stateListener) { throw new UnsupportedOperationException("removeStateListener"); }
    public void removeUserResourcesLoadedListener(GameRoom.UserResourcesLoadedListener userResourcesLoadedListener) { throw new UnsupportedOperationException("removeUserResourcesLoadedListener"); }
    public void sendMessage(Data message) { throw new UnsupportedOperationException("sendMessage"); }
    public void sendMessage(Data message, User recipient) { throw new UnsupportedOperationException("sendMessage"); }
    public void sendMessage(Data message, Collection recipients) { throw new UnsupportedOperationException("sendMessage"); }
    public void sendPong() { throw new UnsupportedOperationException("sendPong"); }
    public void sendReady() { throw new UnsupportedOperationException("sendReady"); }
    public void setMyResourcesLoaded() { throw new UnsupportedOperationException("setMyResourcesLoaded"); }

    public enum State {
        WAITING_FOR_PLAYERS_READY, PLAYING, FINISHED;
        public static GameRoom.State getSafelyFromId(Integer id) { throw new UnsupportedOperationException("getSafelyFromId"); }
    }

    public interface CountdownListener {
        void onTick(GameRoom gameRoom);
    }

    public interface MessageListener {
        void onMessage(GameRoom gameRoom, Data message, User user);
    }

    public interface StateListener {
        void onStateChange(GameRoom gameRoom);
    }

    public interface UserResourcesLoadedListener {
        void onUserResourcesLoaded(GameRoom gameRoom, User user);
    }
}
