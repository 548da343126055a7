// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO;

public final class RoomUserListenerOnUserEnterRoomVelmar extends Adapter implements Room.UserListener {
    public RoomUserListenerOnUserEnterRoomVelmar(int hashCode, DelegateCallbackOO delegate) { super(hashCode, delegate); }
    public DelegateCallbackOO getDelegate() { return (DelegateCallbackOO) delegate; }
    public void onUserEnterRoom(Room room, User user) { getDelegate().call(room, user); }
    public void onUserExitRoom(Room room, User user) { }
}
