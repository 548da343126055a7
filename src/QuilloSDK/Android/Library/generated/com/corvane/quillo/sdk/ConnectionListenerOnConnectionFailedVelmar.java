// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public final class ConnectionListenerOnConnectionFailedVelmar extends com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter implements com.corvane.quillo.sdk.ConnectionListener {
public ConnectionListenerOnConnectionFailedVelmar(int hashCode, com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO delegate) { super(hashCode, delegate); }
public com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO getDelegate() { return (com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO) delegate; }
public void onConnection(com.corvane.quillo.sdk.Quillo a0) {  }
public void onConnectionFailed(com.corvane.quillo.sdk.Quillo a0) { getDelegate().call(a0); }
public void onConnectionLost(com.corvane.quillo.sdk.Quillo a0) {  }
}
