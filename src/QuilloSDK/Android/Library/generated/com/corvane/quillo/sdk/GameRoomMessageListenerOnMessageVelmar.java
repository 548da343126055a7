// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOOO;

public final class GameRoomMessageListenerOnMessageVelmar extends Adapter implements GameRoom.MessageListener {
    public GameRoomMessageListenerOnMessageVelmar(int hashCode, DelegateCallbackOOO delegate) { super(hashCode, delegate); }
    public DelegateCallbackOOO getDelegate() { return (DelegateCallbackOOO) delegate; }
    public void onMessage(GameRoom gameRoom, Data message, User user) { getDelegate().call(gameRoom, message, user); }
}
