// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public final class RoomUserListenerOnUserExitRoomVelmar extends com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter implements com.corvane.quillo.sdk.Room.UserListener {
public RoomUserListenerOnUserExitRoomVelmar(int hashCode, com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO delegate) { super(hashCode, delegate); }
public com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO getDelegate() { return (com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO) delegate; }
public void onUserEnterRoom(com.corvane.quillo.sdk.Room a0, com.corvane.quillo.sdk.User a1) {  }
public void onUserExitRoom(com.corvane.quillo.sdk.Room a0, com.corvane.quillo.sdk.User a1) { getDelegate().call(a0, a1); }
}
