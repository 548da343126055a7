// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class BuddySync {
public static void addBlockStateListener(com.corvane.quillo.sdk.Buddy a0, com.corvane.quillo.sdk.Buddy.BlockStateListener a1) { a0.addBlockStateListener(a1); }
public static void addDataUpdateListener(com.corvane.quillo.sdk.Buddy a0, com.corvane.quillo.sdk.Buddy.DataUpdateListener a1) { a0.addDataUpdateListener(a1); }
public static void addOnlineStateListener(com.corvane.quillo.sdk.Buddy a0, com.corvane.quillo.sdk.Buddy.OnlineStateListener a1) { a0.addOnlineStateListener(a1); }
public static boolean containsBlockStateListener(com.corvane.quillo.sdk.Buddy a0, com.corvane.quillo.sdk.Buddy.BlockStateListener a1) { return a0.containsBlockStateListener(a1); }
public static boolean containsDataUpdateListener(com.corvane.quillo.sdk.Buddy a0, com.corvane.quillo.sdk.Buddy.DataUpdateListener a1) { return a0.containsDataUpdateListener(a1); }
public static boolean containsOnlineStateListener(com.corvane.quillo.sdk.Buddy a0, com.corvane.quillo.sdk.Buddy.OnlineStateListener a1) { return a0.containsOnlineStateListener(a1); }
public static boolean equals(com.corvane.quillo.sdk.Buddy a0, java.lang.Object a1) { return a0.equals(a1); }
public static int getId(com.corvane.quillo.sdk.Buddy a0) { return a0.getId(); }
public static java.lang.String getName(com.corvane.quillo.sdk.Buddy a0) { return a0.getName(); }
public static com.corvane.quillo.sdk.UserProfile getProfile(com.corvane.quillo.sdk.Buddy a0) { return a0.getProfile(); }
public static sfs2x.client.entities.Buddy getSfsBuddy(com.corvane.quillo.sdk.Buddy a0) { return a0.getSfsBuddy(); }
public static com.corvane.quillo.sdk.UserState getState(com.corvane.quillo.sdk.Buddy a0) { return a0.getState(); }
public static int hashCode(com.corvane.quillo.sdk.Buddy a0) { return a0.hashCode(); }
public static boolean isBlocked(com.corvane.quillo.sdk.Buddy a0) { return a0.isBlocked(); }
public static boolean isItMe(com.corvane.quillo.sdk.Buddy a0) { return a0.isItMe(); }
public static boolean isOnline(com.corvane.quillo.sdk.Buddy a0) { return a0.isOnline(); }
public static void notify(com.corvane.quillo.sdk.Buddy a0) { synchronized (a0) { a0.notify(); } }
public static void notifyAll(com.corvane.quillo.sdk.Buddy a0) { synchronized (a0) { a0.notifyAll(); } }
public static void onSmartFoxBuddyBlock(com.corvane.quillo.sdk.Buddy a0) { a0.onSmartFoxBuddyBlock(); }
public static void onSmartFoxBuddyOnlineStateChange(com.corvane.quillo.sdk.Buddy a0) { a0.onSmartFoxBuddyOnlineStateChange(); }
public static void onSmartFoxBuddyVariablesUpdate(com.corvane.quillo.sdk.Buddy a0, java.util.List a1) { a0.onSmartFoxBuddyVariablesUpdate(a1); }
public static void removeBlockStateListener(com.corvane.quillo.sdk.Buddy a0, com.corvane.quillo.sdk.Buddy.BlockStateListener a1) { a0.removeBlockStateListener(a1); }
public static void removeDataUpdateListener(com.corvane.quillo.sdk.Buddy a0, com.corvane.quillo.sdk.Buddy.DataUpdateListener a1) { a0.removeDataUpdateListener(a1); }
public static void removeOnlineStateListener(com.corvane.quillo.sdk.Buddy a0, com.corvane.quillo.sdk.Buddy.OnlineStateListener a1) { a0.removeOnlineStateListener(a1); }
public static void setBlocked(com.corvane.quillo.sdk.Buddy a0, boolean a1) { a0.setBlocked(a1); }
public static void setOnline(com.corvane.quillo.sdk.Buddy a0, boolean a1) { a0.setOnline(a1); }
public static void setState(com.corvane.quillo.sdk.Buddy a0, com.corvane.quillo.sdk.UserState a1) { a0.setState(a1); }
public static java.lang.String toString(com.corvane.quillo.sdk.Buddy a0) { return a0.toString(); }
}
