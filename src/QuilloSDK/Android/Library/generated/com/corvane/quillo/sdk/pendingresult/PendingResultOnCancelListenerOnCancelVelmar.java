// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.pendingresult;

public final class PendingResultOnCancelListenerOnCancelVelmar extends com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter implements com.corvane.quillo.sdk.pendingresult.PendingResult.OnCancelListener {
public PendingResultOnCancelListenerOnCancelVelmar(int hashCode, com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallback delegate) { super(hashCode, delegate); }
public com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallback getDelegate() { return (com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallback) delegate; }
public void onCancel() { getDelegate().call(); }
}
