// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public interface GameCreateListener {
void onGameCreate(java.lang.Object a0, java.util.List a1);
}
