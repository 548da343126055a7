package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.*;

/** A value that a user tells the others: yes or no, a number, or nothing. */
public class UserVariable extends UserVariableMembers {
    private final String name;
    private final Object value;

    public UserVariable(sfs2x.client.entities.variables.UserVariable given) { throw new UnsupportedOperationException(); }

    UserVariable(String name, Object value) {
        this.name = name;
        this.value = value;
    }

    public static UserVariable CreateBoolVariable(String name, Boolean value) { return new UserVariable(name, value); }
    public static UserVariable CreateIntVariable(String name, Integer value) { return new UserVariable(name, value); }

    @Override public String getName() { return name; }
    @Override public Boolean getBoolValue() { return value instanceof Boolean it ? it : null; }
    @Override public Integer getIntValue() { return value instanceof Integer it ? it : null; }
    @Override public String toString() { return name + "=" + value; }

    void writeTo(SFSObject tree) {
        tree.put(name, new SFSDataWrapper(value == null ? SFSDataType.NULL : value instanceof Boolean ? SFSDataType.BOOL : SFSDataType.INT, value));
    }
}
