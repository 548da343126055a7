// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import java.util.List;

public class QuilloVelmarProviderSync {
    public static void initialize(String serverAddress, int serverPort, String zoneName, int gameProtocolVersion, String notificationIconName) { QuilloVelmarProvider.initialize(serverAddress, serverPort, zoneName, gameProtocolVersion, notificationIconName); }
    public static QuilloVelmarProvider getInstance() { return QuilloVelmarProvider.getInstance(); }
    public static Quillo getQuillo(QuilloVelmarProvider thizz) { return thizz.getQuillo(); }
    public static boolean containsGameCreateListener(QuilloVelmarProvider thizz, GameCreateListener gameCreateListener) { return thizz.containsGameCreateListener(gameCreateListener); }
    public static void addGameCreateListener(QuilloVelmarProvider thizz, GameCreateListener gameCreateListener) { thizz.addGameCreateListener(gameCreateListener); }
    public static void removeGameCreateListener(QuilloVelmarProvider thizz, GameCreateListener gameCreateListener) { thizz.removeGameCreateListener(gameCreateListener); }
    public static boolean containsGameJoinListener(QuilloVelmarProvider thizz, GameJoinListener gameJoinListener) { return thizz.containsGameJoinListener(gameJoinListener); }
    public static void addGameJoinListener(QuilloVelmarProvider thizz, GameJoinListener gameJoinListener) { thizz.addGameJoinListener(gameJoinListener); }
    public static void removeGameJoinListener(QuilloVelmarProvider thizz, GameJoinListener gameJoinListener) { thizz.removeGameJoinListener(gameJoinListener); }
    public static void showUserProfile(QuilloVelmarProvider thizz) { thizz.showUserProfile(); }
    public static void showMatchMakingCreateAndJoinLobby(QuilloVelmarProvider thizz, GameSettings gameSettings, List inviteesIds) { thizz.showMatchMakingCreateAndJoinLobby(gameSettings, inviteesIds); }
    public static void showMatchMakingJoinLobby(QuilloVelmarProvider thizz, int lobbyRoomId, String lobbyRoomPassword) { thizz.showMatchMakingJoinLobby(lobbyRoomId, lobbyRoomPassword); }
    public static void showLeaderboard(QuilloVelmarProvider thizz, String leaderboardIdentifier) { thizz.showLeaderboard(leaderboardIdentifier); }
    public static void showMatchHistory(QuilloVelmarProvider thizz) { thizz.showMatchHistory(); }
    public static void showPlayers(QuilloVelmarProvider thizz) { thizz.showPlayers(); }
}
