// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSObject;
import java.util.Collection;
import sfs2x.client.core.BaseEvent;

public class GameRoomSync {
    public static void addCountdownListener(GameRoom thizz, GameRoom.CountdownListener countdownListener) { thizz.addCountdownListener(countdownListener); }
    public static void addMessageListener(GameRoom thizz, GameRoom.MessageListener messageListener) { thizz.addMessageListener(messageListener); }
    public static void addStateListener(GameRoom thizz, GameRoom.StateListener stateListener) { thizz.addStateListener(stateListener); }
    public static void addUserListener(GameRoom thizz, Room.UserListener userListener) { thizz.addUserListener(userListener); }
    public static void addUserResourcesLoadedListener(GameRoom thizz, GameRoom.UserResourcesLoadedListener userResourcesLoadedListener) { thizz.addUserResourcesLoadedListener(userResourcesLoadedListener); }
    public static boolean containsCountdownListener(GameRoom thizz, GameRoom.CountdownListener countdownListener) { return thizz.containsCountdownListener(countdownListener); }
    public static boolean containsMessageListener(GameRoom thizz, GameRoom.MessageListener messageListener) { return thizz.containsMessageListener(messageListener); }
    public static boolean containsStateListener(GameRoom thizz, GameRoom.StateListener stateListener) { return thizz.containsStateListener(stateListener); }
    public static boolean containsUserListener(GameRoom thizz, Room.UserListener userListener) { return thizz.containsUserListener(userListener); }
    public static boolean containsUserResourcesLoadedListener(GameRoom thizz, GameRoom.UserResourcesLoadedListener userResourcesLoadedListener) { return thizz.containsUserResourcesLoadedListener(userResourcesLoadedListener); }
    public static boolean equals(GameRoom thizz, Object other) { return thizz.equals(other); }
    public static Integer getCountdownValue(GameRoom thizz) { return thizz.getCountdownValue(); }
    public static int getId(GameRoom thizz) { return thizz.getId(); }
    public static Collection getJoinedUsers(GameRoom thizz) { return thizz.getJoinedUsers(); }
    public static int getMaxUsers(GameRoom thizz) { return thizz.getMaxUsers(); }
    public static String getName(GameRoom thizz) { return thizz.getName(); }
    public static User getStartingPlayer(GameRoom thizz) { return thizz.getStartingPlayer(); }
    public static GameRoom.State getState(GameRoom thizz) { return thizz.getState(); }
    public static User getUserById(GameRoom thizz, int id) { return thizz.getUserById(id); }
    public static int hashCode(GameRoom thizz) { return thizz.hashCode(); }
    public static boolean isMeStarts(GameRoom thizz) { return thizz.isMeStarts(); }
    public static boolean isUserResourcesLoaded(GameRoom thizz, User user) { return thizz.isUserResourcesLoaded(user); }
    public static void notify(GameRoom thizz) { synchronized (thizz) { thizz.notify(); } }
    public static void notifyAll(GameRoom thizz) { synchronized (thizz) { thizz.notifyAll(); } }
    public static void onSmartFoxExtensionRequest(GameRoom thizz, String command, ISFSObject parameters) { thizz.onSmartFoxExtensionRequest(command, parameters); }
    public static void onSmartFoxRoomVariablesUpdate(GameRoom thizz, BaseEvent baseEvent) { thizz.onSmartFoxRoomVariablesUpdate(baseEvent); }
    public static void removeCountdownListener(GameRoom thizz, GameRoom.CountdownListener countdownListener) { thizz.removeCountdownListener(countdownListener); }
    public static void removeMessageListener(GameRoom thizz, GameRoom.MessageListener messageListener) { thizz.removeMessageListener(messageListener); }
    public static void removeStateListener(GameRoom thizz, GameRoom.StateListener stateListener) { thizz.removeStateListener(stateListener); }
    public static void removeUserListener(GameRoom thizz, Room.UserListener userListener) { thizz.removeUserListener(userListener); }
    public static void removeUserResourcesLoadedListener(GameRoom thizz, GameRoom.UserResourcesLoadedListener userResourcesLoadedListener) { thizz.removeUserResourcesLoadedListener(userResourcesLoadedListener); }
    public static void sendMessage(GameRoom thizz, Data message) { thizz.sendMessage(message); }
    public static void sendMessage(GameRoom thizz, Data message, User recipient) { thizz.sendMessage(message, recipient); }
    public static void sendMessage(GameRoom thizz, Data message, Collection recipients) { thizz.sendMessage(message, recipients); }
    public static void sendPong(GameRoom thizz) { thizz.sendPong(); }
    public static void sendReady(GameRoom thizz) { thizz.sendReady(); }
    public static void setMyResourcesLoaded(GameRoom thizz) { thizz.setMyResourcesLoaded(); }
    public static String toString(GameRoom thizz) { return thizz.toString(); }
}
