// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public enum UserState {
    AVAILABLE, INVISIBLE;
    public static UserState fromSfsState(String sfsState) { throw new UnsupportedOperationException("fromSfsState"); }
    public String getName() { throw new UnsupportedOperationException("getName"); }
}
