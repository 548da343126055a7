// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import android.graphics.drawable.Drawable;
import java.util.List;

abstract class ResourcesProviderMembers {
    public Drawable getAvatarAlphaMaskDrawable(ResourceSize size) { throw new UnsupportedOperationException(); }
    public int getAvatarAlphaMaskResId(ResourceSize size) { throw new UnsupportedOperationException(); }
    public int getAvatarDominantColor(UserProfile profile) { throw new UnsupportedOperationException(); }
    public int getAvatarForAIPlayerDominantColor() { throw new UnsupportedOperationException(); }
    public Resource getAvatarForAIPlayerResource(ResourceSize size) { throw new UnsupportedOperationException(); }
    public int getAvatarForOfflineUsageDominantColor() { throw new UnsupportedOperationException(); }
    public Resource getAvatarForOfflineUsageResource(ResourceSize size) { throw new UnsupportedOperationException(); }
    public Drawable getAvatarMaskDrawable(ResourceSize size) { throw new UnsupportedOperationException(); }
    public int getAvatarMaskResId(ResourceSize size) { throw new UnsupportedOperationException(); }
    public Resource getAvatarResource(UserProfile profile, ResourceSize size) { throw new UnsupportedOperationException(); }
    public Drawable getBuddyStateAvatarAlphaMaskDrawable(ResourceSize size) { throw new UnsupportedOperationException(); }
    public int getBuddyStateAvatarAlphaMaskResId(ResourceSize size) { throw new UnsupportedOperationException(); }
    public Drawable getBuddyStateAvatarMaskDrawable(ResourceSize size) { throw new UnsupportedOperationException(); }
    public int getBuddyStateAvatarMaskResId(ResourceSize size) { throw new UnsupportedOperationException(); }
    public Drawable getBuddyStateDrawable(boolean online, UserState state, ResourceSize size) { throw new UnsupportedOperationException(); }
    public String getBuddyStateName(boolean online, UserState state) { throw new UnsupportedOperationException(); }
    public int getBuddyStateResId(boolean online, UserState state, ResourceSize size) { throw new UnsupportedOperationException(); }
    public List getCountriesNames() { throw new UnsupportedOperationException(); }
    public String getCountryCodeByIdx(Integer idx) { throw new UnsupportedOperationException(); }
    public Integer getCountryIdxByCountryCode(String countryCode) { throw new UnsupportedOperationException(); }
    public String getCountryName(String countryCode) { throw new UnsupportedOperationException(); }
    public String getGenderName(Integer gender) { throw new UnsupportedOperationException(); }
    public Resource getLocalAvatarResource(String avatar, ResourceSize size) { throw new UnsupportedOperationException(); }
    public List getNUniqueAvatarDominantColors(int n) { throw new UnsupportedOperationException(); }
}
