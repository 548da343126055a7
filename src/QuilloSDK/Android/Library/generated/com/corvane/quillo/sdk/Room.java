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
    public void addUserListener(Room.UserListener userListener) { throw new UnsupportedOperationException(); }
    public boolean containsUserListener(Room.UserListener userListener) { throw new UnsupportedOperationException(); }
    public UserProfile.UpdateListener createUserProfileUpdateListener() { throw new UnsupportedOperationException(); }
    public int getId() { throw new UnsupportedOperationException(); }
    public Collection getJoinedUsers() { throw new UnsupportedOperationException(); }
    public int getMaxUsers() { throw new UnsupportedOperationException(); }
    public String getName() { throw new UnsupportedOperationException(); }
    public sfs2x.client.entities.Room getSfsRoom() { throw new UnsupportedOperationException(); }
    public User getUserById(int id) { throw new UnsupportedOperationException(); }
    public void onSmartFoxExtensionRequest(String command, ISFSObject parameters) { throw new UnsupportedOperationException(); }
    public void onSmartFoxRoomVariablesUpdate(BaseEvent baseEvent) { throw new UnsupportedOperationException(); }
    public void onSmartFoxUserEnterRoom(sfs2x.client.entities.User user) { throw new UnsupportedOperationException(); }
    public void onSmartFoxUserExitRoom(sfs2x.client.entities.User user) { throw new UnsupportedOperationException(); }
    public void removeUserListener(Room.UserListener userListener) { throw new UnsupportedOperationException(); }
    public Collection toSFSUsersIds(Collection users) { throw new UnsupportedOperationException(); }

    public interface UserListener {
        void onUserEnterRoom(Room room, User user);
        void onUserExitRoom(Room room, User user);
    }
}
