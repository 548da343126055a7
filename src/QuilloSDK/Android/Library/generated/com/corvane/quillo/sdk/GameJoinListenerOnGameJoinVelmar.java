// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public final class GameJoinListenerOnGameJoinVelmar extends com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter implements com.corvane.quillo.sdk.GameJoinListener {
public GameJoinListenerOnGameJoinVelmar(int hashCode, com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOIO delegate) { super(hashCode, delegate); }
public com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOIO getDelegate() { return (com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOIO) delegate; }
public void onGameJoin(java.lang.Object a0, int a1, java.lang.String a2) { getDelegate().call(a0, a1, a2); }
}
