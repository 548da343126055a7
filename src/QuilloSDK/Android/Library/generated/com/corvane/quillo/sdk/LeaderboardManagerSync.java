// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;

public class LeaderboardManagerSync {
    public static boolean equals(LeaderboardManager thizz, Object other) { return thizz.equals(other); }
    public static PendingResult getLeaderboardSummary(LeaderboardManager thizz, String leaderboardIdentifier, int first, int count, LeaderboardSummaryType summaryType, String filter) { return thizz.getLeaderboardSummary(leaderboardIdentifier, first, count, summaryType, filter); }
    public static int hashCode(LeaderboardManager thizz) { return thizz.hashCode(); }
    public static void notify(LeaderboardManager thizz) { synchronized (thizz) { thizz.notify(); } }
    public static void notifyAll(LeaderboardManager thizz) { synchronized (thizz) { thizz.notifyAll(); } }
    public static PendingResult submitScore(LeaderboardManager thizz, String leaderboardIdentifier, long score) { return thizz.submitScore(leaderboardIdentifier, score); }
    public static String toString(LeaderboardManager thizz) { return thizz.toString(); }
}
