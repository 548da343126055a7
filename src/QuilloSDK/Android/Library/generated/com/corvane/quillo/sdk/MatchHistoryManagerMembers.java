// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class MatchHistoryManagerMembers {
public com.corvane.quillo.sdk.pendingresult.PendingResult getMatchHistory(int a0, int a1) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.pendingresult.PendingResult reportMatch(boolean a0, long a1) { throw new UnsupportedOperationException(); }
}
