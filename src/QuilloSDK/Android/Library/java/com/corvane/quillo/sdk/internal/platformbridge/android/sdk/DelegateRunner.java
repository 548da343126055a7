package com.corvane.quillo.sdk.internal.platformbridge.android.sdk;

import android.os.Handler;
import android.os.Looper;

/** Calls a function of the program by its address: at once, or on the device's main thread. */
public final class DelegateRunner {
    private static final Handler MAIN = new Handler(Looper.getMainLooper());

    private DelegateRunner() { }

    public static void run(long function) { Native.call(function); }
    public static void runOnUIThread(long function) { MAIN.post(() -> Native.call(function)); }
    public static void runOnUIThread(long function, Object a, Object b) { MAIN.post(() -> Native.call(function, 0, a, b)); }
}
