// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class GameSettingsMembers {
    public int getNumOfPlayers() { throw new UnsupportedOperationException("getNumOfPlayers"); }
}
