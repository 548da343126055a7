// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class UserVariableMembers {
public static com.corvane.quillo.sdk.UserVariable CreateBoolVariable(java.lang.String a0, java.lang.Boolean a1) { throw new UnsupportedOperationException(); }
public static com.corvane.quillo.sdk.UserVariable CreateIntVariable(java.lang.String a0, java.lang.Integer a1) { throw new UnsupportedOperationException(); }
public java.lang.Boolean getBoolValue() { throw new UnsupportedOperationException(); }
public java.lang.Integer getIntValue() { throw new UnsupportedOperationException(); }
public java.lang.String getName() { throw new UnsupportedOperationException(); }
public sfs2x.client.entities.variables.UserVariable getSfsUserVariable() { throw new UnsupportedOperationException(); }
}
