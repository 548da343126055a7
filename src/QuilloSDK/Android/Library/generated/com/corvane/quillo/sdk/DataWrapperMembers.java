// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.SFSDataWrapper;

abstract class DataWrapperMembers {
    public Object getObject() { throw new UnsupportedOperationException("getObject"); }
    public SFSDataWrapper getSfsDataWrapper() { throw new UnsupportedOperationException("getSfsDataWrapper"); }
    public int getType() { throw new UnsupportedOperationException("getType"); }
}
