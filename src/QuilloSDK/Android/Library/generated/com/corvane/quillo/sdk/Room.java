// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class Room {
public Room(com.corvane.quillo.sdk.Quillo a0, sfs2x.client.entities.Room a1) {  }
public static java.lang.String ROOM_VARIABLE_CLOSE_WHEN_OWNER_LEAVE;
public com.corvane.quillo.sdk.Quillo quillo;
public com.corvane.quillo.sdk.internal.utils.Listeners userListeners;
public com.corvane.quillo.sdk.UserProfile.UpdateListener userProfileUpdateListener;
public void addUserListener(com.corvane.quillo.sdk.Room.UserListener a0) { throw new UnsupportedOperationException(); }
public boolean containsUserListener(com.corvane.quillo.sdk.Room.UserListener a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.UserProfile.UpdateListener createUserProfileUpdateListener() { throw new UnsupportedOperationException(); }
public int getId() { throw new UnsupportedOperationException(); }
public java.util.Collection getJoinedUsers() { throw new UnsupportedOperationException(); }
public int getMaxUsers() { throw new UnsupportedOperationException(); }
public java.lang.String getName() { throw new UnsupportedOperationException(); }
public sfs2x.client.entities.Room getSfsRoom() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.User getUserById(int a0) { throw new UnsupportedOperationException(); }
public void onSmartFoxExtensionRequest(java.lang.String a0, com.smartfoxserver.v2.entities.data.ISFSObject a1) { throw new UnsupportedOperationException(); }
public void onSmartFoxRoomVariablesUpdate(sfs2x.client.core.BaseEvent a0) { throw new UnsupportedOperationException(); }
public void onSmartFoxUserEnterRoom(sfs2x.client.entities.User a0) { throw new UnsupportedOperationException(); }
public void onSmartFoxUserExitRoom(sfs2x.client.entities.User a0) { throw new UnsupportedOperationException(); }
public void removeUserListener(com.corvane.quillo.sdk.Room.UserListener a0) { throw new UnsupportedOperationException(); }
public java.util.Collection toSFSUsersIds(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public interface UserListener {
void onUserEnterRoom(com.corvane.quillo.sdk.Room a0, com.corvane.quillo.sdk.User a1);
void onUserExitRoom(com.corvane.quillo.sdk.Room a0, com.corvane.quillo.sdk.User a1);
}
}
