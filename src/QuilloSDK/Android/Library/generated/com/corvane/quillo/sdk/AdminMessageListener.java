// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public interface AdminMessageListener {
void onAdminMessage(com.corvane.quillo.sdk.Quillo a0, java.lang.String a1);
}
