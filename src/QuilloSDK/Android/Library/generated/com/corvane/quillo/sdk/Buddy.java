// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import java.util.List;

public class Buddy {
    public Buddy(sfs2x.client.entities.Buddy buddy, Quillo quillo) { }
    public void addBlockStateListener(Buddy.BlockStateListener blockStateListener) { throw new UnsupportedOperationException("addBlockStateListener"); }
    public void addDataUpdateListener(Buddy.DataUpdateListener dataUpdateListener) { throw new UnsupportedOperationException("addDataUpdateListener"); }
    public void addOnlineStateListener(Buddy.OnlineStateListener onlineStateListener) { throw new UnsupportedOperationException("addOnlineStateListener"); }
    public boolean containsBlockStateListener(Buddy.BlockStateListener blockStateListener) { throw new UnsupportedOperationException("containsBlockStateListener"); }
    public boolean containsDataUpdateListener(Buddy.DataUpdateListener dataUpdateListener) { throw new UnsupportedOperationException("containsDataUpdateListener"); }
    public boolean containsOnlineStateListener(Buddy.OnlineStateListener onlineStateListener) { throw new UnsupportedOperationException("containsOnlineStateListener"); }
    public int getId() { throw new UnsupportedOperationException("getId"); }
    public String getName() { throw new UnsupportedOperationException("getName"); }
    public UserProfile getProfile() { throw new UnsupportedOperationException("getProfile"); }
    public sfs2x.client.entities.Buddy getSfsBuddy() { throw new UnsupportedOperationException("getSfsBuddy"); }
    public UserState getState() { throw new UnsupportedOperationException("getState"); }
    public boolean isBlocked() { throw new UnsupportedOperationException("isBlocked"); }
    public boolean isItMe() { throw new UnsupportedOperationException("isItMe"); }
    public boolean isOnline() { throw new UnsupportedOperationException("isOnline"); }
    public void onSmartFoxBuddyBlock() { throw new UnsupportedOperationException("onSmartFoxBuddyBlock"); }
    public void onSmartFoxBuddyOnlineStateChange() { throw new UnsupportedOperationException("onSmartFoxBuddyOnlineStateChange"); }
    public void onSmartFoxBuddyVariablesUpdate(List variables) { throw new UnsupportedOperationException("onSmartFoxBuddyVariablesUpdate"); }
    public void removeBlockStateListener(Buddy.BlockStateListener blockStateListener) { throw new UnsupportedOperationException("removeBlockStateListener"); }
    public void removeDataUpdateListener(Buddy.DataUpdateListener dataUpdateListener) { throw new UnsupportedOperationException("removeDataUpdateListener"); }
    public void removeOnlineStateListener(Buddy.OnlineStateListener onlineStateListener) { throw new UnsupportedOperationException("removeOnlineStateListener"); }
    public void setBlocked(boolean blocked) { throw new UnsupportedOperationException("setBlocked"); }
    public void setOnline(boolean online) { throw new UnsupportedOperationException("setOnline"); }
    public void setState(UserState userState) { throw new UnsupportedOperationException("setState"); }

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
