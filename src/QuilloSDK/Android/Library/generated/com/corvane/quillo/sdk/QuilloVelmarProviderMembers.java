// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class QuilloVelmarProviderMembers {
public static void initialize(java.lang.String a0, int a1, java.lang.String a2, int a3, java.lang.String a4) { throw new UnsupportedOperationException(); }
public static com.corvane.quillo.sdk.QuilloVelmarProvider getInstance() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.Quillo getQuillo() { throw new UnsupportedOperationException(); }
public boolean containsGameCreateListener(com.corvane.quillo.sdk.GameCreateListener a0) { throw new UnsupportedOperationException(); }
public void addGameCreateListener(com.corvane.quillo.sdk.GameCreateListener a0) { throw new UnsupportedOperationException(); }
public void removeGameCreateListener(com.corvane.quillo.sdk.GameCreateListener a0) { throw new UnsupportedOperationException(); }
public boolean containsGameJoinListener(com.corvane.quillo.sdk.GameJoinListener a0) { throw new UnsupportedOperationException(); }
public void addGameJoinListener(com.corvane.quillo.sdk.GameJoinListener a0) { throw new UnsupportedOperationException(); }
public void removeGameJoinListener(com.corvane.quillo.sdk.GameJoinListener a0) { throw new UnsupportedOperationException(); }
public void showUserProfile() { throw new UnsupportedOperationException(); }
public void showMatchMakingCreateAndJoinLobby(com.corvane.quillo.sdk.GameSettings a0, java.util.List a1) { throw new UnsupportedOperationException(); }
public void showMatchMakingJoinLobby(int a0, java.lang.String a1) { throw new UnsupportedOperationException(); }
public void showLeaderboard(java.lang.String a0) { throw new UnsupportedOperationException(); }
public void showMatchHistory() { throw new UnsupportedOperationException(); }
public void showPlayers() { throw new UnsupportedOperationException(); }
}
