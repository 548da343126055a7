// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public final class GameRoomMessageListenerOnMessageVelmar extends com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter implements com.corvane.quillo.sdk.GameRoom.MessageListener {
public GameRoomMessageListenerOnMessageVelmar(int hashCode, com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOOO delegate) { super(hashCode, delegate); }
public com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOOO getDelegate() { return (com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOOO) delegate; }
public void onMessage(com.corvane.quillo.sdk.GameRoom a0, com.corvane.quillo.sdk.Data a1, com.corvane.quillo.sdk.User a2) { getDelegate().call(a0, a1, a2); }
}
