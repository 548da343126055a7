// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSObject;
import java.util.Collection;
import java.util.Set;

abstract class DataMembers {
    public static int ELEMENT_TYPE_NULL;
    public static int ELEMENT_TYPE_BOOL;
    public static int ELEMENT_TYPE_BYTE;
    public static int ELEMENT_TYPE_SHORT;
    public static int ELEMENT_TYPE_INT;
    public static int ELEMENT_TYPE_LONG;
    public static int ELEMENT_TYPE_FLOAT;
    public static int ELEMENT_TYPE_DOUBLE;
    public static int ELEMENT_TYPE_STRING;
    public static int ELEMENT_TYPE_BOOL_ARRAY;
    public static int ELEMENT_TYPE_BYTE_ARRAY;
    public static int ELEMENT_TYPE_SHORT_ARRAY;
    public static int ELEMENT_TYPE_INT_ARRAY;
    public static int ELEMENT_TYPE_LONG_ARRAY;
    public static int ELEMENT_TYPE_FLOAT_ARRAY;
    public static int ELEMENT_TYPE_DOUBLE_ARRAY;
    public static int ELEMENT_TYPE_STRING_ARRAY;
    public static int ELEMENT_TYPE_DATA_ARRAY;
    public static int ELEMENT_TYPE_DATA;
    public boolean containsKey(String key) { throw new UnsupportedOperationException(); }
    public static Data createFromData(Data data) { throw new UnsupportedOperationException(); }
    public DataWrapper get(String key) { throw new UnsupportedOperationException(); }
    public Boolean getBool(String key) { throw new UnsupportedOperationException(); }
    public Collection getBoolArray(String key) { throw new UnsupportedOperationException(); }
    public Byte getByte(String key) { throw new UnsupportedOperationException(); }
    public byte[] getByteArray(String key) { throw new UnsupportedOperationException(); }
    public Data getData(String key) { throw new UnsupportedOperationException(); }
    public DataArray getDataArray(String key) { throw new UnsupportedOperationException(); }
    public Double getDouble(String key) { throw new UnsupportedOperationException(); }
    public Collection getDoubleArray(String key) { throw new UnsupportedOperationException(); }
    public String getDump(boolean format) { throw new UnsupportedOperationException(); }
    public int getElementType(String key) { throw new UnsupportedOperationException(); }
    public Float getFloat(String key) { throw new UnsupportedOperationException(); }
    public Collection getFloatArray(String key) { throw new UnsupportedOperationException(); }
    public Integer getInt(String key) { throw new UnsupportedOperationException(); }
    public Collection getIntArray(String key) { throw new UnsupportedOperationException(); }
    public Set getKeys() { throw new UnsupportedOperationException(); }
    public Long getLong(String key) { throw new UnsupportedOperationException(); }
    public Collection getLongArray(String key) { throw new UnsupportedOperationException(); }
    public ISFSObject getSfsObject() { throw new UnsupportedOperationException(); }
    public Short getShort(String key) { throw new UnsupportedOperationException(); }
    public Collection getShortArray(String key) { throw new UnsupportedOperationException(); }
    public String getString(String key) { throw new UnsupportedOperationException(); }
    public Collection getStringArray(String key) { throw new UnsupportedOperationException(); }
    public void put(String key, DataWrapper value) { throw new UnsupportedOperationException(); }
    public void putBool(String key, Boolean value) { throw new UnsupportedOperationException(); }
    public void putBoolArray(String key, Collection value) { throw new UnsupportedOperationException(); }
    public void putByte(String key, Byte value) { throw new UnsupportedOperationException(); }
    public void putByteArray(String key, byte[] value) { throw new UnsupportedOperationException(); }
    public void putData(String key, Data value) { throw new UnsupportedOperationException(); }
    public void putDataArray(String key, DataArray value) { throw new UnsupportedOperationException(); }
    public void putDouble(String key, Double value) { throw new UnsupportedOperationException(); }
    public void putDoubleArray(String key, Collection value) { throw new UnsupportedOperationException(); }
    public void putFloat(String key, Float value) { throw new UnsupportedOperationException(); }
    public void putFloatArray(String key, Collection value) { throw new UnsupportedOperationException(); }
    public void putInt(String key, Integer value) { throw new UnsupportedOperationException(); }
    public void putIntArray(String key, Collection value) { throw new UnsupportedOperationException(); }
    public void putLong(String key, Long value) { throw new UnsupportedOperationException(); }
    public void putLongArray(String key, Collection value) { throw new UnsupportedOperationException(); }
    public void putShort(String key, Short value) { throw new UnsupportedOperationException(); }
    public void putShortArray(String key, Collection value) { throw new UnsupportedOperationException(); }
    public void putString(String key, String value) { throw new UnsupportedOperationException(); }
    public void putStringArray(String key, Collection value) { throw new UnsupportedOperationException(); }
    public void removeElement(String key) { throw new UnsupportedOperationException(); }
    public int size() { throw new UnsupportedOperationException(); }
}
