// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.pendingresult;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallback;

public final class PendingResultOnCancelListenerOnCancelVelmar extends Adapter implements PendingResult.OnCancelListener {
    public PendingResultOnCancelListenerOnCancelVelmar(int hashCode, DelegateCallback delegate) { super(hashCode, delegate); }
    public DelegateCallback getDelegate() { return (DelegateCallback) delegate; }
    public void onCancel() { getDelegate().call(); }
}
