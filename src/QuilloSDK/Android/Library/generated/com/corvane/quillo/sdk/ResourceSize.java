// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public enum ResourceSize {
    SMALL, NORMAL, LARGE;
    public int getHeightInDip() { throw new UnsupportedOperationException("getHeightInDip"); }
    public int getHeightInPx() { throw new UnsupportedOperationException("getHeightInPx"); }
    public String getName() { throw new UnsupportedOperationException("getName"); }
    public int getWidthInDip() { throw new UnsupportedOperationException("getWidthInDip"); }
    public int getWidthInPx() { throw new UnsupportedOperationException("getWidthInPx"); }
}
