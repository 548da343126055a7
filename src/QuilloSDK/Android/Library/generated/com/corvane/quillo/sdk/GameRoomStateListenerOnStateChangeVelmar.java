// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public final class GameRoomStateListenerOnStateChangeVelmar extends com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter implements com.corvane.quillo.sdk.GameRoom.StateListener {
public GameRoomStateListenerOnStateChangeVelmar(int hashCode, com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO delegate) { super(hashCode, delegate); }
public com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO getDelegate() { return (com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO) delegate; }
public void onStateChange(com.corvane.quillo.sdk.GameRoom a0) { getDelegate().call(a0); }
}
