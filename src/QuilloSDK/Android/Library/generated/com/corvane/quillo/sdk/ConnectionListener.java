// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public interface ConnectionListener {
void onConnection(com.corvane.quillo.sdk.Quillo a0);
void onConnectionFailed(com.corvane.quillo.sdk.Quillo a0);
void onConnectionLost(com.corvane.quillo.sdk.Quillo a0);
}
