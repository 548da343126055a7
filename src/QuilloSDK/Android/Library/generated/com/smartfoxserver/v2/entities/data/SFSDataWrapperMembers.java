// Written by tools/bindings/java.py.
package com.smartfoxserver.v2.entities.data;

abstract class SFSDataWrapperMembers {
    public Object getObject() { throw new UnsupportedOperationException("getObject"); }
    public SFSDataType getTypeId() { throw new UnsupportedOperationException("getTypeId"); }
}
