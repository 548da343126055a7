// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class BuddyManager {
public BuddyManager(com.corvane.quillo.sdk.Quillo a0) {  }
public void addBlockedBuddy(java.lang.String a0) { throw new UnsupportedOperationException(); }
public void addBuddy(java.lang.String a0) { throw new UnsupportedOperationException(); }
public void addBuddyListener(com.corvane.quillo.sdk.BuddyManager.BuddyListener a0) { throw new UnsupportedOperationException(); }
public void addStateListener(com.corvane.quillo.sdk.BuddyManager.StateListener a0) { throw new UnsupportedOperationException(); }
public boolean containsBuddyListener(com.corvane.quillo.sdk.BuddyManager.BuddyListener a0) { throw new UnsupportedOperationException(); }
public boolean containsStateListener(com.corvane.quillo.sdk.BuddyManager.StateListener a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.Buddy getBuddyById(int a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.Buddy getBuddyByName(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getMyBuddies() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.Buddy getMySelf() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.BuddyManager.State getState() { throw new UnsupportedOperationException(); }
public void removeBuddy(java.lang.String a0) { throw new UnsupportedOperationException(); }
public void removeBuddyListener(com.corvane.quillo.sdk.BuddyManager.BuddyListener a0) { throw new UnsupportedOperationException(); }
public void removeStateListener(com.corvane.quillo.sdk.BuddyManager.StateListener a0) { throw new UnsupportedOperationException(); }
public enum State { NOT_CONNECTED, NOT_AUTHENTICATED, INITIALIZING, READY;

}
public interface BuddyListener {
void onBuddyAdd(com.corvane.quillo.sdk.BuddyManager a0, com.corvane.quillo.sdk.Buddy a1);
void onBuddyRemove(com.corvane.quillo.sdk.BuddyManager a0, com.corvane.quillo.sdk.Buddy a1);
}
public interface StateListener {
void onStateEnter(com.corvane.quillo.sdk.BuddyManager a0, com.corvane.quillo.sdk.BuddyManager.State a1);
void onStateExit(com.corvane.quillo.sdk.BuddyManager a0, com.corvane.quillo.sdk.BuddyManager.State a1);
}
}
