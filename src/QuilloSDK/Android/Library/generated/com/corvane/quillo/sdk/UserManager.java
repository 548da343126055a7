// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;

public class UserManager {
    public UserManager(Quillo quillo) { }
    public PendingResult findUser(String name, int first, int count) { throw new UnsupportedOperationException("findUser"); }
}
