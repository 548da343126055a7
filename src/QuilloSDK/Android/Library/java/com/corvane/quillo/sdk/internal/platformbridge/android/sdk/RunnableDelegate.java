package com.corvane.quillo.sdk.internal.platformbridge.android.sdk;

/** A piece of work of the program, by the number of its record. */
public final class RunnableDelegate extends DelegateCallback implements Runnable {
    public RunnableDelegate(int data) { super(Native.notifyEntry(), data, Native.freeEntry()); }

    @Override public void run() { call(); }
}
