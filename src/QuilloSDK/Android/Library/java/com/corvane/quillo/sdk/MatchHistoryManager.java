package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;

public class MatchHistoryManager extends MatchHistoryManagerMembers {
    private final Quillo quillo;

    public MatchHistoryManager(Quillo quillo) { this.quillo = quillo; }

    @Override public PendingResult reportMatch(boolean winner, long score) {
        return quillo.request(new Request(answer -> null), "report", "winner", winner, "score", score);
    }
}
