// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public final class BuddyManagerStateListenerOnStateExitVelmar extends com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter implements com.corvane.quillo.sdk.BuddyManager.StateListener {
public BuddyManagerStateListenerOnStateExitVelmar(int hashCode, com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO delegate) { super(hashCode, delegate); }
public com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO getDelegate() { return (com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO) delegate; }
public void onStateEnter(com.corvane.quillo.sdk.BuddyManager a0, com.corvane.quillo.sdk.BuddyManager.State a1) {  }
public void onStateExit(com.corvane.quillo.sdk.BuddyManager a0, com.corvane.quillo.sdk.BuddyManager.State a1) { getDelegate().call(a0, a1); }
}
