// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class ResourcesProviderSync {
public static boolean equals(com.corvane.quillo.sdk.ResourcesProvider a0, java.lang.Object a1) { return a0.equals(a1); }
public static android.graphics.drawable.Drawable getAvatarAlphaMaskDrawable(com.corvane.quillo.sdk.ResourcesProvider a0, com.corvane.quillo.sdk.ResourceSize a1) { return a0.getAvatarAlphaMaskDrawable(a1); }
public static int getAvatarAlphaMaskResId(com.corvane.quillo.sdk.ResourcesProvider a0, com.corvane.quillo.sdk.ResourceSize a1) { return a0.getAvatarAlphaMaskResId(a1); }
public static int getAvatarDominantColor(com.corvane.quillo.sdk.ResourcesProvider a0, com.corvane.quillo.sdk.UserProfile a1) { return a0.getAvatarDominantColor(a1); }
public static int getAvatarForAIPlayerDominantColor(com.corvane.quillo.sdk.ResourcesProvider a0) { return a0.getAvatarForAIPlayerDominantColor(); }
public static com.corvane.quillo.sdk.Resource getAvatarForAIPlayerResource(com.corvane.quillo.sdk.ResourcesProvider a0, com.corvane.quillo.sdk.ResourceSize a1) { return a0.getAvatarForAIPlayerResource(a1); }
public static int getAvatarForOfflineUsageDominantColor(com.corvane.quillo.sdk.ResourcesProvider a0) { return a0.getAvatarForOfflineUsageDominantColor(); }
public static com.corvane.quillo.sdk.Resource getAvatarForOfflineUsageResource(com.corvane.quillo.sdk.ResourcesProvider a0, com.corvane.quillo.sdk.ResourceSize a1) { return a0.getAvatarForOfflineUsageResource(a1); }
public static android.graphics.drawable.Drawable getAvatarMaskDrawable(com.corvane.quillo.sdk.ResourcesProvider a0, com.corvane.quillo.sdk.ResourceSize a1) { return a0.getAvatarMaskDrawable(a1); }
public static int getAvatarMaskResId(com.corvane.quillo.sdk.ResourcesProvider a0, com.corvane.quillo.sdk.ResourceSize a1) { return a0.getAvatarMaskResId(a1); }
public static com.corvane.quillo.sdk.Resource getAvatarResource(com.corvane.quillo.sdk.ResourcesProvider a0, com.corvane.quillo.sdk.UserProfile a1, com.corvane.quillo.sdk.ResourceSize a2) { return a0.getAvatarResource(a1, a2); }
public static android.graphics.drawable.Drawable getBuddyStateAvatarAlphaMaskDrawable(com.corvane.quillo.sdk.ResourcesProvider a0, com.corvane.quillo.sdk.ResourceSize a1) { return a0.getBuddyStateAvatarAlphaMaskDrawable(a1); }
public static int getBuddyStateAvatarAlphaMaskResId(com.corvane.quillo.sdk.ResourcesProvider a0, com.corvane.quillo.sdk.ResourceSize a1) { return a0.getBuddyStateAvatarAlphaMaskResId(a1); }
public static android.graphics.drawable.Drawable getBuddyStateAvatarMaskDrawable(com.corvane.quillo.sdk.ResourcesProvider a0, com.corvane.quillo.sdk.ResourceSize a1) { return a0.getBuddyStateAvatarMaskDrawable(a1); }
public static int getBuddyStateAvatarMaskResId(com.corvane.quillo.sdk.ResourcesProvider a0, com.corvane.quillo.sdk.ResourceSize a1) { return a0.getBuddyStateAvatarMaskResId(a1); }
public static android.graphics.drawable.Drawable getBuddyStateDrawable(com.corvane.quillo.sdk.ResourcesProvider a0, boolean a1, com.corvane.quillo.sdk.UserState a2, com.corvane.quillo.sdk.ResourceSize a3) { return a0.getBuddyStateDrawable(a1, a2, a3); }
public static java.lang.String getBuddyStateName(com.corvane.quillo.sdk.ResourcesProvider a0, boolean a1, com.corvane.quillo.sdk.UserState a2) { return a0.getBuddyStateName(a1, a2); }
public static int getBuddyStateResId(com.corvane.quillo.sdk.ResourcesProvider a0, boolean a1, com.corvane.quillo.sdk.UserState a2, com.corvane.quillo.sdk.ResourceSize a3) { return a0.getBuddyStateResId(a1, a2, a3); }
public static java.util.List getCountriesNames(com.corvane.quillo.sdk.ResourcesProvider a0) { return a0.getCountriesNames(); }
public static java.lang.String getCountryCodeByIdx(com.corvane.quillo.sdk.ResourcesProvider a0, java.lang.Integer a1) { return a0.getCountryCodeByIdx(a1); }
public static java.lang.Integer getCountryIdxByCountryCode(com.corvane.quillo.sdk.ResourcesProvider a0, java.lang.String a1) { return a0.getCountryIdxByCountryCode(a1); }
public static java.lang.String getCountryName(com.corvane.quillo.sdk.ResourcesProvider a0, java.lang.String a1) { return a0.getCountryName(a1); }
public static java.lang.String getGenderName(com.corvane.quillo.sdk.ResourcesProvider a0, java.lang.Integer a1) { return a0.getGenderName(a1); }
public static com.corvane.quillo.sdk.Resource getLocalAvatarResource(com.corvane.quillo.sdk.ResourcesProvider a0, java.lang.String a1, com.corvane.quillo.sdk.ResourceSize a2) { return a0.getLocalAvatarResource(a1, a2); }
public static java.util.List getNUniqueAvatarDominantColors(com.corvane.quillo.sdk.ResourcesProvider a0, int a1) { return a0.getNUniqueAvatarDominantColors(a1); }
public static int hashCode(com.corvane.quillo.sdk.ResourcesProvider a0) { return a0.hashCode(); }
public static void notify(com.corvane.quillo.sdk.ResourcesProvider a0) { synchronized (a0) { a0.notify(); } }
public static void notifyAll(com.corvane.quillo.sdk.ResourcesProvider a0) { synchronized (a0) { a0.notifyAll(); } }
public static java.lang.String toString(com.corvane.quillo.sdk.ResourcesProvider a0) { return a0.toString(); }
}
