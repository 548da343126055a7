package com.corvane.quillo.sdk.internal.velmar;

import com.corvane.quillo.sdk.ResourceSize;
import java.util.List;

/** The numbers of the program's pictures: one for each picture and size. */
public final class Drawables {
    private static final int[] PIXELS = { 48, 96, 192 };
    private static final List<String> NAMES = List.of(
        "avatar_small_none", "avatar_small_ai", "avatar_small_mask", "avatar_small_mask_alpha",
        "status_small_mask", "status_small_mask_alpha", "status_small_offline", "status_small_online", "status_small_invisible",
        "avatar_0", "avatar_1", "avatar_2", "avatar_3", "avatar_4", "avatar_5", "avatar_6", "avatar_7");

    private Drawables() { }

    public static int number(String name, ResourceSize size) { return NAMES.indexOf(name) * PIXELS.length + size.ordinal(); }
    static String path(int resId) { return "QuilloSDK/" + NAMES.get(resId / PIXELS.length); }
    static int pixels(int resId) { return PIXELS[resId % PIXELS.length]; }
}
