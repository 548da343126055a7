// Written by tools/bindings/java.py.
package com.smartfoxserver.v2.entities.data;

abstract class SFSDataWrapperMembers {
public java.lang.Object getObject() { throw new UnsupportedOperationException(); }
public com.smartfoxserver.v2.entities.data.SFSDataType getTypeId() { throw new UnsupportedOperationException(); }
}
