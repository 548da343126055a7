// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSObject;
import java.util.Collection;
import java.util.Set;

abstract class DataMembers {
    public static final int ELEMENT_TYPE_NULL = 0;
    public static final int ELEMENT_TYPE_BOOL = 1;
    public static final int ELEMENT_TYPE_BYTE = 2;
    public static final int ELEMENT_TYPE_SHORT = 3;
    public static final int ELEMENT_TYPE_INT = 4;
    public static final int ELEMENT_TYPE_LONG = 5;
    public static final int ELEMENT_TYPE_FLOAT = 6;
    public static final int ELEMENT_TYPE_DOUBLE = 7;
    public static final int ELEMENT_TYPE_STRING = 8;
    public static final int ELEMENT_TYPE_BOOL_ARRAY = 9;
    public static final int ELEMENT_TYPE_BYTE_ARRAY = 10;
    public static final int ELEMENT_TYPE_SHORT_ARRAY = 11;
    public static final int ELEMENT_TYPE_INT_ARRAY = 12;
    public static final int ELEMENT_TYPE_LONG_ARRAY = 13;
    public static final int ELEMENT_TYPE_FLOAT_ARRAY = 14;
    public static final int ELEMENT_TYPE_DOUBLE_ARRAY = 15;
    public static final int ELEMENT_TYPE_STRING_ARRAY = 16;
    public static final int ELEMENT_TYPE_DATA_ARRAY = 17;
    public static final int ELEMENT_TYPE_DATA = 18;
    public boolean containsKey(String key) { throw new UnsupportedOperationException("containsKey"); }
    public static Data createFromData(Data data) { throw new UnsupportedOperationException("createFromData"); }
    public DataWrapper get(String key) { throw new UnsupportedOperationException("get"); }
    public Boolean getBool(String key) { throw new UnsupportedOperationException("getBool"); }
    public Collection getBoolArray(String key) { throw new UnsupportedOperationException("getBoolArray"); }
    public Byte getByte(String key) { throw new UnsupportedOperationException("getByte"); }
    public byte[] getByteArray(String key) { throw new UnsupportedOperationException("getByteArray"); }
    public Data getData(String key) { throw new UnsupportedOperationException("getData"); }
    public DataArray getDataArray(String key) { throw new UnsupportedOperationException("getDataArray"); }
    public Double getDouble(String key) { throw new UnsupportedOperationException("getDouble"); }
    public Collection getDoubleArray(String key) { throw new UnsupportedOperationException("getDoubleArray"); }
    public String getDump(boolean format) { throw new UnsupportedOperationException("getDump"); }
    public int getElementType(String key) { throw new UnsupportedOperationException("getElementType"); }
    public Float getFloat(String key) { throw new UnsupportedOperationException("getFloat"); }
    public Collection getFloatArray(String key) { throw new UnsupportedOperationException("getFloatArray"); }
    public Integer getInt(String key) { throw new UnsupportedOperationException("getInt"); }
    public Collection getIntArray(String key) { throw new UnsupportedOperationException("getIntArray"); }
    public Set getKeys() { throw new UnsupportedOperationException("getKeys"); }
    public Long getLong(String key) { throw new UnsupportedOperationException("getLong"); }
    public Collection getLongArray(String key) { throw new UnsupportedOperationException("getLongArray"); }
    public ISFSObject getSfsObject() { throw new UnsupportedOperationException("getSfsObject"); }
    public Short getShort(String key) { throw new UnsupportedOperationException("getShort"); }
    public Collection getShortArray(String key) { throw new UnsupportedOperationException("getShortArray"); }
    public String getString(String key) { throw new UnsupportedOperationException("getString"); }
    public Collection getStringArray(String key) { throw new UnsupportedOperationException("getStringArray"); }
    public void put(String key, DataWrapper value) { throw new UnsupportedOperationException("put"); }
    public void putBool(String key, Boolean value) { throw new UnsupportedOperationException("putBool"); }
    public void putBoolArray(String key, Collection value) { throw new UnsupportedOperationException("putBoolArray"); }
    public void putByte(String key, Byte value) { throw new UnsupportedOperationException("putByte"); }
    public void putByteArray(String key, byte[] value) { throw new UnsupportedOperationException("putByteArray"); }
    public void putData(String key, Data value) { throw new UnsupportedOperationException("putData"); }
    public void putDataArray(String key, DataArray value) { throw new UnsupportedOperationException("putDataArray"); }
    public void putDouble(String key, Double value) { throw new UnsupportedOperationException("putDouble"); }
    public void putDoubleArray(String key, Collection value) { throw new UnsupportedOperationException("putDoubleArray"); }
    public void putFloat(String key, Float value) { throw new UnsupportedOperationException("putFloat"); }
    public void putFloatArray(String key, Collection value) { throw new UnsupportedOperationException("putFloatArray"); }
    public void putInt(String key, Integer value) { throw new UnsupportedOperationException("putInt"); }
    public void putIntArray(String key, Collection value) { throw new UnsupportedOperationException("putIntArray"); }
    public void putLong(String key, Long value) { throw new UnsupportedOperationException("putLong"); }
    public void putLongArray(String key, Collection value) { throw new UnsupportedOperationException("putLongArray"); }
    public void putShort(String key, Short value) { throw new UnsupportedOperationException("putShort"); }
    public void putShortArray(String key, Collection value) { throw new UnsupportedOperationException("putShortArray"); }
    public void putString(String key, String value) { throw new UnsupportedOperationException("putString"); }
    public void putStringArray(String key, Collection value) { throw new UnsupportedOperationException("putStringArray"); }
    public void removeElement(String key) { throw new UnsupportedOperationException("removeElement"); }
    public int size() { throw new UnsupportedOperationException("size"); }
}
