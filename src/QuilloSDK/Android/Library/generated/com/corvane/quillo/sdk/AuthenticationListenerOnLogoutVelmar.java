// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public final class AuthenticationListenerOnLogoutVelmar extends com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter implements com.corvane.quillo.sdk.AuthenticationListener {
public AuthenticationListenerOnLogoutVelmar(int hashCode, com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO delegate) { super(hashCode, delegate); }
public com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO getDelegate() { return (com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO) delegate; }
public void onLogin(com.corvane.quillo.sdk.Quillo a0) {  }
public void onLoginError(com.corvane.quillo.sdk.Quillo a0, com.corvane.quillo.sdk.Error a1) {  }
public void onLogout(com.corvane.quillo.sdk.Quillo a0) { getDelegate().call(a0); }
}
