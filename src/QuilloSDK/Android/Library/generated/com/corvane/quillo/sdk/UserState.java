// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public enum UserState { AVAILABLE, INVISIBLE;
public static com.corvane.quillo.sdk.UserState fromSfsState(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.String getName() { throw new UnsupportedOperationException(); }
}
