package android.content;

import android.os.Looper;

/** What a program is to the device. */
public class Context {
    public Looper getMainLooper() { return Looper.getMainLooper(); }
}
