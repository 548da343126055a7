// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class DataWrapper {
public DataWrapper(int a0, java.lang.Object a1) {  }
public DataWrapper(com.smartfoxserver.v2.entities.data.SFSDataWrapper a0) {  }
public java.lang.Object getObject() { throw new UnsupportedOperationException(); }
public com.smartfoxserver.v2.entities.data.SFSDataWrapper getSfsDataWrapper() { throw new UnsupportedOperationException(); }
public int getType() { throw new UnsupportedOperationException(); }
}
