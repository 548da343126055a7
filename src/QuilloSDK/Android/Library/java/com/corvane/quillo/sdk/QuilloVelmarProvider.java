package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.utils.Listeners;
import engine.android.Player;
import java.util.List;

/** Where the program begins: the session, the service's own screens, and what they ask of the program. */
public class QuilloVelmarProvider extends QuilloVelmarProviderMembers {
    private static volatile QuilloVelmarProvider instance;

    private final Quillo quillo;
    private final Listeners<GameCreateListener> createListeners = new Listeners<>();
    private final Listeners<GameJoinListener> joinListeners = new Listeners<>();

    private QuilloVelmarProvider(Quillo quillo) { this.quillo = quillo; }

    /** The session connects when the program runs: until then nobody listens. Who starts anew ends the session before. */
    public static void initialize(String address, int port, String zone, int protocol, String notificationIcon) {
        if (instance != null) instance.quillo.disconnect();
        Quillo quillo = new Quillo(address, port, zone, protocol, null, null, null);
        instance = new QuilloVelmarProvider(quillo);
        Player.whenRunning(quillo::connect);
    }

    public static QuilloVelmarProvider getInstance() { return instance; }

    @Override public Quillo getQuillo() { return quillo; }

    @Override public void addGameCreateListener(GameCreateListener listener) { createListeners.add(listener); }
    @Override public void removeGameCreateListener(GameCreateListener listener) { createListeners.remove(listener); }
    @Override public boolean containsGameCreateListener(GameCreateListener listener) { return createListeners.contains(listener); }
    @Override public void addGameJoinListener(GameJoinListener listener) { joinListeners.add(listener); }
    @Override public void removeGameJoinListener(GameJoinListener listener) { joinListeners.remove(listener); }
    @Override public boolean containsGameJoinListener(GameJoinListener listener) { return joinListeners.contains(listener); }

    @Override public void showUserProfile() { show("profile"); }
    @Override public void showMatchHistory() { show("history"); }
    @Override public void showPlayers() { show("players"); }
    @Override public void showLeaderboard(String leaderboard) { show("leaderboard", "board", leaderboard); }
    @Override public void showMatchMakingJoinLobby(int lobby, String password) { show("lobby", "lobby", lobby, "password", password == null ? "" : password); }

    @Override public void showMatchMakingCreateAndJoinLobby(GameSettings settings, List invitees) {
        show("match", "players", settings.getNumOfPlayers(), "invitees", invitees == null ? List.of() : invitees);
    }

    void tellCreate(List<Integer> invitees) { createListeners.tell(it -> it.onGameCreate(this, invitees)); }
    void tellJoin(int lobby, String password) { joinListeners.tell(it -> it.onGameJoin(this, lobby, password)); }

    private void show(String screen, Object... details) {
        if (!quillo.isAuthenticated()) {
            quillo.showUnreachable();
            return;
        }
        Object[] all = new Object[details.length + 2];
        all[0] = "screen";
        all[1] = screen;
        System.arraycopy(details, 0, all, 2, details.length);
        quillo.ask("show", all);
    }
}
