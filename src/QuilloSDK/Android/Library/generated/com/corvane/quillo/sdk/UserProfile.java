// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;
import com.smartfoxserver.v2.entities.data.ISFSArray;
import java.util.List;

public class UserProfile {
    public static int VARIABLE_GENDER_FEMALE;
    public static int VARIABLE_GENDER_MALE;
    public static int VARIABLE_GENDER_OTHER;
    public static String VARIABLE_KEY_ACCESS;
    public static String VARIABLE_KEY_NAME;
    public static String VARIABLE_KEY_VALUE;
    public static String VARIABLE_NAME_AVATAR;
    public static String VARIABLE_NAME_CITY;
    public static String VARIABLE_NAME_COUNTRY_CODE;
    public static String VARIABLE_NAME_DISPLAY_NAME;
    public static String VARIABLE_NAME_EMAIL;
    public static String VARIABLE_NAME_FACEBOOK_ID;
    public static String VARIABLE_NAME_GENDER;
    public static String VARIABLE_NAME_YEAR_OF_BIRTH;
    public UserProfile(User owner, ISFSArray sfsProfile, boolean mine, Quillo quillo) { }
    public void addUpdateListener(UserProfile.UpdateListener updateListener) { throw new UnsupportedOperationException(); }
    public boolean containsUpdateListener(UserProfile.UpdateListener updateListener) { throw new UnsupportedOperationException(); }
    public boolean containsVariable(String name) { throw new UnsupportedOperationException(); }
    public String getAvatar() { throw new UnsupportedOperationException(); }
    public static String getAvatarForAIPlayer() { throw new UnsupportedOperationException(); }
    public static String getAvatarForOfflineUsage() { throw new UnsupportedOperationException(); }
    public static List getAvatarsForPlayers() { throw new UnsupportedOperationException(); }
    public Boolean getBoolVariable(String name) { throw new UnsupportedOperationException(); }
    public String getCity() { throw new UnsupportedOperationException(); }
    public String getCountry() { throw new UnsupportedOperationException(); }
    public String getDisplayName() { throw new UnsupportedOperationException(); }
    public String getEmail() { throw new UnsupportedOperationException(); }
    public String getFacebookId() { throw new UnsupportedOperationException(); }
    public Integer getGender() { throw new UnsupportedOperationException(); }
    public Integer getIntVariable(String name) { throw new UnsupportedOperationException(); }
    public User getOwner() { throw new UnsupportedOperationException(); }
    public int getSize() { throw new UnsupportedOperationException(); }
    public String getStringVariable(String name) { throw new UnsupportedOperationException(); }
    public Integer getYearOfBirth() { throw new UnsupportedOperationException(); }
    public void onProfileUpdate(ISFSArray sfsProfile) { throw new UnsupportedOperationException(); }
    public void removeUpdateListener(UserProfile.UpdateListener updateListener) { throw new UnsupportedOperationException(); }
    public PendingResult setBoolVariable(String name, Boolean value) { throw new UnsupportedOperationException(); }
    public PendingResult setIntVariable(String name, Integer value) { throw new UnsupportedOperationException(); }
    public PendingResult setStringVariable(String name, String value) { throw new UnsupportedOperationException(); }
    public DataArray toDataArray() { throw new UnsupportedOperationException(); }
    public ISFSArray toSFSProfile() { throw new UnsupportedOperationException(); }

    public interface UpdateListener {
        void onUpdate(UserProfile userProfile);
    }
}
