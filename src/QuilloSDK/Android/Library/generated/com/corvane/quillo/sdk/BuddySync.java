// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import java.util.List;

public class BuddySync {
    public static void addBlockStateListener(Buddy thizz, Buddy.BlockStateListener blockStateListener) { thizz.addBlockStateListener(blockStateListener); }
    public static void addDataUpdateListener(Buddy thizz, Buddy.DataUpdateListener dataUpdateListener) { thizz.addDataUpdateListener(dataUpdateListener); }
    public static void addOnlineStateListener(Buddy thizz, Buddy.OnlineStateListener onlineStateListener) { thizz.addOnlineStateListener(onlineStateListener); }
    public static boolean containsBlockStateListener(Buddy thizz, Buddy.BlockStateListener blockStateListener) { return thizz.containsBlockStateListener(blockStateListener); }
    public static boolean containsDataUpdateListener(Buddy thizz, Buddy.DataUpdateListener dataUpdateListener) { return thizz.containsDataUpdateListener(dataUpdateListener); }
    public static boolean containsOnlineStateListener(Buddy thizz, Buddy.OnlineStateListener onlineStateListener) { return thizz.containsOnlineStateListener(onlineStateListener); }
    public static boolean equals(Buddy thizz, Object other) { return thizz.equals(other); }
    public static int getId(Buddy thizz) { return thizz.getId(); }
    public static String getName(Buddy thizz) { return thizz.getName(); }
    public static UserProfile getProfile(Buddy thizz) { return thizz.getProfile(); }
    public static sfs2x.client.entities.Buddy getSfsBuddy(Buddy thizz) { return thizz.getSfsBuddy(); }
    public static UserState getState(Buddy thizz) { return thizz.getState(); }
    public static int hashCode(Buddy thizz) { return thizz.hashCode(); }
    public static boolean isBlocked(Buddy thizz) { return thizz.isBlocked(); }
    public static boolean isItMe(Buddy thizz) { return thizz.isItMe(); }
    public static boolean isOnline(Buddy thizz) { return thizz.isOnline(); }
    public static void notify(Buddy thizz) { synchronized (thizz) { thizz.notify(); } }
    public static void notifyAll(Buddy thizz) { synchronized (thizz) { thizz.notifyAll(); } }
    public static void onSmartFoxBuddyBlock(Buddy thizz) { thizz.onSmartFoxBuddyBlock(); }
    public static void onSmartFoxBuddyOnlineStateChange(Buddy thizz) { thizz.onSmartFoxBuddyOnlineStateChange(); }
    public static void onSmartFoxBuddyVariablesUpdate(Buddy thizz, List variables) { thizz.onSmartFoxBuddyVariablesUpdate(variables); }
    public static void removeBlockStateListener(Buddy thizz, Buddy.BlockStateListener blockStateListener) { thizz.removeBlockStateListener(blockStateListener); }
    public static void removeDataUpdateListener(Buddy thizz, Buddy.DataUpdateListener dataUpdateListener) { thizz.removeDataUpdateListener(dataUpdateListener); }
    public static void removeOnlineStateListener(Buddy thizz, Buddy.OnlineStateListener onlineStateListener) { thizz.removeOnlineStateListener(onlineStateListener); }
    public static void setBlocked(Buddy thizz, boolean blocked) { thizz.setBlocked(blocked); }
    public static void setOnline(Buddy thizz, boolean online) { thizz.setOnline(online); }
    public static void setState(Buddy thizz, UserState userState) { thizz.setState(userState); }
    public static String toString(Buddy thizz) { return thizz.toString(); }
}
