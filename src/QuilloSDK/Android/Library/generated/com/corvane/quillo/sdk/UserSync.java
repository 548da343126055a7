// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import java.util.Collection;
import java.util.List;

public class UserSync {
    public static boolean equals(User thizz, Object other) { return thizz.equals(other); }
    public static int getId(User thizz) { return thizz.getId(); }
    public static String getName(User thizz) { return thizz.getName(); }
    public static UserProfile getProfile(User thizz) { return thizz.getProfile(); }
    public static sfs2x.client.entities.User getSfsUser(User thizz) { return thizz.getSfsUser(); }
    public static UserVariable getUserVariable(User thizz, String name) { return thizz.getUserVariable(name); }
    public static List getUserVariables(User thizz) { return thizz.getUserVariables(); }
    public static int hashCode(User thizz) { return thizz.hashCode(); }
    public static boolean isItMe(User thizz) { return thizz.isItMe(); }
    public static void notify(User thizz) { synchronized (thizz) { thizz.notify(); } }
    public static void notifyAll(User thizz) { synchronized (thizz) { thizz.notifyAll(); } }
    public static void setUserVariables(User thizz, Collection userVariables) { thizz.setUserVariables(userVariables); }
    public static String toString(User thizz) { return thizz.toString(); }
}
