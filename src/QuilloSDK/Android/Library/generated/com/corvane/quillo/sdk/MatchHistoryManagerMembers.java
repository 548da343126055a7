// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.pendingresult.PendingResult;

abstract class MatchHistoryManagerMembers {
    public PendingResult getMatchHistory(int first, int count) { throw new UnsupportedOperationException("getMatchHistory"); }
    public PendingResult reportMatch(boolean winner, long score) { throw new UnsupportedOperationException("reportMatch"); }
}
