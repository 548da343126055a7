// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class LeaderboardManagerSync {
public static boolean equals(com.corvane.quillo.sdk.LeaderboardManager a0, java.lang.Object a1) { return a0.equals(a1); }
public static com.corvane.quillo.sdk.pendingresult.PendingResult getLeaderboardSummary(com.corvane.quillo.sdk.LeaderboardManager a0, java.lang.String a1, int a2, int a3, com.corvane.quillo.sdk.LeaderboardSummaryType a4, java.lang.String a5) { return a0.getLeaderboardSummary(a1, a2, a3, a4, a5); }
public static int hashCode(com.corvane.quillo.sdk.LeaderboardManager a0) { return a0.hashCode(); }
public static void notify(com.corvane.quillo.sdk.LeaderboardManager a0) { synchronized (a0) { a0.notify(); } }
public static void notifyAll(com.corvane.quillo.sdk.LeaderboardManager a0) { synchronized (a0) { a0.notifyAll(); } }
public static com.corvane.quillo.sdk.pendingresult.PendingResult submitScore(com.corvane.quillo.sdk.LeaderboardManager a0, java.lang.String a1, long a2) { return a0.submitScore(a1, a2); }
public static java.lang.String toString(com.corvane.quillo.sdk.LeaderboardManager a0) { return a0.toString(); }
}
