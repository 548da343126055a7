package com.corvane.quillo.sdk.internal.platformbridge.android.sdk;

import java.lang.ref.Reference;

public final class DelegateCallbackOIO extends DelegateCallbackBase {
    public DelegateCallbackOIO(long notify, long data, long free) { super(notify, data, free); }

    public void call(Object a, int b, Object c) {
        try { Native.call(notify, data, a, b, c); } finally { Reference.reachabilityFence(this); }
    }
}
