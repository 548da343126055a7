package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSObject;

public class UserStatistics extends UserStatisticsMembers {
    private Integer wins = 0, losses = 0, ties = 0;

    public static UserStatistics createFromSFSObject(ISFSObject tree, Quillo quillo) {
        UserStatistics made = new UserStatistics();
        made.wins = tree.getInt("wins");
        made.losses = tree.getInt("losses");
        made.ties = tree.getInt("ties");
        return made;
    }

    @Override public Integer getWins() { return wins; }
    @Override public Integer getLosses() { return losses; }
    @Override public Integer getTies() { return ties; }
    @Override public String toString() { return wins + " won, " + losses + " lost, " + ties + " tied"; }
}
