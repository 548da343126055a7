// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOIO;

public final class GameJoinListenerOnGameJoinVelmar extends Adapter implements GameJoinListener {
    public GameJoinListenerOnGameJoinVelmar(int hashCode, DelegateCallbackOIO delegate) { super(hashCode, delegate); }
    public DelegateCallbackOIO getDelegate() { return (DelegateCallbackOIO) delegate; }
    public void onGameJoin(Object sender, int lobbyRoomId, String lobbyRoomPassword) { getDelegate().call(sender, lobbyRoomId, lobbyRoomPassword); }
}
