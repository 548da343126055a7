package com.corvane.quillo.sdk.internal.platformbridge.android.sdk;

/** A listener of the program. Two of one class with one hash code are the same listener: that is how it is found when it goes. */
public abstract class Adapter {
    protected final DelegateCallbackBase delegate;
    private final int hashCode;

    protected Adapter(int hashCode, DelegateCallbackBase delegate) {
        this.hashCode = hashCode;
        this.delegate = delegate;
    }

    /** It listens no more: the program forgets also what it has been told and not yet handed on. */
    public final void silence() { delegate.silence(); }

    @Override public final boolean equals(Object other) { return other != null && other.getClass() == getClass() && other.hashCode() == hashCode; }
    @Override public final int hashCode() { return hashCode; }
}
