// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackO;

public final class UserProfileUpdateListenerOnUpdateVelmar extends Adapter implements UserProfile.UpdateListener {
    public UserProfileUpdateListenerOnUpdateVelmar(int hashCode, DelegateCallbackO delegate) { super(hashCode, delegate); }
    public DelegateCallbackO getDelegate() { return (DelegateCallbackO) delegate; }
    public void onUpdate(UserProfile userProfile) { getDelegate().call(userProfile); }
}
