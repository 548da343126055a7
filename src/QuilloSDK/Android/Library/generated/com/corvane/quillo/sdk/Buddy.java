// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class Buddy {
public Buddy(sfs2x.client.entities.Buddy a0, com.corvane.quillo.sdk.Quillo a1) {  }
public void addBlockStateListener(com.corvane.quillo.sdk.Buddy.BlockStateListener a0) { throw new UnsupportedOperationException(); }
public void addDataUpdateListener(com.corvane.quillo.sdk.Buddy.DataUpdateListener a0) { throw new UnsupportedOperationException(); }
public void addOnlineStateListener(com.corvane.quillo.sdk.Buddy.OnlineStateListener a0) { throw new UnsupportedOperationException(); }
public boolean containsBlockStateListener(com.corvane.quillo.sdk.Buddy.BlockStateListener a0) { throw new UnsupportedOperationException(); }
public boolean containsDataUpdateListener(com.corvane.quillo.sdk.Buddy.DataUpdateListener a0) { throw new UnsupportedOperationException(); }
public boolean containsOnlineStateListener(com.corvane.quillo.sdk.Buddy.OnlineStateListener a0) { throw new UnsupportedOperationException(); }
public int getId() { throw new UnsupportedOperationException(); }
public java.lang.String getName() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.UserProfile getProfile() { throw new UnsupportedOperationException(); }
public sfs2x.client.entities.Buddy getSfsBuddy() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.UserState getState() { throw new UnsupportedOperationException(); }
public boolean isBlocked() { throw new UnsupportedOperationException(); }
public boolean isItMe() { throw new UnsupportedOperationException(); }
public boolean isOnline() { throw new UnsupportedOperationException(); }
public void onSmartFoxBuddyBlock() { throw new UnsupportedOperationException(); }
public void onSmartFoxBuddyOnlineStateChange() { throw new UnsupportedOperationException(); }
public void onSmartFoxBuddyVariablesUpdate(java.util.List a0) { throw new UnsupportedOperationException(); }
public void removeBlockStateListener(com.corvane.quillo.sdk.Buddy.BlockStateListener a0) { throw new UnsupportedOperationException(); }
public void removeDataUpdateListener(com.corvane.quillo.sdk.Buddy.DataUpdateListener a0) { throw new UnsupportedOperationException(); }
public void removeOnlineStateListener(com.corvane.quillo.sdk.Buddy.OnlineStateListener a0) { throw new UnsupportedOperationException(); }
public void setBlocked(boolean a0) { throw new UnsupportedOperationException(); }
public void setOnline(boolean a0) { throw new UnsupportedOperationException(); }
public void setState(com.corvane.quillo.sdk.UserState a0) { throw new UnsupportedOperationException(); }
public interface BlockStateListener {
void onBuddyBlockStateChanged(com.corvane.quillo.sdk.Buddy a0);
}
public interface DataUpdateListener {
void onBuddyDataUpdate(com.corvane.quillo.sdk.Buddy a0);
}
public interface OnlineStateListener {
void onBuddyOnlineStateChanged(com.corvane.quillo.sdk.Buddy a0);
}
}
