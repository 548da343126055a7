// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class UserVariableMembers {
    public static UserVariable CreateBoolVariable(String name, Boolean value) { throw new UnsupportedOperationException(); }
    public static UserVariable CreateIntVariable(String name, Integer value) { throw new UnsupportedOperationException(); }
    public Boolean getBoolValue() { throw new UnsupportedOperationException(); }
    public Integer getIntValue() { throw new UnsupportedOperationException(); }
    public String getName() { throw new UnsupportedOperationException(); }
    public sfs2x.client.entities.variables.UserVariable getSfsUserVariable() { throw new UnsupportedOperationException(); }
}
