// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class UserVariableMembers {
    public static UserVariable CreateBoolVariable(String name, Boolean value) { throw new UnsupportedOperationException("CreateBoolVariable"); }
    public static UserVariable CreateIntVariable(String name, Integer value) { throw new UnsupportedOperationException("CreateIntVariable"); }
    public Boolean getBoolValue() { throw new UnsupportedOperationException("getBoolValue"); }
    public Integer getIntValue() { throw new UnsupportedOperationException("getIntValue"); }
    public String getName() { throw new UnsupportedOperationException("getName"); }
    public sfs2x.client.entities.variables.UserVariable getSfsUserVariable() { throw new UnsupportedOperationException("getSfsUserVariable"); }
}
