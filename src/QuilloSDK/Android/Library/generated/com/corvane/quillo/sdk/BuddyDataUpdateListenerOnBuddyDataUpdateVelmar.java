// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO;

public final class BuddyDataUpdateListenerOnBuddyDataUpdateVelmar extends Adapter implements Buddy.DataUpdateListener {
    public BuddyDataUpdateListenerOnBuddyDataUpdateVelmar(int hashCode, DelegateCallbackO delegate) { super(hashCode, delegate); }
    public DelegateCallbackO getDelegate() { return (DelegateCallbackO) delegate; }
    public void onBuddyDataUpdate(Buddy buddy) { getDelegate().call(buddy); }
}
