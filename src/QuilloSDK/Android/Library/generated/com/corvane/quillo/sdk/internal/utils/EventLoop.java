// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk.internal.utils;

/** Only its name is needed. */
public class EventLoop {
    public static class Handler { }
}
