// Written by tools/bindings/java.py.
package com.smartfoxserver.v2.entities.data;

import java.sql.ResultSet;
import java.util.Collection;
import java.util.Iterator;
import java.util.Set;

abstract class SFSObjectMembers {
    public boolean containsKey(String key) { throw new UnsupportedOperationException("containsKey"); }
    public SFSDataWrapper get(String key) { throw new UnsupportedOperationException("get"); }
    public Boolean getBool(String key) { throw new UnsupportedOperationException("getBool"); }
    public Collection getBoolArray(String key) { throw new UnsupportedOperationException("getBoolArray"); }
    public Byte getByte(String key) { throw new UnsupportedOperationException("getByte"); }
    public byte[] getByteArray(String key) { throw new UnsupportedOperationException("getByteArray"); }
    public Double getDouble(String key) { throw new UnsupportedOperationException("getDouble"); }
    public Collection getDoubleArray(String key) { throw new UnsupportedOperationException("getDoubleArray"); }
    public String getDump() { throw new UnsupportedOperationException("getDump"); }
    public String getDump(boolean format) { throw new UnsupportedOperationException("getDump"); }
    public Float getFloat(String key) { throw new UnsupportedOperationException("getFloat"); }
    public Collection getFloatArray(String key) { throw new UnsupportedOperationException("getFloatArray"); }
    public String getHexDump() { throw new UnsupportedOperationException("getHexDump"); }
    public Integer getInt(String key) { throw new UnsupportedOperationException("getInt"); }
    public Collection getIntArray(String key) { throw new UnsupportedOperationException("getIntArray"); }
    public Set getKeys() { throw new UnsupportedOperationException("getKeys"); }
    public Long getLong(String key) { throw new UnsupportedOperationException("getLong"); }
    public Collection getLongArray(String key) { throw new UnsupportedOperationException("getLongArray"); }
    public ISFSArray getSFSArray(String key) { throw new UnsupportedOperationException("getSFSArray"); }
    public ISFSObject getSFSObject(String key) { throw new UnsupportedOperationException("getSFSObject"); }
    public Short getShort(String key) { throw new UnsupportedOperationException("getShort"); }
    public Collection getShortArray(String key) { throw new UnsupportedOperationException("getShortArray"); }
    public Integer getUnsignedByte(String key) { throw new UnsupportedOperationException("getUnsignedByte"); }
    public Collection getUnsignedByteArray(String key) { throw new UnsupportedOperationException("getUnsignedByteArray"); }
    public String getUtfString(String key) { throw new UnsupportedOperationException("getUtfString"); }
    public Collection getUtfStringArray(String key) { throw new UnsupportedOperationException("getUtfStringArray"); }
    public boolean isNull(String key) { throw new UnsupportedOperationException("isNull"); }
    public Iterator iterator() { throw new UnsupportedOperationException("iterator"); }
    public static SFSObject newFromBinaryData(byte[] data) { throw new UnsupportedOperationException("newFromBinaryData"); }
    public static SFSObject newFromJsonData(String json) { throw new UnsupportedOperationException("newFromJsonData"); }
    public static SFSObject newFromObject(Object value) { throw new UnsupportedOperationException("newFromObject"); }
    public static SFSObject newFromResultSet(ResultSet resultSet) { throw new UnsupportedOperationException("newFromResultSet"); }
    public static SFSObject newInstance() { throw new UnsupportedOperationException("newInstance"); }
    public void put(String key, SFSDataWrapper value) { throw new UnsupportedOperationException("put"); }
    public void putBool(String key, boolean value) { throw new UnsupportedOperationException("putBool"); }
    public void putBoolArray(String key, Collection value) { throw new UnsupportedOperationException("putBoolArray"); }
    public void putByte(String key, byte value) { throw new UnsupportedOperationException("putByte"); }
    public void putByteArray(String key, byte[] value) { throw new UnsupportedOperationException("putByteArray"); }
    public void putClass(String key, Object value) { throw new UnsupportedOperationException("putClass"); }
    public void putDouble(String key, double value) { throw new UnsupportedOperationException("putDouble"); }
    public void putDoubleArray(String key, Collection value) { throw new UnsupportedOperationException("putDoubleArray"); }
    public void putFloat(String key, float value) { throw new UnsupportedOperationException("putFloat"); }
    public void putFloatArray(String key, Collection value) { throw new UnsupportedOperationException("putFloatArray"); }
    public void putInt(String key, int value) { throw new UnsupportedOperationException("putInt"); }
    public void putIntArray(String key, Collection value) { throw new UnsupportedOperationException("putIntArray"); }
    public void putLong(String key, long value) { throw new UnsupportedOperationException("putLong"); }
    public void putLongArray(String key, Collection value) { throw new UnsupportedOperationException("putLongArray"); }
    public void putNull(String key) { throw new UnsupportedOperationException("putNull"); }
    public void putSFSArray(String key, ISFSArray value) { throw new UnsupportedOperationException("putSFSArray"); }
    public void putSFSObject(String key, ISFSObject value) { throw new UnsupportedOperationException("putSFSObject"); }
    public void putShort(String key, short value) { throw new UnsupportedOperationException("putShort"); }
    public void putShortArray(String key, Collection value) { throw new UnsupportedOperationException("putShortArray"); }
    public void putUtfString(String key, String value) { throw new UnsupportedOperationException("putUtfString"); }
    public void putUtfStringArray(String key, Collection value) { throw new UnsupportedOperationException("putUtfStringArray"); }
    public boolean removeElement(String key) { throw new UnsupportedOperationException("removeElement"); }
    public int size() { throw new UnsupportedOperationException("size"); }
    public byte[] toBinary() { throw new UnsupportedOperationException("toBinary"); }
    public String toJson() { throw new UnsupportedOperationException("toJson"); }
}
