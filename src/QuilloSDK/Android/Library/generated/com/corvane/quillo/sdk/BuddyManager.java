// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import java.util.Collection;

public class BuddyManager {
    public BuddyManager(Quillo quillo) { }
    public void addBlockedBuddy(String name) { throw new UnsupportedOperationException(); }
    public void addBuddy(String name) { throw new UnsupportedOperationException(); }
    public void addBuddyListener(BuddyManager.BuddyListener buddyListener) { throw new UnsupportedOperationException(); }
    public void addStateListener(BuddyManager.StateListener stateListener) { throw new UnsupportedOperationException(); }
    public boolean containsBuddyListener(BuddyManager.BuddyListener buddyListener) { throw new UnsupportedOperationException(); }
    public boolean containsStateListener(BuddyManager.StateListener stateListener) { throw new UnsupportedOperationException(); }
    public Buddy getBuddyById(int id) { throw new UnsupportedOperationException(); }
    public Buddy getBuddyByName(String name) { throw new UnsupportedOperationException(); }
    public Collection getMyBuddies() { throw new UnsupportedOperationException(); }
    public Buddy getMySelf() { throw new UnsupportedOperationException(); }
    public BuddyManager.State getState() { throw new UnsupportedOperationException(); }
    public void removeBuddy(String name) { throw new UnsupportedOperationException(); }
    public void removeBuddyListener(BuddyManager.BuddyListener buddyListener) { throw new UnsupportedOperationException(); }
    public void removeStateListener(BuddyManager.StateListener stateListener) { throw new UnsupportedOperationException(); }

    public enum State {
        NOT_CONNECTED, NOT_AUTHENTICATED, INITIALIZING, READY;
    }

    public interface BuddyListener {
        void onBuddyAdd(BuddyManager buddyManager, Buddy buddy);
        void onBuddyRemove(BuddyManager buddyManager, Buddy buddy);
    }

    public interface StateListener {
        void onStateEnter(BuddyManager buddyManager, BuddyManager.State state);
        void onStateExit(BuddyManager buddyManager, BuddyManager.State state);
    }
}
