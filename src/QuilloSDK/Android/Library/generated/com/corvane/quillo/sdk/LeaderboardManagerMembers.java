// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class LeaderboardManagerMembers {
public com.corvane.quillo.sdk.pendingresult.PendingResult getLeaderboardSummary(java.lang.String a0, int a1, int a2, com.corvane.quillo.sdk.LeaderboardSummaryType a3, java.lang.String a4) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.pendingresult.PendingResult submitScore(java.lang.String a0, long a1) { throw new UnsupportedOperationException(); }
}
