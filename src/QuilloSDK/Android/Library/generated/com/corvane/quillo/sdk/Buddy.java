// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import java.util.List;

public class Buddy {
    public Buddy(sfs2x.client.entities.Buddy buddy, Quillo quillo) { }
    public void addBlockStateListener(Buddy.BlockStateListener blockStateListener) { throw new UnsupportedOperationException(); }
    public void addDataUpdateListener(Buddy.DataUpdateListener dataUpdateListener) { throw new UnsupportedOperationException(); }
    public void addOnlineStateListener(Buddy.OnlineStateListener onlineStateListener) { throw new UnsupportedOperationException(); }
    public boolean containsBlockStateListener(Buddy.BlockStateListener blockStateListener) { throw new UnsupportedOperationException(); }
    public boolean containsDataUpdateListener(Buddy.DataUpdateListener dataUpdateListener) { throw new UnsupportedOperationException(); }
    public boolean containsOnlineStateListener(Buddy.OnlineStateListener onlineStateListener) { throw new UnsupportedOperationException(); }
    public int getId() { throw new UnsupportedOperationException(); }
    public String getName() { throw new UnsupportedOperationException(); }
    public UserProfile getProfile() { throw new UnsupportedOperationException(); }
    public sfs2x.client.entities.Buddy getSfsBuddy() { throw new UnsupportedOperationException(); }
    public UserState getState() { throw new UnsupportedOperationException(); }
    public boolean isBlocked() { throw new UnsupportedOperationException(); }
    public boolean isItMe() { throw new UnsupportedOperationException(); }
    public boolean isOnline() { throw new UnsupportedOperationException(); }
    public void onSmartFoxBuddyBlock() { throw new UnsupportedOperationException(); }
    public void onSmartFoxBuddyOnlineStateChange() { throw new UnsupportedOperationException(); }
    public void onSmartFoxBuddyVariablesUpdate(List variables) { throw new UnsupportedOperationException(); }
    public void removeBlockStateListener(Buddy.BlockStateListener blockStateListener) { throw new UnsupportedOperationException(); }
    public void removeDataUpdateListener(Buddy.DataUpdateListener dataUpdateListener) { throw new UnsupportedOperationException(); }
    public void removeOnlineStateListener(Buddy.OnlineStateListener onlineStateListener) { throw new UnsupportedOperationException(); }
    public void setBlocked(boolean blocked) { throw new UnsupportedOperationException(); }
    public void setOnline(boolean online) { throw new UnsupportedOperationException(); }
    public void setState(UserState userState) { throw new UnsupportedOperationException(); }

    public interface BlockStateListener {
        void onBuddyBlockStateChanged(Buddy buddy);
    }

    public interface DataUpdateListener {
        void onBuddyDataUpdate(Buddy buddy);
    }

    public interface OnlineStateListener {
        void onBuddyOnlineStateChanged(Buddy buddy);
    }
}
