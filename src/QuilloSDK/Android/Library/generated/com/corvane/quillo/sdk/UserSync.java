// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class UserSync {
public static boolean equals(com.corvane.quillo.sdk.User a0, java.lang.Object a1) { return a0.equals(a1); }
public static int getId(com.corvane.quillo.sdk.User a0) { return a0.getId(); }
public static java.lang.String getName(com.corvane.quillo.sdk.User a0) { return a0.getName(); }
public static com.corvane.quillo.sdk.UserProfile getProfile(com.corvane.quillo.sdk.User a0) { return a0.getProfile(); }
public static sfs2x.client.entities.User getSfsUser(com.corvane.quillo.sdk.User a0) { return a0.getSfsUser(); }
public static com.corvane.quillo.sdk.UserVariable getUserVariable(com.corvane.quillo.sdk.User a0, java.lang.String a1) { return a0.getUserVariable(a1); }
public static java.util.List getUserVariables(com.corvane.quillo.sdk.User a0) { return a0.getUserVariables(); }
public static int hashCode(com.corvane.quillo.sdk.User a0) { return a0.hashCode(); }
public static boolean isItMe(com.corvane.quillo.sdk.User a0) { return a0.isItMe(); }
public static void notify(com.corvane.quillo.sdk.User a0) { synchronized (a0) { a0.notify(); } }
public static void notifyAll(com.corvane.quillo.sdk.User a0) { synchronized (a0) { a0.notifyAll(); } }
public static void setUserVariables(com.corvane.quillo.sdk.User a0, java.util.Collection a1) { a0.setUserVariables(a1); }
public static java.lang.String toString(com.corvane.quillo.sdk.User a0) { return a0.toString(); }
}
