// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import java.util.Collection;

public class BuddyManagerSync {
    public static void addBlockedBuddy(BuddyManager thizz, String name) { thizz.addBlockedBuddy(name); }
    public static void addBuddy(BuddyManager thizz, String name) { thizz.addBuddy(name); }
    public static void addBuddyListener(BuddyManager thizz, BuddyManager.BuddyListener buddyListener) { thizz.addBuddyListener(buddyListener); }
    public static void addStateListener(BuddyManager thizz, BuddyManager.StateListener stateListener) { thizz.addStateListener(stateListener); }
    public static boolean containsBuddyListener(BuddyManager thizz, BuddyManager.BuddyListener buddyListener) { return thizz.containsBuddyListener(buddyListener); }
    public static boolean containsStateListener(BuddyManager thizz, BuddyManager.StateListener stateListener) { return thizz.containsStateListener(stateListener); }
    public static boolean equals(BuddyManager thizz, Object other) { return thizz.equals(other); }
    public static Buddy getBuddyById(BuddyManager thizz, int id) { return thizz.getBuddyById(id); }
    public static Buddy getBuddyByName(BuddyManager thizz, String name) { return thizz.getBuddyByName(name); }
    public static Collection getMyBuddies(BuddyManager thizz) { return thizz.getMyBuddies(); }
    public static Buddy getMySelf(BuddyManager thizz) { return thizz.getMySelf(); }
    public static BuddyManager.State getState(BuddyManager thizz) { return thizz.getState(); }
    public static int hashCode(BuddyManager thizz) { return thizz.hashCode(); }
    public static void notify(BuddyManager thizz) { synchronized (thizz) { thizz.notify(); } }
    public static void notifyAll(BuddyManager thizz) { synchronized (thizz) { thizz.notifyAll(); } }
    public static void removeBuddy(BuddyManager thizz, String name) { thizz.removeBuddy(name); }
    public static void removeBuddyListener(BuddyManager thizz, BuddyManager.BuddyListener buddyListener) { thizz.removeBuddyListener(buddyListener); }
    public static void removeStateListener(BuddyManager thizz, BuddyManager.StateListener stateListener) { thizz.removeStateListener(stateListener); }
    public static String toString(BuddyManager thizz) { return thizz.toString(); }
}
