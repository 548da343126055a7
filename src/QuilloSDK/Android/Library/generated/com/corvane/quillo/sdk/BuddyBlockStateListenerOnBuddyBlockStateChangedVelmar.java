// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO;

public final class BuddyBlockStateListenerOnBuddyBlockStateChangedVelmar extends Adapter implements Buddy.BlockStateListener {
    public BuddyBlockStateListenerOnBuddyBlockStateChangedVelmar(int hashCode, DelegateCallbackO delegate) { super(hashCode, delegate); }
    public DelegateCallbackO getDelegate() { return (DelegateCallbackO) delegate; }
    public void onBuddyBlockStateChanged(Buddy buddy) { getDelegate().call(buddy); }
}
