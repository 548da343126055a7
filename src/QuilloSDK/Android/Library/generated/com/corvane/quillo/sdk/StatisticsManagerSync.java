// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class StatisticsManagerSync {
public static boolean equals(com.corvane.quillo.sdk.StatisticsManager a0, java.lang.Object a1) { return a0.equals(a1); }
public static com.corvane.quillo.sdk.pendingresult.PendingResult getMyStatistics(com.corvane.quillo.sdk.StatisticsManager a0) { return a0.getMyStatistics(); }
public static int hashCode(com.corvane.quillo.sdk.StatisticsManager a0) { return a0.hashCode(); }
public static void notify(com.corvane.quillo.sdk.StatisticsManager a0) { synchronized (a0) { a0.notify(); } }
public static void notifyAll(com.corvane.quillo.sdk.StatisticsManager a0) { synchronized (a0) { a0.notifyAll(); } }
public static java.lang.String toString(com.corvane.quillo.sdk.StatisticsManager a0) { return a0.toString(); }
}
