// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public final class GameCreateListenerOnGameCreateVelmar extends com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter implements com.corvane.quillo.sdk.GameCreateListener {
public GameCreateListenerOnGameCreateVelmar(int hashCode, com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO delegate) { super(hashCode, delegate); }
public com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO getDelegate() { return (com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO) delegate; }
public void onGameCreate(java.lang.Object a0, java.util.List a1) { getDelegate().call(a0, a1); }
}
