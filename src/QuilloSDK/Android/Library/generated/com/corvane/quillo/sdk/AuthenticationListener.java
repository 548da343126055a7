// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public interface AuthenticationListener {
void onLogin(com.corvane.quillo.sdk.Quillo a0);
void onLoginError(com.corvane.quillo.sdk.Quillo a0, com.corvane.quillo.sdk.Error a1);
void onLogout(com.corvane.quillo.sdk.Quillo a0);
}
