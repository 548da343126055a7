// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;
import com.smartfoxserver.v2.entities.data.ISFSArray;
import java.util.List;

public class UserProfileSync {
    public static void addUpdateListener(UserProfile thizz, UserProfile.UpdateListener updateListener) { thizz.addUpdateListener(updateListener); }
    public static boolean containsUpdateListener(UserProfile thizz, UserProfile.UpdateListener updateListener) { return thizz.containsUpdateListener(updateListener); }
    public static boolean containsVariable(UserProfile thizz, String name) { return thizz.containsVariable(name); }
    public static boolean equals(UserProfile thizz, Object other) { return thizz.equals(other); }
    public static String getAvatar(UserProfile thizz) { return thizz.getAvatar(); }
    public static String getAvatarForAIPlayer() { return UserProfile.getAvatarForAIPlayer(); }
    public static String getAvatarForOfflineUsage() { return UserProfile.getAvatarForOfflineUsage(); }
    public static List getAvatarsForPlayers() { return UserProfile.getAvatarsForPlayers(); }
    public static Boolean getBoolVariable(UserProfile thizz, String name) { return thizz.getBoolVariable(name); }
    public static String getCity(UserProfile thizz) { return thizz.getCity(); }
    public static String getCountry(UserProfile thizz) { return thizz.getCountry(); }
    public static String getDisplayName(UserProfile thizz) { return thizz.getDisplayName(); }
    public static String getEmail(UserProfile thizz) { return thizz.getEmail(); }
    public static String getFacebookId(UserProfile thizz) { return thizz.getFacebookId(); }
    public static Integer getGender(UserProfile thizz) { return thizz.getGender(); }
    public static Integer getIntVariable(UserProfile thizz, String name) { return thizz.getIntVariable(name); }
    public static User getOwner(UserProfile thizz) { return thizz.getOwner(); }
    public static int getSize(UserProfile thizz) { return thizz.getSize(); }
    public static String getStringVariable(UserProfile thizz, String name) { return thizz.getStringVariable(name); }
    public static Integer getYearOfBirth(UserProfile thizz) { return thizz.getYearOfBirth(); }
    public static int hashCode(UserProfile thizz) { return thizz.hashCode(); }
    public static void notify(UserProfile thizz) { synchronized (thizz) { thizz.notify(); } }
    public static void notifyAll(UserProfile thizz) { synchronized (thizz) { thizz.notifyAll(); } }
    public static void onProfileUpdate(UserProfile thizz, ISFSArray sfsProfile) { thizz.onProfileUpdate(sfsProfile); }
    public static void removeUpdateListener(UserProfile thizz, UserProfile.UpdateListener updateListener) { thizz.removeUpdateListener(updateListener); }
    public static PendingResult setBoolVariable(UserProfile thizz, String name, Boolean value) { return thizz.setBoolVariable(name, value); }
    public static PendingResult setIntVariable(UserProfile thizz, String name, Integer value) { return thizz.setIntVariable(name, value); }
    public static PendingResult setStringVariable(UserProfile thizz, String name, String value) { return thizz.setStringVariable(name, value); }
    public static DataArray toDataArray(UserProfile thizz) { return thizz.toDataArray(); }
    public static ISFSArray toSFSProfile(UserProfile thizz) { return thizz.toSFSProfile(); }
    public static String toString(UserProfile thizz) { return thizz.toString(); }
}
