package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.utils.Listeners;
import com.smartfoxserver.v2.entities.data.ISFSObject;
import java.util.*;
import java.util.concurrent.*;

/** The room of one match. Who has left, and who has loaded, shows here before the notice of it goes out. */
final class MatchRoom extends GameRoom {
    private final Quillo quillo;
    private final int id, seats;
    private final User starts;
    private final Set<User> users = new CopyOnWriteArraySet<>();
    private final Set<User> loaded = ConcurrentHashMap.newKeySet();
    private final Listeners<UserListener> userListeners = new Listeners<>();
    private final Listeners<StateListener> stateListeners = new Listeners<>();
    private final Listeners<UserResourcesLoadedListener> loadedListeners = new Listeners<>();
    private final Listeners<MessageListener> messageListeners = new Listeners<>();
    private State told = State.WAITING_FOR_PLAYERS_READY;

    MatchRoom(Quillo quillo, ISFSObject notice) {
        super(quillo, null);
        this.quillo = quillo;
        id = notice.getInt("id");
        for (int user : Notice.numbers(notice, "users")) users.add(quillo.user(user));
        seats = users.size();
        starts = quillo.user(notice.getInt("starts"));
    }

    @Override public int getId() { return id; }
    @Override public String getName() { return "match " + id; }
    @Override public int getMaxUsers() { return seats; }
    @Override public Collection<User> getJoinedUsers() { return List.copyOf(users); }
    @Override public User getUserById(int id) { return users.stream().filter(it -> it.getId() == id).findFirst().orElse(null); }

    /** The match begins when all have loaded, and ends with the first who leaves. */
    @Override public State getState() {
        return users.size() < seats ? State.FINISHED : loaded.containsAll(users) ? State.PLAYING : State.WAITING_FOR_PLAYERS_READY;
    }

    @Override public boolean isMeStarts() { return starts == quillo.getMySelf(); }
    @Override public User getStartingPlayer() { return starts; }
    @Override public boolean isUserResourcesLoaded(User user) { return loaded.contains(user); }

    @Override public void setMyResourcesLoaded() {
        User me = quillo.getMySelf();
        if (me != null) loaded.add(me);
        quillo.ask("loaded", "room", id);
    }

    @Override public void sendMessage(Data message) { quillo.ask("send", "room", id, "data", message.getSfsObject()); }

    /** To all others where no recipient is given. */
    @Override public void sendMessage(Data message, User recipient) { sendMessage(message, recipient == null ? null : List.of(recipient)); }

    @Override public void sendMessage(Data message, Collection recipients) {
        if (recipients == null) {
            sendMessage(message);
            return;
        }
        List<Integer> ids = new ArrayList<>();
        for (Object it : recipients) ids.add(((User) it).getId());
        quillo.ask("send", "room", id, "to", ids, "data", message.getSfsObject());
    }

    @Override public void addUserListener(UserListener listener) { userListeners.add(listener); }
    @Override public void removeUserListener(UserListener listener) { userListeners.remove(listener); }
    @Override public boolean containsUserListener(UserListener listener) { return userListeners.contains(listener); }
    @Override public void addStateListener(StateListener listener) { stateListeners.add(listener); }
    @Override public void removeStateListener(StateListener listener) { stateListeners.remove(listener); }
    @Override public boolean containsStateListener(StateListener listener) { return stateListeners.contains(listener); }
    @Override public void addUserResourcesLoadedListener(UserResourcesLoadedListener listener) { loadedListeners.add(listener); }
    @Override public void removeUserResourcesLoadedListener(UserResourcesLoadedListener listener) { loadedListeners.remove(listener); }
    @Override public boolean containsUserResourcesLoadedListener(UserResourcesLoadedListener listener) { return loadedListeners.contains(listener); }
    @Override public void addMessageListener(MessageListener listener) { messageListeners.add(listener); }
    @Override public void removeMessageListener(MessageListener listener) { messageListeners.remove(listener); }
    @Override public boolean containsMessageListener(MessageListener listener) { return messageListeners.contains(listener); }

    @Override public String toString() { return getName() + " " + users; }

    void load(User user) {
        loaded.add(user);
        loadedListeners.tell(it -> it.onUserResourcesLoaded(this, user));
        tellState();
    }

    void receive(ISFSObject message, User sender) { messageListeners.tell(it -> it.onMessage(this, new Data(message), sender)); }

    void leave(User user) {
        users.remove(user);
        userListeners.tell(it -> it.onUserExitRoom(this, user));
        tellState();
    }

    private void tellState() {
        State now = getState();
        if (now == told) return;
        told = now;
        stateListeners.tell(it -> it.onStateChange(this));
    }
}
