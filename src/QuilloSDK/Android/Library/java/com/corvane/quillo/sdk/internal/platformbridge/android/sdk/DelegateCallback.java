package com.corvane.quillo.sdk.internal.platformbridge.android.sdk;

import java.lang.ref.Reference;

public class DelegateCallback extends DelegateCallbackBase {
    public DelegateCallback(long notify, long data, long free) { super(notify, data, free); }

    public void call() {
        try { Native.call(notify, data); } finally { Reference.reachabilityFence(this); }
    }
}
