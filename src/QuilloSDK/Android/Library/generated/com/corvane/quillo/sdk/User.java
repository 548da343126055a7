// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class User {
public User(com.corvane.quillo.sdk.Quillo a0, sfs2x.client.entities.User a1, com.smartfoxserver.v2.entities.data.ISFSArray a2) {  }
public int getId() { throw new UnsupportedOperationException(); }
public java.lang.String getName() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.UserProfile getProfile() { throw new UnsupportedOperationException(); }
public sfs2x.client.entities.User getSfsUser() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.UserVariable getUserVariable(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.List getUserVariables() { throw new UnsupportedOperationException(); }
public boolean isItMe() { throw new UnsupportedOperationException(); }
public void setUserVariables(java.util.Collection a0) { throw new UnsupportedOperationException(); }
}
