// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class UserProfileSync {
public static void addUpdateListener(com.corvane.quillo.sdk.UserProfile a0, com.corvane.quillo.sdk.UserProfile.UpdateListener a1) { a0.addUpdateListener(a1); }
public static boolean containsUpdateListener(com.corvane.quillo.sdk.UserProfile a0, com.corvane.quillo.sdk.UserProfile.UpdateListener a1) { return a0.containsUpdateListener(a1); }
public static boolean containsVariable(com.corvane.quillo.sdk.UserProfile a0, java.lang.String a1) { return a0.containsVariable(a1); }
public static boolean equals(com.corvane.quillo.sdk.UserProfile a0, java.lang.Object a1) { return a0.equals(a1); }
public static java.lang.String getAvatar(com.corvane.quillo.sdk.UserProfile a0) { return a0.getAvatar(); }
public static java.lang.String getAvatarForAIPlayer() { return com.corvane.quillo.sdk.UserProfile.getAvatarForAIPlayer(); }
public static java.lang.String getAvatarForOfflineUsage() { return com.corvane.quillo.sdk.UserProfile.getAvatarForOfflineUsage(); }
public static java.util.List getAvatarsForPlayers() { return com.corvane.quillo.sdk.UserProfile.getAvatarsForPlayers(); }
public static java.lang.Boolean getBoolVariable(com.corvane.quillo.sdk.UserProfile a0, java.lang.String a1) { return a0.getBoolVariable(a1); }
public static java.lang.String getCity(com.corvane.quillo.sdk.UserProfile a0) { return a0.getCity(); }
public static java.lang.String getCountry(com.corvane.quillo.sdk.UserProfile a0) { return a0.getCountry(); }
public static java.lang.String getDisplayName(com.corvane.quillo.sdk.UserProfile a0) { return a0.getDisplayName(); }
public static java.lang.String getEmail(com.corvane.quillo.sdk.UserProfile a0) { return a0.getEmail(); }
public static java.lang.String getFacebookId(com.corvane.quillo.sdk.UserProfile a0) { return a0.getFacebookId(); }
public static java.lang.Integer getGender(com.corvane.quillo.sdk.UserProfile a0) { return a0.getGender(); }
public static java.lang.Integer getIntVariable(com.corvane.quillo.sdk.UserProfile a0, java.lang.String a1) { return a0.getIntVariable(a1); }
public static com.corvane.quillo.sdk.User getOwner(com.corvane.quillo.sdk.UserProfile a0) { return a0.getOwner(); }
public static int getSize(com.corvane.quillo.sdk.UserProfile a0) { return a0.getSize(); }
public static java.lang.String getStringVariable(com.corvane.quillo.sdk.UserProfile a0, java.lang.String a1) { return a0.getStringVariable(a1); }
public static java.lang.Integer getYearOfBirth(com.corvane.quillo.sdk.UserProfile a0) { return a0.getYearOfBirth(); }
public static int hashCode(com.corvane.quillo.sdk.UserProfile a0) { return a0.hashCode(); }
public static void notify(com.corvane.quillo.sdk.UserProfile a0) { synchronized (a0) { a0.notify(); } }
public static void notifyAll(com.corvane.quillo.sdk.UserProfile a0) { synchronized (a0) { a0.notifyAll(); } }
public static void onProfileUpdate(com.corvane.quillo.sdk.UserProfile a0, com.smartfoxserver.v2.entities.data.ISFSArray a1) { a0.onProfileUpdate(a1); }
public static void removeUpdateListener(com.corvane.quillo.sdk.UserProfile a0, com.corvane.quillo.sdk.UserProfile.UpdateListener a1) { a0.removeUpdateListener(a1); }
public static com.corvane.quillo.sdk.pendingresult.PendingResult setBoolVariable(com.corvane.quillo.sdk.UserProfile a0, java.lang.String a1, java.lang.Boolean a2) { return a0.setBoolVariable(a1, a2); }
public static com.corvane.quillo.sdk.pendingresult.PendingResult setIntVariable(com.corvane.quillo.sdk.UserProfile a0, java.lang.String a1, java.lang.Integer a2) { return a0.setIntVariable(a1, a2); }
public static com.corvane.quillo.sdk.pendingresult.PendingResult setStringVariable(com.corvane.quillo.sdk.UserProfile a0, java.lang.String a1, java.lang.String a2) { return a0.setStringVariable(a1, a2); }
public static com.corvane.quillo.sdk.DataArray toDataArray(com.corvane.quillo.sdk.UserProfile a0) { return a0.toDataArray(); }
public static com.smartfoxserver.v2.entities.data.ISFSArray toSFSProfile(com.corvane.quillo.sdk.UserProfile a0) { return a0.toSFSProfile(); }
public static java.lang.String toString(com.corvane.quillo.sdk.UserProfile a0) { return a0.toString(); }
}
