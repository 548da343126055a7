package com.corvane.quillo.sdk;

import android.content.Context;
import com.corvane.quillo.sdk.internal.velmar.Drawables;
import java.util.*;

/** The pictures, colours and names that are shown for players. Only numbers of pictures are given: the program draws them. */
public class ResourcesProvider extends ResourcesProviderMembers {
    // As the program reads them: the lowest byte is red.
    private static final Integer[] COLORS = { 0xff809026, 0xffb8527a, 0xff3c68a9, 0xff3a9564, 0xff784cc4, 0xffc08f2f, 0xff9c4aa3, 0xff807c78 };
    private static final int OFFLINE = 0xff0000ff, COMPUTER = 0xffff0000;

    public ResourcesProvider(Context context) { }

    @Override public Resource getAvatarResource(UserProfile profile, ResourceSize size) { return getLocalAvatarResource(profile == null ? null : profile.getAvatar(), size); }
    @Override public Resource getLocalAvatarResource(String avatar, ResourceSize size) { return local(avatar == null ? "avatar_small_none" : "avatar_" + avatar, size); }
    @Override public Resource getAvatarForOfflineUsageResource(ResourceSize size) { return local("avatar_small_none", size); }
    @Override public Resource getAvatarForAIPlayerResource(ResourceSize size) { return local("avatar_small_ai", size); }
    @Override public int getAvatarDominantColor(UserProfile profile) { return COLORS[Integer.parseInt(profile.getAvatar()) % COLORS.length]; }
    @Override public int getAvatarForOfflineUsageDominantColor() { return OFFLINE; }
    @Override public int getAvatarForAIPlayerDominantColor() { return COMPUTER; }

    @Override public List<Integer> getNUniqueAvatarDominantColors(int n) {
        List<Integer> colors = new ArrayList<>(Arrays.asList(COLORS));
        Collections.shuffle(colors);
        return colors.subList(0, n);
    }

    @Override public int getAvatarMaskResId(ResourceSize size) { return Drawables.number("avatar_small_mask", size); }
    @Override public int getAvatarAlphaMaskResId(ResourceSize size) { return Drawables.number("avatar_small_mask_alpha", size); }
    @Override public int getBuddyStateAvatarMaskResId(ResourceSize size) { return Drawables.number("status_small_mask", size); }
    @Override public int getBuddyStateAvatarAlphaMaskResId(ResourceSize size) { return Drawables.number("status_small_mask_alpha", size); }

    @Override public int getBuddyStateResId(boolean online, UserState state, ResourceSize size) {
        return Drawables.number(state == UserState.INVISIBLE ? "status_small_invisible" : online ? "status_small_online" : "status_small_offline", size);
    }

    @Override public String getCountryName(String code) { return code == null ? "" : new Locale("", code).getDisplayCountry(); }
    @Override public String getGenderName(Integer gender) { return gender == null ? "" : new String[] { "Male", "Female", "Other" }[gender]; }

    private static Resource local(String name, ResourceSize size) { return Resource.localResource(size, Drawables.number(name, size)); }
}
