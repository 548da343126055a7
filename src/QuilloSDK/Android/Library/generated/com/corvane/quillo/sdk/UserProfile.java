// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class UserProfile {
public UserProfile(com.corvane.quillo.sdk.User a0, com.smartfoxserver.v2.entities.data.ISFSArray a1, boolean a2, com.corvane.quillo.sdk.Quillo a3) {  }
public static int VARIABLE_GENDER_FEMALE;
public static int VARIABLE_GENDER_MALE;
public static int VARIABLE_GENDER_OTHER;
public static java.lang.String VARIABLE_KEY_ACCESS;
public static java.lang.String VARIABLE_KEY_NAME;
public static java.lang.String VARIABLE_KEY_VALUE;
public static java.lang.String VARIABLE_NAME_AVATAR;
public static java.lang.String VARIABLE_NAME_CITY;
public static java.lang.String VARIABLE_NAME_COUNTRY_CODE;
public static java.lang.String VARIABLE_NAME_DISPLAY_NAME;
public static java.lang.String VARIABLE_NAME_EMAIL;
public static java.lang.String VARIABLE_NAME_FACEBOOK_ID;
public static java.lang.String VARIABLE_NAME_GENDER;
public static java.lang.String VARIABLE_NAME_YEAR_OF_BIRTH;
public void addUpdateListener(com.corvane.quillo.sdk.UserProfile.UpdateListener a0) { throw new UnsupportedOperationException(); }
public boolean containsUpdateListener(com.corvane.quillo.sdk.UserProfile.UpdateListener a0) { throw new UnsupportedOperationException(); }
public boolean containsVariable(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.String getAvatar() { throw new UnsupportedOperationException(); }
public static java.lang.String getAvatarForAIPlayer() { throw new UnsupportedOperationException(); }
public static java.lang.String getAvatarForOfflineUsage() { throw new UnsupportedOperationException(); }
public static java.util.List getAvatarsForPlayers() { throw new UnsupportedOperationException(); }
public java.lang.Boolean getBoolVariable(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.String getCity() { throw new UnsupportedOperationException(); }
public java.lang.String getCountry() { throw new UnsupportedOperationException(); }
public java.lang.String getDisplayName() { throw new UnsupportedOperationException(); }
public java.lang.String getEmail() { throw new UnsupportedOperationException(); }
public java.lang.String getFacebookId() { throw new UnsupportedOperationException(); }
public java.lang.Integer getGender() { throw new UnsupportedOperationException(); }
public java.lang.Integer getIntVariable(java.lang.String a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.User getOwner() { throw new UnsupportedOperationException(); }
public int getSize() { throw new UnsupportedOperationException(); }
public java.lang.String getStringVariable(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.Integer getYearOfBirth() { throw new UnsupportedOperationException(); }
public void onProfileUpdate(com.smartfoxserver.v2.entities.data.ISFSArray a0) { throw new UnsupportedOperationException(); }
public void removeUpdateListener(com.corvane.quillo.sdk.UserProfile.UpdateListener a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.pendingresult.PendingResult setBoolVariable(java.lang.String a0, java.lang.Boolean a1) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.pendingresult.PendingResult setIntVariable(java.lang.String a0, java.lang.Integer a1) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.pendingresult.PendingResult setStringVariable(java.lang.String a0, java.lang.String a1) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.DataArray toDataArray() { throw new UnsupportedOperationException(); }
public com.smartfoxserver.v2.entities.data.ISFSArray toSFSProfile() { throw new UnsupportedOperationException(); }
public interface UpdateListener {
void onUpdate(com.corvane.quillo.sdk.UserProfile a0);
}
}
