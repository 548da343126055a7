// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class ErrorHandler {
    public static ErrorReporter DEFAULT_ERROR_REPORTER;
    public ErrorHandler() { }
    public ErrorReporter getErrorReporter() { throw new UnsupportedOperationException("getErrorReporter"); }
    public void reportError(RuntimeException runtimeException) { throw new UnsupportedOperationException("reportError"); }
    public void setErrorReporter(ErrorReporter errorReporter) { throw new UnsupportedOperationException("setErrorReporter"); }
}
