// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;

abstract class LeaderboardManagerMembers {
    public PendingResult getLeaderboardSummary(String leaderboardIdentifier, int first, int count, LeaderboardSummaryType summaryType, String filter) { throw new UnsupportedOperationException("getLeaderboardSummary"); }
    public PendingResult submitScore(String leaderboardIdentifier, long score) { throw new UnsupportedOperationException("submitScore"); }
}
