// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO;

public final class BuddyOnlineStateListenerOnBuddyOnlineStateChangedVelmar extends Adapter implements Buddy.OnlineStateListener {
    public BuddyOnlineStateListenerOnBuddyOnlineStateChangedVelmar(int hashCode, DelegateCallbackO delegate) { super(hashCode, delegate); }
    public DelegateCallbackO getDelegate() { return (DelegateCallbackO) delegate; }
    public void onBuddyOnlineStateChanged(Buddy buddy) { getDelegate().call(buddy); }
}
