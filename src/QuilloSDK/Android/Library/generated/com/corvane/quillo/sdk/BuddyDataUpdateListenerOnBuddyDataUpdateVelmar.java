// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public final class BuddyDataUpdateListenerOnBuddyDataUpdateVelmar extends com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter implements com.corvane.quillo.sdk.Buddy.DataUpdateListener {
public BuddyDataUpdateListenerOnBuddyDataUpdateVelmar(int hashCode, com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO delegate) { super(hashCode, delegate); }
public com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO getDelegate() { return (com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO) delegate; }
public void onBuddyDataUpdate(com.corvane.quillo.sdk.Buddy a0) { getDelegate().call(a0); }
}
