// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO;

public final class AuthenticationListenerOnLoginVelmar extends Adapter implements AuthenticationListener {
    public AuthenticationListenerOnLoginVelmar(int hashCode, DelegateCallbackO delegate) { super(hashCode, delegate); }
    public DelegateCallbackO getDelegate() { return (DelegateCallbackO) delegate; }
    public void onLogin(Quillo quillo) { getDelegate().call(quillo); }
    public void onLoginError(Quillo quillo, Error error) { }
    public void onLogout(Quillo quillo) { }
}
