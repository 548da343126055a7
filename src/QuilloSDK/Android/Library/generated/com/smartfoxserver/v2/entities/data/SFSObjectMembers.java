// Written by tools/bindings/java.py.
package com.smartfoxserver.v2.entities.data;

import java.sql.ResultSet;
import java.util.Collection;
import java.util.Iterator;
import java.util.Set;

abstract class SFSObjectMembers {
    public boolean containsKey(String key) { throw new UnsupportedOperationException(); }
    public SFSDataWrapper get(String key) { throw new UnsupportedOperationException(); }
    public Boolean getBool(String key) { throw new UnsupportedOperationException(); }
    public Collection getBoolArray(String key) { throw new UnsupportedOperationException(); }
    public Byte getByte(String key) { throw new UnsupportedOperationException(); }
    public byte[] getByteArray(String key) { throw new UnsupportedOperationException(); }
    public Double getDouble(String key) { throw new UnsupportedOperationException(); }
    public Collection getDoubleArray(String key) { throw new UnsupportedOperationException(); }
    public String getDump() { throw new UnsupportedOperationException(); }
    public String getDump(boolean format) { throw new UnsupportedOperationException(); }
    public Float getFloat(String key) { throw new UnsupportedOperationException(); }
    public Collection getFloatArray(String key) { throw new UnsupportedOperationException(); }
    public String getHexDump() { throw new UnsupportedOperationException(); }
    public Integer getInt(String key) { throw new UnsupportedOperationException(); }
    public Collection getIntArray(String key) { throw new UnsupportedOperationException(); }
    public Set getKeys() { throw new UnsupportedOperationException(); }
    public Long getLong(String key) { throw new UnsupportedOperationException(); }
    public Collection getLongArray(String key) { throw new UnsupportedOperationException(); }
    public ISFSArray getSFSArray(String key) { throw new UnsupportedOperationException(); }
    public ISFSObject getSFSObject(String key) { throw new UnsupportedOperationException(); }
    public Short getShort(String key) { throw new UnsupportedOperationException(); }
    public Collection getShortArray(String key) { throw new UnsupportedOperationException(); }
    public Integer getUnsignedByte(String key) { throw new UnsupportedOperationException(); }
    public Collection getUnsignedByteArray(String key) { throw new UnsupportedOperationException(); }
    public String getUtfString(String key) { throw new UnsupportedOperationException(); }
    public Collection getUtfStringArray(String key) { throw new UnsupportedOperationException(); }
    public boolean isNull(String key) { throw new UnsupportedOperationException(); }
    public Iterator iterator() { throw new UnsupportedOperationException(); }
    public static SFSObject newFromBinaryData(byte[] data) { throw new UnsupportedOperationException(); }
    public static SFSObject newFromJsonData(String json) { throw new UnsupportedOperationException(); }
    public static SFSObject newFromObject(Object value) { throw new UnsupportedOperationException(); }
    public static SFSObject newFromResultSet(ResultSet resultSet) { throw new UnsupportedOperationException(); }
    public static SFSObject newInstance() { throw new UnsupportedOperationException(); }
    public void put(String key, SFSDataWrapper value) { throw new UnsupportedOperationException(); }
    public void putBool(String key, boolean value) { throw new UnsupportedOperationException(); }
    public void putBoolArray(String key, Collection value) { throw new UnsupportedOperationException(); }
    public void putByte(String key, byte value) { throw new UnsupportedOperationException(); }
    public void putByteArray(String key, byte[] value) { throw new UnsupportedOperationException(); }
    public void putClass(String key, Object value) { throw new UnsupportedOperationException(); }
    public void putDouble(String key, double value) { throw new UnsupportedOperationException(); }
    public void putDoubleArray(String key, Collection value) { throw new UnsupportedOperationException(); }
    public void putFloat(String key, float value) { throw new UnsupportedOperationException(); }
    public void putFloatArray(String key, Collection value) { throw new UnsupportedOperationException(); }
    public void putInt(String key, int value) { throw new UnsupportedOperationException(); }
    public void putIntArray(String key, Collection value) { throw new UnsupportedOperationException(); }
    public void putLong(String key, long value) { throw new UnsupportedOperationException(); }
    public void putLongArray(String key, Collection value) { throw new UnsupportedOperationException(); }
    public void putNull(String key) { throw new UnsupportedOperationException(); }
    public void putSFSArray(String key, ISFSArray value) { throw new UnsupportedOperationException(); }
    public void putSFSObject(String key, ISFSObject value) { throw new UnsupportedOperationException(); }
    public void putShort(String key, short value) { throw new UnsupportedOperationException(); }
    public void putShortArray(String key, Collection value) { throw new UnsupportedOperationException(); }
    public void putUtfString(String key, String value) { throw new UnsupportedOperationException(); }
    public void putUtfStringArray(String key, Collection value) { throw new UnsupportedOperationException(); }
    public boolean removeElement(String key) { throw new UnsupportedOperationException(); }
    public int size() { throw new UnsupportedOperationException(); }
    public byte[] toBinary() { throw new UnsupportedOperationException(); }
    public String toJson() { throw new UnsupportedOperationException(); }
}
