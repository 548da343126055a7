// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSObject;

public class ErrorSync {
    public static Error createAuthenticationError() { return Error.createAuthenticationError(); }
    public static Error createAuthenticationError(short errorCode) { return Error.createAuthenticationError(errorCode); }
    public static Error createConnectionError() { return Error.createConnectionError(); }
    public static Error createInternalError() { return Error.createInternalError(); }
    public static Error createSmartFoxError(Short errorCode, String errorMsg) { return Error.createSmartFoxError(errorCode, errorMsg); }
    public static Error createValueTooShortError(int minLength, String fieldName) { return Error.createValueTooShortError(minLength, fieldName); }
    public static boolean equals(Error thizz, Object other) { return thizz.equals(other); }
    public static String getDump(Error thizz, boolean format) { return thizz.getDump(format); }
    public static String getFieldName(Error thizz) { return thizz.getFieldName(); }
    public static String getId(Error thizz) { return thizz.getId(); }
    public static Integer getIntParam(Error thizz, String name) { return thizz.getIntParam(name); }
    public static ISFSObject getParams(Error thizz) { return thizz.getParams(); }
    public static Short getShortParam(Error thizz, String name) { return thizz.getShortParam(name); }
    public static int hashCode(Error thizz) { return thizz.hashCode(); }
    public static boolean isValid(Error thizz) { return thizz.isValid(); }
    public static void notify(Error thizz) { synchronized (thizz) { thizz.notify(); } }
    public static void notifyAll(Error thizz) { synchronized (thizz) { thizz.notifyAll(); } }
    public static String toString(Error thizz) { return thizz.toString(); }
}
