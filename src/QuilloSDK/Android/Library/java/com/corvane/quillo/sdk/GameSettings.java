package com.corvane.quillo.sdk;

public class GameSettings extends GameSettingsMembers {
    private final int numOfPlayers;

    public GameSettings(int numOfPlayers) { this.numOfPlayers = numOfPlayers; }

    @Override public int getNumOfPlayers() { return numOfPlayers; }
    @Override public String toString() { return numOfPlayers + " players"; }
}
