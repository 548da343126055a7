// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public final class GameRoomUserResourcesLoadedListenerOnUserResourcesLoadedVelmar extends com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter implements com.corvane.quillo.sdk.GameRoom.UserResourcesLoadedListener {
public GameRoomUserResourcesLoadedListenerOnUserResourcesLoadedVelmar(int hashCode, com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO delegate) { super(hashCode, delegate); }
public com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO getDelegate() { return (com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO) delegate; }
public void onUserResourcesLoaded(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.User a1) { getDelegate().call(a0, a1); }
}
