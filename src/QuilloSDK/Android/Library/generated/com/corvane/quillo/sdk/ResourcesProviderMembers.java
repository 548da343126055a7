// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import android.graphics.drawable.Drawable;
import java.util.List;

abstract class ResourcesProviderMembers {
    public Drawable getAvatarAlphaMaskDrawable(ResourceSize size) { throw new UnsupportedOperationException("getAvatarAlphaMaskDrawable"); }
    public int getAvatarAlphaMaskResId(ResourceSize size) { throw new UnsupportedOperationException("getAvatarAlphaMaskResId"); }
    public int getAvatarDominantColor(UserProfile profile) { throw new UnsupportedOperationException("getAvatarDominantColor"); }
    public int getAvatarForAIPlayerDominantColor() { throw new UnsupportedOperationException("getAvatarForAIPlayerDominantColor"); }
    public Resource getAvatarForAIPlayerResource(ResourceSize size) { throw new UnsupportedOperationException("getAvatarForAIPlayerResource"); }
    public int getAvatarForOfflineUsageDominantColor() { throw new UnsupportedOperationException("getAvatarForOfflineUsageDominantColor"); }
    public Resource getAvatarForOfflineUsageResource(ResourceSize size) { throw new UnsupportedOperationException("getAvatarForOfflineUsageResource"); }
    public Drawable getAvatarMaskDrawable(ResourceSize size) { throw new UnsupportedOperationException("getAvatarMaskDrawable"); }
    public int getAvatarMaskResId(ResourceSize size) { throw new UnsupportedOperationException("getAvatarMaskResId"); }
    public Resource getAvatarResource(UserProfile profile, ResourceSize size) { throw new UnsupportedOperationException("getAvatarResource"); }
    public Drawable getBuddyStateAvatarAlphaMaskDrawable(ResourceSize size) { throw new UnsupportedOperationException("getBuddyStateAvatarAlphaMaskDrawable"); }
    public int getBuddyStateAvatarAlphaMaskResId(ResourceSize size) { throw new UnsupportedOperationException("getBuddyStateAvatarAlphaMaskResId"); }
    public Drawable getBuddyStateAvatarMaskDrawable(ResourceSize size) { throw new UnsupportedOperationException("getBuddyStateAvatarMaskDrawable"); }
    public int getBuddyStateAvatarMaskResId(ResourceSize size) { throw new UnsupportedOperationException("getBuddyStateAvatarMaskResId"); }
    public Drawable getBuddyStateDrawable(boolean online, UserState state, ResourceSize size) { throw new UnsupportedOperationException("getBuddyStateDrawable"); }
    public String getBuddyStateName(boolean online, UserState state) { throw new UnsupportedOperationException("getBuddyStateName"); }
    public int getBuddyStateResId(boolean online, UserState state, ResourceSize size) { throw new UnsupportedOperationException("getBuddyStateResId"); }
    public List getCountriesNames() { throw new UnsupportedOperationException("getCountriesNames"); }
    public String getCountryCodeByIdx(Integer idx) { throw new UnsupportedOperationException("getCountryCodeByIdx"); }
    public Integer getCountryIdxByCountryCode(String countryCode) { throw new UnsupportedOperationException("getCountryIdxByCountryCode"); }
    public String getCountryName(String countryCode) { throw new UnsupportedOperationException("getCountryName"); }
    public String getGenderName(Integer gender) { throw new UnsupportedOperationException("getGenderName"); }
    public Resource getLocalAvatarResource(String avatar, ResourceSize size) { throw new UnsupportedOperationException("getLocalAvatarResource"); }
    public List getNUniqueAvatarDominantColors(int n) { throw new UnsupportedOperationException("getNUniqueAvatarDominantColors"); }
}
