// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSObject;

abstract class UserStatisticsMembers {
    public static UserStatistics createFromSFSObject(ISFSObject sfsObject, Quillo quillo) { throw new UnsupportedOperationException(); }
    public Integer getLosses() { throw new UnsupportedOperationException(); }
    public Integer getTies() { throw new UnsupportedOperationException(); }
    public Integer getWins() { throw new UnsupportedOperationException(); }
}
