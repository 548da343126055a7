// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;

abstract class StatisticsManagerMembers {
    public PendingResult getMyStatistics() { throw new UnsupportedOperationException("getMyStatistics"); }
}
