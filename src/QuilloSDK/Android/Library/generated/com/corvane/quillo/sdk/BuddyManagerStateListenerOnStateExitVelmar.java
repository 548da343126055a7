// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO;

public final class BuddyManagerStateListenerOnStateExitVelmar extends Adapter implements BuddyManager.StateListener {
    public BuddyManagerStateListenerOnStateExitVelmar(int hashCode, DelegateCallbackOO delegate) { super(hashCode, delegate); }
    public DelegateCallbackOO getDelegate() { return (DelegateCallbackOO) delegate; }
    public void onStateEnter(BuddyManager buddyManager, BuddyManager.State state) { }
    public void onStateExit(BuddyManager buddyManager, BuddyManager.State state) { getDelegate().call(buddyManager, state); }
}
