// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class StatisticsManagerMembers {
public com.corvane.quillo.sdk.pendingresult.PendingResult getMyStatistics() { throw new UnsupportedOperationException(); }
}
