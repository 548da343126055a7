// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public interface AuthenticationListener {
    void onLogin(Quillo quillo);
    void onLoginError(Quillo quillo, Error error);
    void onLogout(Quillo quillo);
}
