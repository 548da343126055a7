// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public enum LeaderboardSummaryType {
    MONTHLY, OVERALL, WEEKLY;
}
