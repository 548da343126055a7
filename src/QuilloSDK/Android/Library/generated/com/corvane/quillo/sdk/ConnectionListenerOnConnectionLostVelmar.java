// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO;

public final class ConnectionListenerOnConnectionLostVelmar extends Adapter implements ConnectionListener {
    public ConnectionListenerOnConnectionLostVelmar(int hashCode, DelegateCallbackO delegate) { super(hashCode, delegate); }
    public DelegateCallbackO getDelegate() { return (DelegateCallbackO) delegate; }
    public void onConnection(Quillo quillo) { }
    public void onConnectionFailed(Quillo quillo) { }
    public void onConnectionLost(Quillo quillo) { getDelegate().call(quillo); }
}
