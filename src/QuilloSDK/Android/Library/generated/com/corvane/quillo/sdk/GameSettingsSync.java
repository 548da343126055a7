// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class GameSettingsSync {
public static boolean equals(com.corvane.quillo.sdk.GameSettings a0, java.lang.Object a1) { return a0.equals(a1); }
public static int getNumOfPlayers(com.corvane.quillo.sdk.GameSettings a0) { return a0.getNumOfPlayers(); }
public static int hashCode(com.corvane.quillo.sdk.GameSettings a0) { return a0.hashCode(); }
public static void notify(com.corvane.quillo.sdk.GameSettings a0) { synchronized (a0) { a0.notify(); } }
public static void notifyAll(com.corvane.quillo.sdk.GameSettings a0) { synchronized (a0) { a0.notifyAll(); } }
public static java.lang.String toString(com.corvane.quillo.sdk.GameSettings a0) { return a0.toString(); }
}
