// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO;

public final class AuthenticationListenerOnLoginErrorVelmar extends Adapter implements AuthenticationListener {
    public AuthenticationListenerOnLoginErrorVelmar(int hashCode, DelegateCallbackOO delegate) { super(hashCode, delegate); }
    public DelegateCallbackOO getDelegate() { return (DelegateCallbackOO) delegate; }
    public void onLogin(Quillo quillo) { }
    public void onLoginError(Quillo quillo, Error error) { getDelegate().call(quillo, error); }
    public void onLogout(Quillo quillo) { }
}
