// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import java.util.Collection;

public class BuddyManager {
    public BuddyManager(Quillo quillo) { }
    public void addBlockedBuddy(String name) { throw new UnsupportedOperationException("addBlockedBuddy"); }
    public void addBuddy(String name) { throw new UnsupportedOperationException("addBuddy"); }
    public void addBuddyListener(BuddyManager.BuddyListener buddyListener) { throw new UnsupportedOperationException("addBuddyListener"); }
    public void addStateListener(BuddyManager.StateListener stateListener) { throw new UnsupportedOperationException("addStateListener"); }
    public boolean containsBuddyListener(BuddyManager.BuddyListener buddyListener) { throw new UnsupportedOperationException("containsBuddyListener"); }
    public boolean containsStateListener(BuddyManager.StateListener stateListener) { throw new UnsupportedOperationException("containsStateListener"); }
    public Buddy getBuddyById(int id) { throw new UnsupportedOperationException("getBuddyById"); }
    public Buddy getBuddyByName(String name) { throw new UnsupportedOperationException("getBuddyByName"); }
    public Collection getMyBuddies() { throw new UnsupportedOperationException("getMyBuddies"); }
    public Buddy getMySelf() { throw new UnsupportedOperationException("getMySelf"); }
    public BuddyManager.State getState() { throw new UnsupportedOperationException("getState"); }
    public void removeBuddy(String name) { throw new UnsupportedOperationException("removeBuddy"); }
    public void removeBuddyListener(BuddyManager.BuddyListener buddyListener) { throw new UnsupportedOperationException("removeBuddyListener"); }
    public void removeStateListener(BuddyManager.StateListener stateListener) { throw new UnsupportedOperationException("removeStateListener"); }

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
