// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO;

public final class GameRoomStateListenerOnStateChangeVelmar extends Adapter implements GameRoom.StateListener {
    public GameRoomStateListenerOnStateChangeVelmar(int hashCode, DelegateCallbackO delegate) { super(hashCode, delegate); }
    public DelegateCallbackO getDelegate() { return (DelegateCallbackO) delegate; }
    public void onStateChange(GameRoom gameRoom) { getDelegate().call(gameRoom); }
}
