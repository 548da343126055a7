// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter;
import com.corvane.quillo.sdk.internal.platformbridge.android.sdk.DelegateCallbackOO;
import java.util.List;

public final class GameCreateListenerOnGameCreateVelmar extends Adapter implements GameCreateListener {
    public GameCreateListenerOnGameCreateVelmar(int hashCode, DelegateCallbackOO delegate) { super(hashCode, delegate); }
    public DelegateCallbackOO getDelegate() { return (DelegateCallbackOO) delegate; }
    public void onGameCreate(Object sender, List inviteesIds) { getDelegate().call(sender, inviteesIds); }
}
