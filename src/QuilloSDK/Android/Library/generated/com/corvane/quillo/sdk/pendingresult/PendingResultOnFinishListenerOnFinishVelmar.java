// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.pendingresult;

public final class PendingResultOnFinishListenerOnFinishVelmar extends com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter implements com.corvane.quillo.sdk.pendingresult.PendingResult.OnFinishListener {
public PendingResultOnFinishListenerOnFinishVelmar(int hashCode, com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO delegate) { super(hashCode, delegate); }
public com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO getDelegate() { return (com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO) delegate; }
public void onFinish(java.lang.Object a0, com.corvane.quillo.sdk.Error a1) { getDelegate().call(a0, a1); }
}
