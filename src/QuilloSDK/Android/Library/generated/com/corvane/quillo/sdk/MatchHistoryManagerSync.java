// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;

public class MatchHistoryManagerSync {
    public static boolean equals(MatchHistoryManager thizz, Object other) { return thizz.equals(other); }
    public static PendingResult getMatchHistory(MatchHistoryManager thizz, int first, int count) { return thizz.getMatchHistory(first, count); }
    public static int hashCode(MatchHistoryManager thizz) { return thizz.hashCode(); }
    public static void notify(MatchHistoryManager thizz) { synchronized (thizz) { thizz.notify(); } }
    public static void notifyAll(MatchHistoryManager thizz) { synchronized (thizz) { thizz.notifyAll(); } }
    public static PendingResult reportMatch(MatchHistoryManager thizz, boolean winner, long score) { return thizz.reportMatch(winner, score); }
    public static String toString(MatchHistoryManager thizz) { return thizz.toString(); }
}
