// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class UserStatisticsMembers {
public static com.corvane.quillo.sdk.UserStatistics createFromSFSObject(com.smartfoxserver.v2.entities.data.ISFSObject a0, com.corvane.quillo.sdk.Quillo a1) { throw new UnsupportedOperationException(); }
public java.lang.Integer getLosses() { throw new UnsupportedOperationException(); }
public java.lang.Integer getTies() { throw new UnsupportedOperationException(); }
public java.lang.Integer getWins() { throw new UnsupportedOperationException(); }
}
