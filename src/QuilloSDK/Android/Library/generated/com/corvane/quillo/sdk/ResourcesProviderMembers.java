// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class ResourcesProviderMembers {
public android.graphics.drawable.Drawable getAvatarAlphaMaskDrawable(com.corvane.quillo.sdk.ResourceSize a0) { throw new UnsupportedOperationException(); }
public int getAvatarAlphaMaskResId(com.corvane.quillo.sdk.ResourceSize a0) { throw new UnsupportedOperationException(); }
public int getAvatarDominantColor(com.corvane.quillo.sdk.UserProfile a0) { throw new UnsupportedOperationException(); }
public int getAvatarForAIPlayerDominantColor() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.Resource getAvatarForAIPlayerResource(com.corvane.quillo.sdk.ResourceSize a0) { throw new UnsupportedOperationException(); }
public int getAvatarForOfflineUsageDominantColor() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.Resource getAvatarForOfflineUsageResource(com.corvane.quillo.sdk.ResourceSize a0) { throw new UnsupportedOperationException(); }
public android.graphics.drawable.Drawable getAvatarMaskDrawable(com.corvane.quillo.sdk.ResourceSize a0) { throw new UnsupportedOperationException(); }
public int getAvatarMaskResId(com.corvane.quillo.sdk.ResourceSize a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.Resource getAvatarResource(com.corvane.quillo.sdk.UserProfile a0, com.corvane.quillo.sdk.ResourceSize a1) { throw new UnsupportedOperationException(); }
public android.graphics.drawable.Drawable getBuddyStateAvatarAlphaMaskDrawable(com.corvane.quillo.sdk.ResourceSize a0) { throw new UnsupportedOperationException(); }
public int getBuddyStateAvatarAlphaMaskResId(com.corvane.quillo.sdk.ResourceSize a0) { throw new UnsupportedOperationException(); }
public android.graphics.drawable.Drawable getBuddyStateAvatarMaskDrawable(com.corvane.quillo.sdk.ResourceSize a0) { throw new UnsupportedOperationException(); }
public int getBuddyStateAvatarMaskResId(com.corvane.quillo.sdk.ResourceSize a0) { throw new UnsupportedOperationException(); }
public android.graphics.drawable.Drawable getBuddyStateDrawable(boolean a0, com.corvane.quillo.sdk.UserState a1, com.corvane.quillo.sdk.ResourceSize a2) { throw new UnsupportedOperationException(); }
public java.lang.String getBuddyStateName(boolean a0, com.corvane.quillo.sdk.UserState a1) { throw new UnsupportedOperationException(); }
public int getBuddyStateResId(boolean a0, com.corvane.quillo.sdk.UserState a1, com.corvane.quillo.sdk.ResourceSize a2) { throw new UnsupportedOperationException(); }
public java.util.List getCountriesNames() { throw new UnsupportedOperationException(); }
public java.lang.String getCountryCodeByIdx(java.lang.Integer a0) { throw new UnsupportedOperationException(); }
public java.lang.Integer getCountryIdxByCountryCode(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.String getCountryName(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.String getGenderName(java.lang.Integer a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.Resource getLocalAvatarResource(java.lang.String a0, com.corvane.quillo.sdk.ResourceSize a1) { throw new UnsupportedOperationException(); }
public java.util.List getNUniqueAvatarDominantColors(int a0) { throw new UnsupportedOperationException(); }
}
