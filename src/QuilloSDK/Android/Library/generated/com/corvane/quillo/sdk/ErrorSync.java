// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class ErrorSync {
public static com.corvane.quillo.sdk.Error createAuthenticationError() { return com.corvane.quillo.sdk.Error.createAuthenticationError(); }
public static com.corvane.quillo.sdk.Error createAuthenticationError(short a0) { return com.corvane.quillo.sdk.Error.createAuthenticationError(a0); }
public static com.corvane.quillo.sdk.Error createConnectionError() { return com.corvane.quillo.sdk.Error.createConnectionError(); }
public static com.corvane.quillo.sdk.Error createInternalError() { return com.corvane.quillo.sdk.Error.createInternalError(); }
public static com.corvane.quillo.sdk.Error createSmartFoxError(java.lang.Short a0, java.lang.String a1) { return com.corvane.quillo.sdk.Error.createSmartFoxError(a0, a1); }
public static com.corvane.quillo.sdk.Error createValueTooShortError(int a0, java.lang.String a1) { return com.corvane.quillo.sdk.Error.createValueTooShortError(a0, a1); }
public static boolean equals(com.corvane.quillo.sdk.Error a0, java.lang.Object a1) { return a0.equals(a1); }
public static java.lang.String getDump(com.corvane.quillo.sdk.Error a0, boolean a1) { return a0.getDump(a1); }
public static java.lang.String getFieldName(com.corvane.quillo.sdk.Error a0) { return a0.getFieldName(); }
public static java.lang.String getId(com.corvane.quillo.sdk.Error a0) { return a0.getId(); }
public static java.lang.Integer getIntParam(com.corvane.quillo.sdk.Error a0, java.lang.String a1) { return a0.getIntParam(a1); }
public static com.smartfoxserver.v2.entities.data.ISFSObject getParams(com.corvane.quillo.sdk.Error a0) { return a0.getParams(); }
public static java.lang.Short getShortParam(com.corvane.quillo.sdk.Error a0, java.lang.String a1) { return a0.getShortParam(a1); }
public static int hashCode(com.corvane.quillo.sdk.Error a0) { return a0.hashCode(); }
public static boolean isValid(com.corvane.quillo.sdk.Error a0) { return a0.isValid(); }
public static void notify(com.corvane.quillo.sdk.Error a0) { synchronized (a0) { a0.notify(); } }
public static void notifyAll(com.corvane.quillo.sdk.Error a0) { synchronized (a0) { a0.notifyAll(); } }
public static java.lang.String toString(com.corvane.quillo.sdk.Error a0) { return a0.toString(); }
}
