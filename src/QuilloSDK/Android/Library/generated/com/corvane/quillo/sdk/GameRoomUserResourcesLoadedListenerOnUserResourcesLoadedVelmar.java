// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO;

public final class GameRoomUserResourcesLoadedListenerOnUserResourcesLoadedVelmar extends Adapter implements GameRoom.UserResourcesLoadedListener {
    public GameRoomUserResourcesLoadedListenerOnUserResourcesLoadedVelmar(int hashCode, DelegateCallbackOO delegate) { super(hashCode, delegate); }
    public DelegateCallbackOO getDelegate() { return (DelegateCallbackOO) delegate; }
    public void onUserResourcesLoaded(GameRoom gameRoom, User user) { getDelegate().call(gameRoom, user); }
}
