// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class MatchHistoryManagerSync {
public static boolean equals(com.corvane.quillo.sdk.MatchHistoryManager a0, java.lang.Object a1) { return a0.equals(a1); }
public static com.corvane.quillo.sdk.pendingresult.PendingResult getMatchHistory(com.corvane.quillo.sdk.MatchHistoryManager a0, int a1, int a2) { return a0.getMatchHistory(a1, a2); }
public static int hashCode(com.corvane.quillo.sdk.MatchHistoryManager a0) { return a0.hashCode(); }
public static void notify(com.corvane.quillo.sdk.MatchHistoryManager a0) { synchronized (a0) { a0.notify(); } }
public static void notifyAll(com.corvane.quillo.sdk.MatchHistoryManager a0) { synchronized (a0) { a0.notifyAll(); } }
public static com.corvane.quillo.sdk.pendingresult.PendingResult reportMatch(com.corvane.quillo.sdk.MatchHistoryManager a0, boolean a1, long a2) { return a0.reportMatch(a1, a2); }
public static java.lang.String toString(com.corvane.quillo.sdk.MatchHistoryManager a0) { return a0.toString(); }
}
