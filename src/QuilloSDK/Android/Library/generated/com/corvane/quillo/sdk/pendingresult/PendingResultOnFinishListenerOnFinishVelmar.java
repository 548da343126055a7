// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.pendingresult;

import com.corvane.quillo.sdk.Error;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO;

public final class PendingResultOnFinishListenerOnFinishVelmar extends Adapter implements PendingResult.OnFinishListener {
    public PendingResultOnFinishListenerOnFinishVelmar(int hashCode, DelegateCallbackOO delegate) { super(hashCode, delegate); }
    public DelegateCallbackOO getDelegate() { return (DelegateCallbackOO) delegate; }
    public void onFinish(Object result, Error error) { getDelegate().call(result, error); }
}
