// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public interface ErrorReporter {
    void onError(RuntimeException runtimeException);
}
