// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public enum ResourceSize {
    SMALL, NORMAL, LARGE;
    public int getHeightInDip() { throw new UnsupportedOperationException(); }
    public int getHeightInPx() { throw new UnsupportedOperationException(); }
    public String getName() { throw new UnsupportedOperationException(); }
    public int getWidthInDip() { throw new UnsupportedOperationException(); }
    public int getWidthInPx() { throw new UnsupportedOperationException(); }
}
