// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import android.graphics.drawable.Drawable;
import java.util.List;

public class ResourcesProviderSync {
    public static boolean equals(ResourcesProvider thizz, Object other) { return thizz.equals(other); }
    public static Drawable getAvatarAlphaMaskDrawable(ResourcesProvider thizz, ResourceSize size) { return thizz.getAvatarAlphaMaskDrawable(size); }
    public static int getAvatarAlphaMaskResId(ResourcesProvider thizz, ResourceSize size) { return thizz.getAvatarAlphaMaskResId(size); }
    public static int getAvatarDominantColor(ResourcesProvider thizz, UserProfile profile) { return thizz.getAvatarDominantColor(profile); }
    public static int getAvatarForAIPlayerDominantColor(ResourcesProvider thizz) { return thizz.getAvatarForAIPlayerDominantColor(); }
    public static Resource getAvatarForAIPlayerResource(ResourcesProvider thizz, ResourceSize size) { return thizz.getAvatarForAIPlayerResource(size); }
    public static int getAvatarForOfflineUsageDominantColor(ResourcesProvider thizz) { return thizz.getAvatarForOfflineUsageDominantColor(); }
    public static Resource getAvatarForOfflineUsageResource(ResourcesProvider thizz, ResourceSize size) { return thizz.getAvatarForOfflineUsageResource(size); }
    public static Drawable getAvatarMaskDrawable(ResourcesProvider thizz, ResourceSize size) { return thizz.getAvatarMaskDrawable(size); }
    public static int getAvatarMaskResId(ResourcesProvider thizz, ResourceSize size) { return thizz.getAvatarMaskResId(size); }
    public static Resource getAvatarResource(ResourcesProvider thizz, UserProfile profile, ResourceSize size) { return thizz.getAvatarResource(profile, size); }
    public static Drawable getBuddyStateAvatarAlphaMaskDrawable(ResourcesProvider thizz, ResourceSize size) { return thizz.getBuddyStateAvatarAlphaMaskDrawable(size); }
    public static int getBuddyStateAvatarAlphaMaskResId(ResourcesProvider thizz, ResourceSize size) { return thizz.getBuddyStateAvatarAlphaMaskResId(size); }
    public static Drawable getBuddyStateAvatarMaskDrawable(ResourcesProvider thizz, ResourceSize size) { return thizz.getBuddyStateAvatarMaskDrawable(size); }
    public static int getBuddyStateAvatarMaskResId(ResourcesProvider thizz, ResourceSize size) { return thizz.getBuddyStateAvatarMaskResId(size); }
    public static Drawable getBuddyStateDrawable(ResourcesProvider thizz, boolean online, UserState state, ResourceSize size) { return thizz.getBuddyStateDrawable(online, state, size); }
    public static String getBuddyStateName(ResourcesProvider thizz, boolean online, UserState state) { return thizz.getBuddyStateName(online, state); }
    public static int getBuddyStateResId(ResourcesProvider thizz, boolean online, UserState state, ResourceSize size) { return thizz.getBuddyStateResId(online, state, size); }
    public static List getCountriesNames(ResourcesProvider thizz) { return thizz.getCountriesNames(); }
    public static String getCountryCodeByIdx(ResourcesProvider thizz, Integer idx) { return thizz.getCountryCodeByIdx(idx); }
    public static Integer getCountryIdxByCountryCode(ResourcesProvider thizz, String countryCode) { return thizz.getCountryIdxByCountryCode(countryCode); }
    public static String getCountryName(ResourcesProvider thizz, String countryCode) { return thizz.getCountryName(countryCode); }
    public static String getGenderName(ResourcesProvider thizz, Integer gender) { return thizz.getGenderName(gender); }
    public static Resource getLocalAvatarResource(ResourcesProvider thizz, String avatar, ResourceSize size) { return thizz.getLocalAvatarResource(avatar, size); }
    public static List getNUniqueAvatarDominantColors(ResourcesProvider thizz, int n) { return thizz.getNUniqueAvatarDominantColors(n); }
    public static int hashCode(ResourcesProvider thizz) { return thizz.hashCode(); }
    public static void notify(ResourcesProvider thizz) { synchronized (thizz) { thizz.notify(); } }
    public static void notifyAll(ResourcesProvider thizz) { synchronized (thizz) { thizz.notifyAll(); } }
    public static String toString(ResourcesProvider thizz) { return thizz.toString(); }
}
