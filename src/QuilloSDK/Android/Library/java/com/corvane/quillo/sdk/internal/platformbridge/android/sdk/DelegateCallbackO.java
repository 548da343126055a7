package com.corvane.quillo.sdk.internal.platformbridge.android.sdk;

import java.lang.ref.Reference;

public final class DelegateCallbackO extends DelegateCallbackBase {
    public DelegateCallbackO(long notify, long data, long free) { super(notify, data, free); }

    public void call(Object a) {
        try { Native.call(notify, data, a); } finally { Reference.reachabilityFence(this); }
    }
}
