package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;

public class StatisticsManager extends StatisticsManagerMembers {
    private final Quillo quillo;

    public StatisticsManager(Quillo quillo) { this.quillo = quillo; }

    @Override public PendingResult getMyStatistics() {
        return quillo.request(new Request(answer -> UserStatistics.createFromSFSObject(answer, quillo)), "statistics");
    }
}
