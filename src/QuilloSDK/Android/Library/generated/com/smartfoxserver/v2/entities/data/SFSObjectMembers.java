// Written by tools/bindings/java.py.
package com.smartfoxserver.v2.entities.data;

import java.sql.ResultSet;
import java.util.Collection;
import java.util.Iterator;
import java.util.Set;

abstract class SFSObjectMembers {
    public boolean containsKey(String key) { throw new UnsupportedOperationException("containsKey"); }
    public SFSDataWrapper get(String key) { throw new UnsupportedOperationException("get"); }
    public Boolean getBool(String key) { SFSDataWrapper it = get(key); return it == null ? null : (Boolean) it.getObject(); }
    public Collection getBoolArray(String key) { SFSDataWrapper it = get(key); return it == null ? null : (Collection) it.getObject(); }
    public Byte getByte(String key) { SFSDataWrapper it = get(key); return it == null ? null : (Byte) it.getObject(); }
    public byte[] getByteArray(String key) { SFSDataWrapper it = get(key); return it == null ? null : (byte[]) it.getObject(); }
    public Double getDouble(String key) { SFSDataWrapper it = get(key); return it == null ? null : (Double) it.getObject(); }
    public Collection getDoubleArray(String key) { SFSDataWrapper it = get(key); return it == null ? null : (Collection) it.getObject(); }
    public String getDump() { throw new UnsupportedOperationException("getDump"); }
    public String getDump(boolean format) { throw new UnsupportedOperationException("getDump"); }
    public Float getFloat(String key) { SFSDataWrapper it = get(key); return it == null ? null : (Float) it.getObject(); }
    public Collection getFloatArray(String key) { SFSDataWrapper it = get(key); return it == null ? null : (Collection) it.getObject(); }
    public String getHexDump() { throw new UnsupportedOperationException("getHexDump"); }
    public Integer getInt(String key) { SFSDataWrapper it = get(key); return it == null ? null : (Integer) it.getObject(); }
    public Collection getIntArray(String key) { SFSDataWrapper it = get(key); return it == null ? null : (Collection) it.getObject(); }
    public Set getKeys() { throw new UnsupportedOperationException("getKeys"); }
    public Long getLong(String key) { SFSDataWrapper it = get(key); return it == null ? null : (Long) it.getObject(); }
    public Collection getLongArray(String key) { SFSDataWrapper it = get(key); return it == null ? null : (Collection) it.getObject(); }
    public ISFSArray getSFSArray(String key) { SFSDataWrapper it = get(key); return it == null ? null : (ISFSArray) it.getObject(); }
    public ISFSObject getSFSObject(String key) { SFSDataWrapper it = get(key); return it == null ? null : (ISFSObject) it.getObject(); }
    public Short getShort(String key) { SFSDataWrapper it = get(key); return it == null ? null : (Short) it.getObject(); }
    public Collection getShortArray(String key) { SFSDataWrapper it = get(key); return it == null ? null : (Collection) it.getObject(); }
    public Integer getUnsignedByte(String key) { throw new UnsupportedOperationException("getUnsignedByte"); }
    public Collection getUnsignedByteArray(String key) { throw new UnsupportedOperationException("getUnsignedByteArray"); }
    public String getUtfString(String key) { SFSDataWrapper it = get(key); return it == null ? null : (String) it.getObject(); }
    public Collection getUtfStringArray(String key) { SFSDataWrapper it = get(key); return it == null ? null : (Collection) it.getObject(); }
    public boolean isNull(String key) { throw new UnsupportedOperationException("isNull"); }
    public Iterator iterator() { throw new UnsupportedOperationException("iterator"); }
    public static SFSObject newFromBinaryData(byte[] data) { throw new UnsupportedOperationException("newFromBinaryData"); }
    public static SFSObject newFromJsonData(String json) { throw new UnsupportedOperationException("newFromJsonData"); }
    public static SFSObject newFromObject(Object value) { throw new UnsupportedOperationException("newFromObject"); }
    public static SFSObject newFromResultSet(ResultSet resultSet) { throw new UnsupportedOperationException("newFromResultSet"); }
    public static SFSObject newInstance() { throw new UnsupportedOperationException("newInstance"); }
    public void put(String key, SFSDataWrapper value) { throw new UnsupportedOperationException("put"); }
    public void putBool(String key, boolean value) { put(key, new SFSDataWrapper(SFSDataType.BOOL, value)); }
    public void putBoolArray(String key, Collection value) { put(key, new SFSDataWrapper(SFSDataType.BOOL_ARRAY, value)); }
    public void putByte(String key, byte value) { put(key, new SFSDataWrapper(SFSDataType.BYTE, value)); }
    public void putByteArray(String key, byte[] value) { put(key, new SFSDataWrapper(SFSDataType.BYTE_ARRAY, value)); }
    public void putClass(String key, Object value) { put(key, new SFSDataWrapper(SFSDataType.CLASS, value)); }
    public void putDouble(String key, double value) { put(key, new SFSDataWrapper(SFSDataType.DOUBLE, value)); }
    public void putDoubleArray(String key, Collection value) { put(key, new SFSDataWrapper(SFSDataType.DOUBLE_ARRAY, value)); }
    public void putFloat(String key, float value) { put(key, new SFSDataWrapper(SFSDataType.FLOAT, value)); }
    public void putFloatArray(String key, Collection value) { put(key, new SFSDataWrapper(SFSDataType.FLOAT_ARRAY, value)); }
    public void putInt(String key, int value) { put(key, new SFSDataWrapper(SFSDataType.INT, value)); }
    public void putIntArray(String key, Collection value) { put(key, new SFSDataWrapper(SFSDataType.INT_ARRAY, value)); }
    public void putLong(String key, long value) { put(key, new SFSDataWrapper(SFSDataType.LONG, value)); }
    public void putLongArray(String key, Collection value) { put(key, new SFSDataWrapper(SFSDataType.LONG_ARRAY, value)); }
    public void putNull(String key) { put(key, new SFSDataWrapper(SFSDataType.NULL, null)); }
    public void putSFSArray(String key, ISFSArray value) { put(key, new SFSDataWrapper(SFSDataType.SFS_ARRAY, value)); }
    public void putSFSObject(String key, ISFSObject value) { put(key, new SFSDataWrapper(SFSDataType.SFS_OBJECT, value)); }
    public void putShort(String key, short value) { put(key, new SFSDataWrapper(SFSDataType.SHORT, value)); }
    public void putShortArray(String key, Collection value) { put(key, new SFSDataWrapper(SFSDataType.SHORT_ARRAY, value)); }
    public void putUtfString(String key, String value) { put(key, new SFSDataWrapper(SFSDataType.UTF_STRING, value)); }
    public void putUtfStringArray(String key, Collection value) { put(key, new SFSDataWrapper(SFSDataType.UTF_STRING_ARRAY, value)); }
    public boolean removeElement(String key) { throw new UnsupportedOperationException("removeElement"); }
    public int size() { throw new UnsupportedOperationException("size"); }
    public byte[] toBinary() { throw new UnsupportedOperationException("toBinary"); }
    public String toJson() { throw new UnsupportedOperationException("toJson"); }
}
