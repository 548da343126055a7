// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import java.util.List;

abstract class QuilloVelmarProviderMembers {
    public static void initialize(String serverAddress, int serverPort, String zoneName, int gameProtocolVersion, String notificationIconName) { throw new UnsupportedOperationException("initialize"); }
    public static QuilloVelmarProvider getInstance() { throw new UnsupportedOperationException("getInstance"); }
    public Quillo getQuillo() { throw new UnsupportedOperationException("getQuillo"); }
    public boolean containsGameCreateListener(GameCreateListener gameCreateListener) { throw new UnsupportedOperationException("containsGameCreateListener"); }
    public void addGameCreateListener(GameCreateListener gameCreateListener) { throw new UnsupportedOperationException("addGameCreateListener"); }
    public void removeGameCreateListener(GameCreateListener gameCreateListener) { throw new UnsupportedOperationException("removeGameCreateListener"); }
    public boolean containsGameJoinListener(GameJoinListener gameJoinListener) { throw new UnsupportedOperationException("containsGameJoinListener"); }
    public void addGameJoinListener(GameJoinListener gameJoinListener) { throw new UnsupportedOperationException("addGameJoinListener"); }
    public void removeGameJoinListener(GameJoinListener gameJoinListener) { throw new UnsupportedOperationException("removeGameJoinListener"); }
    public void showUserProfile() { throw new UnsupportedOperationException("showUserProfile"); }
    public void showMatchMakingCreateAndJoinLobby(GameSettings gameSettings, List inviteesIds) { throw new UnsupportedOperationException("showMatchMakingCreateAndJoinLobby"); }
    public void showMatchMakingJoinLobby(int lobbyRoomId, String lobbyRoomPassword) { throw new UnsupportedOperationException("showMatchMakingJoinLobby"); }
    public void showLeaderboard(String leaderboardIdentifier) { throw new UnsupportedOperationException("showLeaderboard"); }
    public void showMatchHistory() { throw new UnsupportedOperationException("showMatchHistory"); }
    public void showPlayers() { throw new UnsupportedOperationException("showPlayers"); }
}
