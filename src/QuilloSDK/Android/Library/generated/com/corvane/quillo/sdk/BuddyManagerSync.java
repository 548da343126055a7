// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class BuddyManagerSync {
public static void addBlockedBuddy(com.corvane.quillo.sdk.BuddyManager a0, java.lang.String a1) { a0.addBlockedBuddy(a1); }
public static void addBuddy(com.corvane.quillo.sdk.BuddyManager a0, java.lang.String a1) { a0.addBuddy(a1); }
public static void addBuddyListener(com.corvane.quillo.sdk.BuddyManager a0, com.corvane.quillo.sdk.BuddyManager.BuddyListener a1) { a0.addBuddyListener(a1); }
public static void addStateListener(com.corvane.quillo.sdk.BuddyManager a0, com.corvane.quillo.sdk.BuddyManager.StateListener a1) { a0.addStateListener(a1); }
public static boolean containsBuddyListener(com.corvane.quillo.sdk.BuddyManager a0, com.corvane.quillo.sdk.BuddyManager.BuddyListener a1) { return a0.containsBuddyListener(a1); }
public static boolean containsStateListener(com.corvane.quillo.sdk.BuddyManager a0, com.corvane.quillo.sdk.BuddyManager.StateListener a1) { return a0.containsStateListener(a1); }
public static boolean equals(com.corvane.quillo.sdk.BuddyManager a0, java.lang.Object a1) { return a0.equals(a1); }
public static com.corvane.quillo.sdk.Buddy getBuddyById(com.corvane.quillo.sdk.BuddyManager a0, int a1) { return a0.getBuddyById(a1); }
public static com.corvane.quillo.sdk.Buddy getBuddyByName(com.corvane.quillo.sdk.BuddyManager a0, java.lang.String a1) { return a0.getBuddyByName(a1); }
public static java.util.Collection getMyBuddies(com.corvane.quillo.sdk.BuddyManager a0) { return a0.getMyBuddies(); }
public static com.corvane.quillo.sdk.Buddy getMySelf(com.corvane.quillo.sdk.BuddyManager a0) { return a0.getMySelf(); }
public static com.corvane.quillo.sdk.BuddyManager.State getState(com.corvane.quillo.sdk.BuddyManager a0) { return a0.getState(); }
public static int hashCode(com.corvane.quillo.sdk.BuddyManager a0) { return a0.hashCode(); }
public static void notify(com.corvane.quillo.sdk.BuddyManager a0) { synchronized (a0) { a0.notify(); } }
public static void notifyAll(com.corvane.quillo.sdk.BuddyManager a0) { synchronized (a0) { a0.notifyAll(); } }
public static void removeBuddy(com.corvane.quillo.sdk.BuddyManager a0, java.lang.String a1) { a0.removeBuddy(a1); }
public static void removeBuddyListener(com.corvane.quillo.sdk.BuddyManager a0, com.corvane.quillo.sdk.BuddyManager.BuddyListener a1) { a0.removeBuddyListener(a1); }
public static void removeStateListener(com.corvane.quillo.sdk.BuddyManager a0, com.corvane.quillo.sdk.BuddyManager.StateListener a1) { a0.removeStateListener(a1); }
public static java.lang.String toString(com.corvane.quillo.sdk.BuddyManager a0) { return a0.toString(); }
}
