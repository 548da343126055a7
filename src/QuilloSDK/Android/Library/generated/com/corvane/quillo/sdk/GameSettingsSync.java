// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class GameSettingsSync {
    public static boolean equals(GameSettings thizz, Object other) { return thizz.equals(other); }
    public static int getNumOfPlayers(GameSettings thizz) { return thizz.getNumOfPlayers(); }
    public static int hashCode(GameSettings thizz) { return thizz.hashCode(); }
    public static void notify(GameSettings thizz) { synchronized (thizz) { thizz.notify(); } }
    public static void notifyAll(GameSettings thizz) { synchronized (thizz) { thizz.notifyAll(); } }
    public static String toString(GameSettings thizz) { return thizz.toString(); }
}
