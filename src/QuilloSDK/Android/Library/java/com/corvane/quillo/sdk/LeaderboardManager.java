package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;

public class LeaderboardManager extends LeaderboardManagerMembers {
    private final Quillo quillo;

    public LeaderboardManager(Quillo quillo) { this.quillo = quillo; }

    @Override public PendingResult submitScore(String leaderboard, long score) {
        return quillo.request(new Request(answer -> null), "score", "board", leaderboard, "score", score);
    }
}
