// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;

public class StatisticsManagerSync {
    public static boolean equals(StatisticsManager thizz, Object other) { return thizz.equals(other); }
    public static PendingResult getMyStatistics(StatisticsManager thizz) { return thizz.getMyStatistics(); }
    public static int hashCode(StatisticsManager thizz) { return thizz.hashCode(); }
    public static void notify(StatisticsManager thizz) { synchronized (thizz) { thizz.notify(); } }
    public static void notifyAll(StatisticsManager thizz) { synchronized (thizz) { thizz.notifyAll(); } }
    public static String toString(StatisticsManager thizz) { return thizz.toString(); }
}
