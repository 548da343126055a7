// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class ErrorHandler {
public ErrorHandler() {  }
public static com.corvane.quillo.sdk.ErrorReporter DEFAULT_ERROR_REPORTER;
public com.corvane.quillo.sdk.ErrorReporter getErrorReporter() { throw new UnsupportedOperationException(); }
public void reportError(java.lang.RuntimeException a0) { throw new UnsupportedOperationException(); }
public void setErrorReporter(com.corvane.quillo.sdk.ErrorReporter a0) { throw new UnsupportedOperationException(); }
}
