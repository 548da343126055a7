// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import java.util.List;

abstract class QuilloVelmarProviderMembers {
    public static void initialize(String serverAddress, int serverPort, String zoneName, int gameProtocolVersion, String notificationIconName) { throw new UnsupportedOperationException(); }
    public static QuilloVelmarProvider getInstance() { throw new UnsupportedOperationException(); }
    public Quillo getQuillo() { throw new UnsupportedOperationException(); }
    public boolean containsGameCreateListener(GameCreateListener gameCreateListener) { throw new UnsupportedOperationException(); }
    public void addGameCreateListener(GameCreateListener gameCreateListener) { throw new UnsupportedOperationException(); }
    public void removeGameCreateListener(GameCreateListener gameCreateListener) { throw new UnsupportedOperationException(); }
    public boolean containsGameJoinListener(GameJoinListener gameJoinListener) { throw new UnsupportedOperationException(); }
    public void addGameJoinListener(GameJoinListener gameJoinListener) { throw new UnsupportedOperationException(); }
    public void removeGameJoinListener(GameJoinListener gameJoinListener) { throw new UnsupportedOperationException(); }
    public void showUserProfile() { throw new UnsupportedOperationException(); }
    public void showMatchMakingCreateAndJoinLobby(GameSettings gameSettings, List inviteesIds) { throw new UnsupportedOperationException(); }
    public void showMatchMakingJoinLobby(int lobbyRoomId, String lobbyRoomPassword) { throw new UnsupportedOperationException(); }
    public void showLeaderboard(String leaderboardIdentifier) { throw new UnsupportedOperationException(); }
    public void showMatchHistory() { throw new UnsupportedOperationException(); }
    public void showPlayers() { throw new UnsupportedOperationException(); }
}
