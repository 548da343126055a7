// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class GameRoomSync {
public static void addCountdownListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.GameRoom.CountdownListener a1) { a0.addCountdownListener(a1); }
public static void addMessageListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.GameRoom.MessageListener a1) { a0.addMessageListener(a1); }
public static void addStateListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.GameRoom.StateListener a1) { a0.addStateListener(a1); }
public static void addUserListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.Room.UserListener a1) { a0.addUserListener(a1); }
public static void addUserResourcesLoadedListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.GameRoom.UserResourcesLoadedListener a1) { a0.addUserResourcesLoadedListener(a1); }
public static boolean containsCountdownListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.GameRoom.CountdownListener a1) { return a0.containsCountdownListener(a1); }
public static boolean containsMessageListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.GameRoom.MessageListener a1) { return a0.containsMessageListener(a1); }
public static boolean containsStateListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.GameRoom.StateListener a1) { return a0.containsStateListener(a1); }
public static boolean containsUserListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.Room.UserListener a1) { return a0.containsUserListener(a1); }
public static boolean containsUserResourcesLoadedListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.GameRoom.UserResourcesLoadedListener a1) { return a0.containsUserResourcesLoadedListener(a1); }
public static boolean equals(com.corvane.quillo.sdk.GameRoom a0, java.lang.Object a1) { return a0.equals(a1); }
public static java.lang.Integer getCountdownValue(com.corvane.quillo.sdk.GameRoom a0) { return a0.getCountdownValue(); }
public static int getId(com.corvane.quillo.sdk.GameRoom a0) { return a0.getId(); }
public static java.util.Collection getJoinedUsers(com.corvane.quillo.sdk.GameRoom a0) { return a0.getJoinedUsers(); }
public static int getMaxUsers(com.corvane.quillo.sdk.GameRoom a0) { return a0.getMaxUsers(); }
public static java.lang.String getName(com.corvane.quillo.sdk.GameRoom a0) { return a0.getName(); }
public static com.corvane.quillo.sdk.User getStartingPlayer(com.corvane.quillo.sdk.GameRoom a0) { return a0.getStartingPlayer(); }
public static com.corvane.quillo.sdk.GameRoom.State getState(com.corvane.quillo.sdk.GameRoom a0) { return a0.getState(); }
public static com.corvane.quillo.sdk.User getUserById(com.corvane.quillo.sdk.GameRoom a0, int a1) { return a0.getUserById(a1); }
public static int hashCode(com.corvane.quillo.sdk.GameRoom a0) { return a0.hashCode(); }
public static boolean isMeStarts(com.corvane.quillo.sdk.GameRoom a0) { return a0.isMeStarts(); }
public static boolean isUserResourcesLoaded(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.User a1) { return a0.isUserResourcesLoaded(a1); }
public static void notify(com.corvane.quillo.sdk.GameRoom a0) { synchronized (a0) { a0.notify(); } }
public static void notifyAll(com.corvane.quillo.sdk.GameRoom a0) { synchronized (a0) { a0.notifyAll(); } }
public static void onSmartFoxExtensionRequest(com.corvane.quillo.sdk.GameRoom a0, java.lang.String a1, com.smartfoxserver.v2.entities.data.ISFSObject a2) { a0.onSmartFoxExtensionRequest(a1, a2); }
public static void onSmartFoxRoomVariablesUpdate(com.corvane.quillo.sdk.GameRoom a0, sfs2x.client.core.BaseEvent a1) { a0.onSmartFoxRoomVariablesUpdate(a1); }
public static void removeCountdownListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.GameRoom.CountdownListener a1) { a0.removeCountdownListener(a1); }
public static void removeMessageListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.GameRoom.MessageListener a1) { a0.removeMessageListener(a1); }
public static void removeStateListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.GameRoom.StateListener a1) { a0.removeStateListener(a1); }
public static void removeUserListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.Room.UserListener a1) { a0.removeUserListener(a1); }
public static void removeUserResourcesLoadedListener(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.GameRoom.UserResourcesLoadedListener a1) { a0.removeUserResourcesLoadedListener(a1); }
public static void sendMessage(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.Data a1) { a0.sendMessage(a1); }
public static void sendMessage(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.Data a1, com.corvane.quillo.sdk.User a2) { a0.sendMessage(a1, a2); }
public static void sendMessage(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.Data a1, java.util.Collection a2) { a0.sendMessage(a1, a2); }
public static void sendPong(com.corvane.quillo.sdk.GameRoom a0) { a0.sendPong(); }
public static void sendReady(com.corvane.quillo.sdk.GameRoom a0) { a0.sendReady(); }
public static void setMyResourcesLoaded(com.corvane.quillo.sdk.GameRoom a0) { a0.setMyResourcesLoaded(); }
public static java.lang.String toString(com.corvane.quillo.sdk.GameRoom a0) { return a0.toString(); }
}
