package com.corvane.quillo.sdk;

import android.util.Log;
import com.corvane.quillo.sdk.internal.utils.*;
import com.smartfoxserver.v2.entities.data.*;
import engine.android.Player;
import java.io.IOException;
import java.util.*;
import java.util.concurrent.ConcurrentHashMap;
import java.util.concurrent.atomic.AtomicInteger;

/**
 * The session with the match server. It is there from the start, connected or not, and connects again by itself.
 * What the server tells is known here before anybody hears of it; all notices come from one thread, in order.
 */
public class Quillo extends QuilloMembers {
    private static final String VERSION = "1.0";
    private static final int PAUSE = 2000;

    private final String address, zone;
    private final int port, protocol;
    private final Listeners<ConnectionListener> connectionListeners = new Listeners<>();
    private final Listeners<AuthenticationListener> authenticationListeners = new Listeners<>();
    private final Map<Integer, KnownUser> users = new ConcurrentHashMap<>();
    private final Map<Integer, Request> waiting = new ConcurrentHashMap<>();
    private final AtomicInteger lastRequest = new AtomicInteger();
    private final Games games = new Games(this);
    private final Buddies buddies = new Buddies(this);
    private final LeaderboardManager leaderboards = new LeaderboardManager(this);
    private final MatchHistoryManager history = new MatchHistoryManager(this);
    private final StatisticsManager statistics = new StatisticsManager(this);
    private volatile Connection connection;
    private volatile KnownUser mySelf;
    private volatile boolean isClosed;
    private volatile boolean isAsking; // a screen waits for its answer

    public Quillo(String address, int port, String zone, int protocol, UserAccountType account, EventLoop.Handler handler, DataStore store) {
        this.address = address;
        this.port = port;
        this.zone = zone;
        this.protocol = protocol;
    }

    public static String getVersion() { return VERSION; }

    @Override public String getZoneName() { return zone; }
    @Override public int getGameProtocolVersion() { return protocol; }
    @Override public boolean isConnected() { return connection != null; }
    @Override public boolean isAuthenticated() { return mySelf != null; }
    @Override public User getMySelf() { return mySelf; }
    @Override public GameManager getGameManager() { return games; }
    @Override public BuddyManager getBuddyManager() { return buddies; }
    @Override public LeaderboardManager getLeaderboardManager() { return leaderboards; }
    @Override public MatchHistoryManager getMatchHistoryManager() { return history; }
    @Override public StatisticsManager getStatisticsManager() { return statistics; }

    @Override public void addConnectionListener(ConnectionListener listener) { connectionListeners.add(listener); }
    @Override public void removeConnectionListener(ConnectionListener listener) { connectionListeners.remove(listener); }
    @Override public boolean containsConnectionListener(ConnectionListener listener) { return connectionListeners.contains(listener); }
    @Override public void addAuthenticationListener(AuthenticationListener listener) { authenticationListeners.add(listener); }
    @Override public void removeAuthenticationListener(AuthenticationListener listener) { authenticationListeners.remove(listener); }
    @Override public boolean containsAuthenticationListener(AuthenticationListener listener) { return authenticationListeners.contains(listener); }

    @Override public String toString() { return "Quillo " + address + ":" + port + (isConnected() ? "" : ", not connected"); }

    /** Connects, and does so again whenever the connection is lost, until it is told to stop. */
    void connect() {
        Thread thread = new Thread(this::run, "quillo-session");
        thread.setDaemon(true);
        thread.start();
    }

    @Override public void disconnect() {
        isClosed = true;
        Connection open = connection;
        if (open != null) open.close();
    }

    /** Asks the server for something. Without a connection nothing happens. */
    void ask(String what, Object... keysAndValues) {
        Connection open = connection;
        if (open != null) open.write(Notice.of(what, keysAndValues));
    }

    /** Asks for something that is answered. Without a connection the answer is an error. */
    Request request(Request request, String what, Object... keysAndValues) {
        int number = lastRequest.incrementAndGet();
        waiting.put(number, request);
        SFSObject question = Notice.of(what, keysAndValues);
        question.putInt("nr", number);
        Connection open = connection;
        if (open != null) open.write(question);
        if (connection == null) failWaiting();
        return request;
    }

    KnownUser user(int id) { return users.get(id); }

    private void run() {
        for (boolean isFirst = true; !isClosed; isFirst = false) {
            Connection made;
            try {
                made = new Connection(address, port);
            } catch (IOException failure) {
                if (isFirst) connectionListeners.tell(it -> it.onConnectionFailed(this));
                pause();
                continue;
            }
            made.write(Notice.of("login", "zone", zone, "country", Locale.getDefault().getCountry())); // the server takes nothing else before it
            connection = made;
            if (isClosed) made.close(); // in the meantime
            connectionListeners.tell(it -> it.onConnection(this));
            buddies.enter(BuddyManager.State.NOT_AUTHENTICATED);
            try {
                while (true) hear(made.read());
            } catch (IOException lost) {
                made.close();
            } catch (Throwable failure) {
                // What makes no sense, or more than there is memory for. Nobody would read on: a lost connection is better than a match that hangs.
                made.close();
                Log.println(5, "Quillo", "What the match server says can't be taken: " + failure);
            }
            connection = null;
            mySelf = null;
            users.clear(); // another server gives the same numbers to others
            failWaiting();
            games.lose();
            if (isAsking) showUnreachable();
            buddies.enter(BuddyManager.State.NOT_CONNECTED);
            connectionListeners.tell(it -> it.onConnectionLost(this));
            pause();
        }
    }

    private void pause() {
        try {
            Thread.sleep(PAUSE);
        } catch (InterruptedException ignored) {
            // Then earlier.
        }
    }

    private void failWaiting() {
        for (Integer number : waiting.keySet()) {
            Request request = waiting.remove(number);
            if (request != null) request.finish(null, Error.createConnectionError());
        }
    }

    private void hear(ISFSObject notice) {
        switch (notice.getUtfString("do")) {
            case "user" -> users.computeIfAbsent(notice.getInt("id"), id -> new KnownUser(this, id)).update(notice);
            case "login" -> {
                mySelf = user(notice.getInt("user"));
                buddies.enter(BuddyManager.State.INITIALIZING);
                authenticationListeners.tell(it -> it.onLogin(this));
                buddies.enter(BuddyManager.State.READY);
                buddies.getMySelf().hideAgain();
            }
            case "presence" -> buddies.getMySelf().update(notice.getInt("state"));
            case "create" -> QuilloVelmarProvider.getInstance().tellCreate(Notice.numbers(notice, "invitees"));
            case "join" -> QuilloVelmarProvider.getInstance().tellJoin(notice.getInt("lobby"), notice.getUtfString("password"));
            case "screen" -> {
                int screen = notice.getInt("nr");
                isAsking = true;
                Player.openScreen(notice.getUtfString("title"), Notice.texts(notice, "lines"), Notice.texts(notice, "buttons"), button -> press(screen, button));
            }
            case "close" -> {
                Player.closeScreen();
                isAsking = false;
            }
            case "room" -> games.open(notice);
            case "start" -> Player.sendMessage("QuilloSDKVelmarPlugin", "GameStarted", String.valueOf(notice.getInt("room")));
            case "loaded", "message", "left" -> games.hear(notice);
            case "done" -> {
                Request request = waiting.remove(notice.getInt("nr"));
                if (request != null) request.finish(notice);
            }
            default -> { } // a newer server's
        }
    }

    void showUnreachable() {
        Player.openScreen("online_unreachable", new String[0], new String[] { "ok" }, button -> press(0, button));
    }

    private void press(int screen, int button) {
        isAsking = false;
        if (isConnected()) ask("press", "screen", screen, "button", button);
        else Player.closeScreen();
    }
}
