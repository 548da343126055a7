package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.utils.Listeners;

/** The service for the player's presence. It always has a state, and tells each step with an exit and an enter. */
final class Buddies extends BuddyManager {
    private final Listeners<StateListener> listeners = new Listeners<>();
    private final OwnBuddy mySelf;
    private volatile State state = State.NOT_CONNECTED;

    Buddies(Quillo quillo) {
        super(quillo);
        mySelf = new OwnBuddy(quillo);
    }

    @Override public State getState() { return state; }
    @Override public OwnBuddy getMySelf() { return mySelf; }
    @Override public void addStateListener(StateListener listener) { listeners.add(listener); }
    @Override public void removeStateListener(StateListener listener) { listeners.remove(listener); }
    @Override public boolean containsStateListener(StateListener listener) { return listeners.contains(listener); }
    @Override public String toString() { return "Buddies " + state; }

    void enter(State next) {
        State left = state;
        if (left == next) return;
        state = next;
        listeners.tell(it -> it.onStateExit(this, left));
        listeners.tell(it -> it.onStateEnter(this, next));
    }
}
