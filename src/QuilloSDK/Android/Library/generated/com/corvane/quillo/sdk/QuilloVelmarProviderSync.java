// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class QuilloVelmarProviderSync {
public static void initialize(java.lang.String a0, int a1, java.lang.String a2, int a3, java.lang.String a4) { com.corvane.quillo.sdk.QuilloVelmarProvider.initialize(a0, a1, a2, a3, a4); }
public static com.corvane.quillo.sdk.QuilloVelmarProvider getInstance() { return com.corvane.quillo.sdk.QuilloVelmarProvider.getInstance(); }
public static com.corvane.quillo.sdk.Quillo getQuillo(com.corvane.quillo.sdk.QuilloVelmarProvider a0) { return a0.getQuillo(); }
public static boolean containsGameCreateListener(com.corvane.quillo.sdk.QuilloVelmarProvider a0, com.corvane.quillo.sdk.GameCreateListener a1) { return a0.containsGameCreateListener(a1); }
public static void addGameCreateListener(com.corvane.quillo.sdk.QuilloVelmarProvider a0, com.corvane.quillo.sdk.GameCreateListener a1) { a0.addGameCreateListener(a1); }
public static void removeGameCreateListener(com.corvane.quillo.sdk.QuilloVelmarProvider a0, com.corvane.quillo.sdk.GameCreateListener a1) { a0.removeGameCreateListener(a1); }
public static boolean containsGameJoinListener(com.corvane.quillo.sdk.QuilloVelmarProvider a0, com.corvane.quillo.sdk.GameJoinListener a1) { return a0.containsGameJoinListener(a1); }
public static void addGameJoinListener(com.corvane.quillo.sdk.QuilloVelmarProvider a0, com.corvane.quillo.sdk.GameJoinListener a1) { a0.addGameJoinListener(a1); }
public static void removeGameJoinListener(com.corvane.quillo.sdk.QuilloVelmarProvider a0, com.corvane.quillo.sdk.GameJoinListener a1) { a0.removeGameJoinListener(a1); }
public static void showUserProfile(com.corvane.quillo.sdk.QuilloVelmarProvider a0) { a0.showUserProfile(); }
public static void showMatchMakingCreateAndJoinLobby(com.corvane.quillo.sdk.QuilloVelmarProvider a0, com.corvane.quillo.sdk.GameSettings a1, java.util.List a2) { a0.showMatchMakingCreateAndJoinLobby(a1, a2); }
public static void showMatchMakingJoinLobby(com.corvane.quillo.sdk.QuilloVelmarProvider a0, int a1, java.lang.String a2) { a0.showMatchMakingJoinLobby(a1, a2); }
public static void showLeaderboard(com.corvane.quillo.sdk.QuilloVelmarProvider a0, java.lang.String a1) { a0.showLeaderboard(a1); }
public static void showMatchHistory(com.corvane.quillo.sdk.QuilloVelmarProvider a0) { a0.showMatchHistory(); }
public static void showPlayers(com.corvane.quillo.sdk.QuilloVelmarProvider a0) { a0.showPlayers(); }
}
