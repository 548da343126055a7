package com.corvane.quillo.sdk.internal.platformbridge.android.sdk;

import java.lang.ref.Cleaner;

/** Calls a function of the program with the number of the record that belongs to it, and tells once when nobody can call any more. */
public abstract class DelegateCallbackBase {
    private static final Cleaner CLEANER = Cleaner.create();
    protected final long notify, data;

    DelegateCallbackBase(long notify, long data, long free) {
        this.notify = notify;
        this.data = data;
        CLEANER.register(this, () -> Native.call(free, data)); // must not hold 'this'
    }

    public long getDelegateDataGCHandlePtr() { return data; }

    void silence() { Native.silence(data); }
}
