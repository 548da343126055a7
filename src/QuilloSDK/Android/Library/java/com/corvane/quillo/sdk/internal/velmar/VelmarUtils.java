package com.corvane.quillo.sdk.internal.velmar;

import android.app.Activity;
import android.content.Context;
import engine.android.Player;

public final class VelmarUtils {
    private VelmarUtils() { }

    public static Activity getActivity() { return Player.currentActivity; }
    public static void closeAllActivities() { Player.closeScreen(); }
    public static byte[] getDrawableAsPngByteArray(Context context, int resId) { return Player.picture(Drawables.path(resId), Drawables.pixels(resId)); }
}
