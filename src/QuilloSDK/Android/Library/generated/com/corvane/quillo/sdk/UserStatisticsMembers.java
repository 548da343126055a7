// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSObject;

abstract class UserStatisticsMembers {
    public static UserStatistics createFromSFSObject(ISFSObject sfsObject, Quillo quillo) { throw new UnsupportedOperationException("createFromSFSObject"); }
    public Integer getLosses() { throw new UnsupportedOperationException("getLosses"); }
    public Integer getTies() { throw new UnsupportedOperationException("getTies"); }
    public Integer getWins() { throw new UnsupportedOperationException("getWins"); }
}
