// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class UserManager {
public UserManager(com.corvane.quillo.sdk.Quillo a0) {  }
public com.corvane.quillo.sdk.pendingresult.PendingResult findUser(java.lang.String a0, int a1, int a2) { throw new UnsupportedOperationException(); }
}
