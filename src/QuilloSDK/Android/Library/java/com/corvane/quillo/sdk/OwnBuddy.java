package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.utils.Listeners;

/** How the player wants to be seen by others. */
final class OwnBuddy extends Buddy {
    private final Quillo quillo;
    private final Listeners<OnlineStateListener> onlineListeners = new Listeners<>();
    private final Listeners<BlockStateListener> blockListeners = new Listeners<>();
    private final Listeners<DataUpdateListener> dataListeners = new Listeners<>();
    private volatile UserState state = UserState.AVAILABLE;

    OwnBuddy(Quillo quillo) {
        super(null, quillo);
        this.quillo = quillo;
    }

    @Override public boolean isItMe() { return true; }
    @Override public boolean isBlocked() { return false; }
    @Override public boolean isOnline() { return quillo.isAuthenticated() && state == UserState.AVAILABLE; }
    @Override public UserState getState() { return state; }
    @Override public void setState(UserState wanted) { if (wanted != null) quillo.ask("presence", "state", wanted.ordinal()); }

    /** The server knows nothing of the last connection. */
    void hideAgain() { if (state != UserState.AVAILABLE) setState(state); }

    @Override public void addOnlineStateListener(OnlineStateListener listener) { onlineListeners.add(listener); }
    @Override public void removeOnlineStateListener(OnlineStateListener listener) { onlineListeners.remove(listener); }
    @Override public boolean containsOnlineStateListener(OnlineStateListener listener) { return onlineListeners.contains(listener); }
    @Override public void addBlockStateListener(BlockStateListener listener) { blockListeners.add(listener); }
    @Override public void removeBlockStateListener(BlockStateListener listener) { blockListeners.remove(listener); }
    @Override public boolean containsBlockStateListener(BlockStateListener listener) { return blockListeners.contains(listener); }
    @Override public void addDataUpdateListener(DataUpdateListener listener) { dataListeners.add(listener); }
    @Override public void removeDataUpdateListener(DataUpdateListener listener) { dataListeners.remove(listener); }
    @Override public boolean containsDataUpdateListener(DataUpdateListener listener) { return dataListeners.contains(listener); }

    @Override public String toString() { return "Own presence " + state; }

    void update(int told) {
        boolean wasOnline = isOnline();
        state = UserState.values()[told];
        if (isOnline() != wasOnline) onlineListeners.tell(it -> it.onBuddyOnlineStateChanged(this));
        dataListeners.tell(it -> it.onBuddyDataUpdate(this));
    }
}
