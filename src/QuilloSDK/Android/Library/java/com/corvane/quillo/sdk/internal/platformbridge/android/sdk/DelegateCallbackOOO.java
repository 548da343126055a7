package com.corvane.quillo.sdk.internal.platformbridge.android.sdk;

import java.lang.ref.Reference;

public final class DelegateCallbackOOO extends DelegateCallbackBase {
    public DelegateCallbackOOO(long notify, long data, long free) { super(notify, data, free); }

    public void call(Object a, Object b, Object c) {
        try { Native.call(notify, data, a, b, c); } finally { Reference.reachabilityFence(this); }
    }
}
