// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;
import com.smartfoxserver.v2.entities.data.ISFSArray;
import java.util.List;

public class UserProfile {
    public static final int VARIABLE_GENDER_FEMALE = 1;
    public static final int VARIABLE_GENDER_MALE = 0;
    public static final int VARIABLE_GENDER_OTHER = 2;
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
    public void addUpdateListener(UserProfile.UpdateListener updateListener) { throw new UnsupportedOperationException("addUpdateListener"); }
    public boolean containsUpdateListener(UserProfile.UpdateListener updateListener) { throw new UnsupportedOperationException("containsUpdateListener"); }
    public boolean containsVariable(String name) { throw new UnsupportedOperationException("containsVariable"); }
    public String getAvatar() { throw new UnsupportedOperationException("getAvatar"); }
    public static String getAvatarForAIPlayer() { throw new UnsupportedOperationException("getAvatarForAIPlayer"); }
    public static String getAvatarForOfflineUsage() { throw new UnsupportedOperationException("getAvatarForOfflineUsage"); }
    public static List getAvatarsForPlayers() { throw new UnsupportedOperationException("getAvatarsForPlayers"); }
    public Boolean getBoolVariable(String name) { throw new UnsupportedOperationException("getBoolVariable"); }
    public String getCity() { throw new UnsupportedOperationException("getCity"); }
    public String getCountry() { throw new UnsupportedOperationException("getCountry"); }
    public String getDisplayName() { throw new UnsupportedOperationException("getDisplayName"); }
    public String getEmail() { throw new UnsupportedOperationException("getEmail"); }
    public String getFacebookId() { throw new UnsupportedOperationException("getFacebookId"); }
    public Integer getGender() { throw new UnsupportedOperationException("getGender"); }
    public Integer getIntVariable(String name) { throw new UnsupportedOperationException("getIntVariable"); }
    public User getOwner() { throw new UnsupportedOperationException("getOwner"); }
    public int getSize() { throw new UnsupportedOperationException("getSize"); }
    public String getStringVariable(String name) { throw new UnsupportedOperationException("getStringVariable"); }
    public Integer getYearOfBirth() { throw new UnsupportedOperationException("getYearOfBirth"); }
    public void onProfileUpdate(ISFSArray sfsProfile) { throw new UnsupportedOperationException("onProfileUpdate"); }
    public void removeUpdateListener(UserProfile.UpdateListener updateListener) { throw new UnsupportedOperationException("removeUpdateListener"); }
    public PendingResult setBoolVariable(String name, Boolean value) { throw new UnsupportedOperationException("setBoolVariable"); }
    public PendingResult setIntVariable(String name, Integer value) { throw new UnsupportedOperationException("setIntVariable"); }
    public PendingResult setStringVariable(String name, String value) { throw new UnsupportedOperationException("setStringVariable"); }
    public DataArray toDataArray() { throw new UnsupportedOperationException("toDataArray"); }
    public ISFSArray toSFSProfile() { throw new UnsupportedOperationException("toSFSProfile"); }

    public interface UpdateListener {
        void onUpdate(UserProfile userProfile);
    }
}
