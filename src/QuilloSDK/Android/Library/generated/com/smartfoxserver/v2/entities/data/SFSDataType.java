// Written by tools/bindings/java.py.
package com.smartfoxserver.v2.entities.data;

public enum SFSDataType {
    NULL, BOOL, BYTE, SHORT, INT, LONG, FLOAT, DOUBLE, UTF_STRING, BOOL_ARRAY, BYTE_ARRAY, SHORT_ARRAY, INT_ARRAY, LONG_ARRAY, FLOAT_ARRAY, DOUBLE_ARRAY, UTF_STRING_ARRAY, SFS_ARRAY, SFS_OBJECT, CLASS;
    public static SFSDataType fromClass(Class type) { throw new UnsupportedOperationException("fromClass"); }
    public static SFSDataType fromTypeId(int typeId) { throw new UnsupportedOperationException("fromTypeId"); }
    public int getTypeID() { throw new UnsupportedOperationException("getTypeID"); }
}
