// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public final class UserProfileUpdateListenerOnUpdateVelmar extends com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter implements com.corvane.quillo.sdk.UserProfile.UpdateListener {
public UserProfileUpdateListenerOnUpdateVelmar(int hashCode, com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO delegate) { super(hashCode, delegate); }
public com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO getDelegate() { return (com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO) delegate; }
public void onUpdate(com.corvane.quillo.sdk.UserProfile a0) { getDelegate().call(a0); }
}
