// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public interface ConnectionListener {
    void onConnection(Quillo quillo);
    void onConnectionFailed(Quillo quillo);
    void onConnectionLost(Quillo quillo);
}
