package com.corvane.quillo.sdk.internal.platformbridge.android.sdk;

import java.lang.ref.Reference;

public final class DelegateCallbackOO extends DelegateCallbackBase {
    public DelegateCallbackOO(long notify, long data, long free) { super(notify, data, free); }

    public void call(Object a, Object b) {
        try { Native.call(notify, data, a, b); } finally { Reference.reachabilityFence(this); }
    }
}
