package com.corvane.quillo.sdk.internal.platformbridge.android.sdk;

/** Java can't call an address by itself: the program registers these. */
final class Native {
    static native long notifyEntry();
    static native long freeEntry();
    static native void call(long function);
    static native void call(long function, long data);
    /** What waits there to be told to the record of that number is dropped. */
    static native void silence(long data);
    static native void call(long function, long data, Object a);
    static native void call(long function, long data, Object a, Object b);
    static native void call(long function, long data, Object a, Object b, Object c);
    static native void call(long function, long data, Object a, int b, Object c);
}
