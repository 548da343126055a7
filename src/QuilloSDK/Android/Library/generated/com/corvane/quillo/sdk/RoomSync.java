// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSObject;
import java.util.Collection;
import sfs2x.client.core.BaseEvent;

public class RoomSync {
    public static void addUserListener(Room thizz, Room.UserListener userListener) { thizz.addUserListener(userListener); }
    public static boolean containsUserListener(Room thizz, Room.UserListener userListener) { return thizz.containsUserListener(userListener); }
    public static UserProfile.UpdateListener createUserProfileUpdateListener(Room thizz) { return thizz.createUserProfileUpdateListener(); }
    public static boolean equals(Room thizz, Object other) { return thizz.equals(other); }
    public static int getId(Room thizz) { return thizz.getId(); }
    public static Collection getJoinedUsers(Room thizz) { return thizz.getJoinedUsers(); }
    public static int getMaxUsers(Room thizz) { return thizz.getMaxUsers(); }
    public static String getName(Room thizz) { return thizz.getName(); }
    public static sfs2x.client.entities.Room getSfsRoom(Room thizz) { return thizz.getSfsRoom(); }
    public static User getUserById(Room thizz, int id) { return thizz.getUserById(id); }
    public static int hashCode(Room thizz) { return thizz.hashCode(); }
    public static void notify(Room thizz) { synchronized (thizz) { thizz.notify(); } }
    public static void notifyAll(Room thizz) { synchronized (thizz) { thizz.notifyAll(); } }
    public static void onSmartFoxExtensionRequest(Room thizz, String command, ISFSObject parameters) { thizz.onSmartFoxExtensionRequest(command, parameters); }
    public static void onSmartFoxRoomVariablesUpdate(Room thizz, BaseEvent baseEvent) { thizz.onSmartFoxRoomVariablesUpdate(baseEvent); }
    public static void onSmartFoxUserEnterRoom(Room thizz, sfs2x.client.entities.User user) { thizz.onSmartFoxUserEnterRoom(user); }
    public static void onSmartFoxUserExitRoom(Room thizz, sfs2x.client.entities.User user) { thizz.onSmartFoxUserExitRoom(user); }
    public static void removeUserListener(Room thizz, Room.UserListener userListener) { thizz.removeUserListener(userListener); }
    public static Collection toSFSUsersIds(Room thizz, Collection users) { return thizz.toSFSUsersIds(users); }
    public static String toString(Room thizz) { return thizz.toString(); }
}
