// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public interface GameJoinListener {
void onGameJoin(java.lang.Object a0, int a1, java.lang.String a2);
}
