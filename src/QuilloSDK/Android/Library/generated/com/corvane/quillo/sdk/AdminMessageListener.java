// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public interface AdminMessageListener {
    void onAdminMessage(Quillo quillo, String message);
}
