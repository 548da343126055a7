// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class RoomSync {
public static void addUserListener(com.corvane.quillo.sdk.Room a0, com.corvane.quillo.sdk.Room.UserListener a1) { a0.addUserListener(a1); }
public static boolean containsUserListener(com.corvane.quillo.sdk.Room a0, com.corvane.quillo.sdk.Room.UserListener a1) { return a0.containsUserListener(a1); }
public static com.corvane.quillo.sdk.UserProfile.UpdateListener createUserProfileUpdateListener(com.corvane.quillo.sdk.Room a0) { return a0.createUserProfileUpdateListener(); }
public static boolean equals(com.corvane.quillo.sdk.Room a0, java.lang.Object a1) { return a0.equals(a1); }
public static int getId(com.corvane.quillo.sdk.Room a0) { return a0.getId(); }
public static java.util.Collection getJoinedUsers(com.corvane.quillo.sdk.Room a0) { return a0.getJoinedUsers(); }
public static int getMaxUsers(com.corvane.quillo.sdk.Room a0) { return a0.getMaxUsers(); }
public static java.lang.String getName(com.corvane.quillo.sdk.Room a0) { return a0.getName(); }
public static sfs2x.client.entities.Room getSfsRoom(com.corvane.quillo.sdk.Room a0) { return a0.getSfsRoom(); }
public static com.corvane.quillo.sdk.User getUserById(com.corvane.quillo.sdk.Room a0, int a1) { return a0.getUserById(a1); }
public static int hashCode(com.corvane.quillo.sdk.Room a0) { return a0.hashCode(); }
public static void notify(com.corvane.quillo.sdk.Room a0) { synchronized (a0) { a0.notify(); } }
public static void notifyAll(com.corvane.quillo.sdk.Room a0) { synchronized (a0) { a0.notifyAll(); } }
public static void onSmartFoxExtensionRequest(com.corvane.quillo.sdk.Room a0, java.lang.String a1, com.smartfoxserver.v2.entities.data.ISFSObject a2) { a0.onSmartFoxExtensionRequest(a1, a2); }
public static void onSmartFoxRoomVariablesUpdate(com.corvane.quillo.sdk.Room a0, sfs2x.client.core.BaseEvent a1) { a0.onSmartFoxRoomVariablesUpdate(a1); }
public static void onSmartFoxUserEnterRoom(com.corvane.quillo.sdk.Room a0, sfs2x.client.entities.User a1) { a0.onSmartFoxUserEnterRoom(a1); }
public static void onSmartFoxUserExitRoom(com.corvane.quillo.sdk.Room a0, sfs2x.client.entities.User a1) { a0.onSmartFoxUserExitRoom(a1); }
public static void removeUserListener(com.corvane.quillo.sdk.Room a0, com.corvane.quillo.sdk.Room.UserListener a1) { a0.removeUserListener(a1); }
public static java.util.Collection toSFSUsersIds(com.corvane.quillo.sdk.Room a0, java.util.Collection a1) { return a0.toSFSUsersIds(a1); }
public static java.lang.String toString(com.corvane.quillo.sdk.Room a0) { return a0.toString(); }
}
