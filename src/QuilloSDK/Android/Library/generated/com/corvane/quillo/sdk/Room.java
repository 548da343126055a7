// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.utils.Listeners;
import com.smartfoxserver.v2.entities.data.ISFSObject;
import java.util.Collection;
import sfs2x.client.core.BaseEvent;

public class Room {
    public static String ROOM_VARIABLE_CLOSE_WHEN_OWNER_LEAVE;
    public Quillo quillo;
    public Listeners userListeners;
    public UserProfile.UpdateListener userProfileUpdateListener;
    public Room(Quillo quillo, sfs2x.client.entities.Room room) { }
    public void addUserListener(Room.UserListener userListener) { throw new UnsupportedOperationException("addUserListener"); }
    public boolean containsUserListener(Room.UserListener userListener) { throw new UnsupportedOperationException("containsUserListener"); }
    public UserProfile.UpdateListener createUserProfileUpdateListener() { throw new UnsupportedOperationException("createUserProfileUpdateListener"); }
    public int getId() { throw new UnsupportedOperationException("getId"); }
    public Collection getJoinedUsers() { throw new UnsupportedOperationException("getJoinedUsers"); }
    public int getMaxUsers() { throw new UnsupportedOperationException("getMaxUsers"); }
    public String getName() { throw new UnsupportedOperationException("getName"); }
    public sfs2x.client.entities.Room getSfsRoom() { throw new UnsupportedOperationException("getSfsRoom"); }
    public User getUserById(int id) { throw new UnsupportedOperationException("getUserById"); }
    public void onSmartFoxExtensionRequest(String command, ISFSObject parameters) { throw new UnsupportedOperationException("onSmartFoxExtensionRequest"); }
    public void onSmartFoxRoomVariablesUpdate(BaseEvent baseEvent) { throw new UnsupportedOperationException("onSmartFoxRoomVariablesUpdate"); }
    public void onSmartFoxUserEnterRoom(sfs2x.client.entities.User user) { throw new UnsupportedOperationException("onSmartFoxUserEnterRoom"); }
    public void onSmartFoxUserExitRoom(sfs2x.client.entities.User user) { throw new UnsupportedOperationException("onSmartFoxUserExitRoom"); }
    public void removeUserListener(Room.UserListener userListener) { throw new UnsupportedOperationException("removeUserListener"); }
    public Collection toSFSUsersIds(Collection users) { throw new UnsupportedOperationException("toSFSUsersIds"); }

    public interface UserListener {
        void onUserEnterRoom(Room room, User user);
        void onUserExitRoom(Room room, User user);
    }
}
