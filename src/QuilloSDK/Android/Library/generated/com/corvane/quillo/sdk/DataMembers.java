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
    public Boolean getBool(String key) { DataWrapper it = get(key); return it == null ? null : (Boolean) it.getObject(); }
    public Collection getBoolArray(String key) { DataWrapper it = get(key); return it == null ? null : (Collection) it.getObject(); }
    public Byte getByte(String key) { DataWrapper it = get(key); return it == null ? null : (Byte) it.getObject(); }
    public byte[] getByteArray(String key) { DataWrapper it = get(key); return it == null ? null : (byte[]) it.getObject(); }
    public Data getData(String key) { DataWrapper it = get(key); return it == null ? null : (Data) it.getObject(); }
    public DataArray getDataArray(String key) { DataWrapper it = get(key); return it == null ? null : (DataArray) it.getObject(); }
    public Double getDouble(String key) { DataWrapper it = get(key); return it == null ? null : (Double) it.getObject(); }
    public Collection getDoubleArray(String key) { DataWrapper it = get(key); return it == null ? null : (Collection) it.getObject(); }
    public String getDump(boolean format) { throw new UnsupportedOperationException("getDump"); }
    public int getElementType(String key) { throw new UnsupportedOperationException("getElementType"); }
    public Float getFloat(String key) { DataWrapper it = get(key); return it == null ? null : (Float) it.getObject(); }
    public Collection getFloatArray(String key) { DataWrapper it = get(key); return it == null ? null : (Collection) it.getObject(); }
    public Integer getInt(String key) { DataWrapper it = get(key); return it == null ? null : (Integer) it.getObject(); }
    public Collection getIntArray(String key) { DataWrapper it = get(key); return it == null ? null : (Collection) it.getObject(); }
    public Set getKeys() { throw new UnsupportedOperationException("getKeys"); }
    public Long getLong(String key) { DataWrapper it = get(key); return it == null ? null : (Long) it.getObject(); }
    public Collection getLongArray(String key) { DataWrapper it = get(key); return it == null ? null : (Collection) it.getObject(); }
    public ISFSObject getSfsObject() { throw new UnsupportedOperationException("getSfsObject"); }
    public Short getShort(String key) { DataWrapper it = get(key); return it == null ? null : (Short) it.getObject(); }
    public Collection getShortArray(String key) { DataWrapper it = get(key); return it == null ? null : (Collection) it.getObject(); }
    public String getString(String key) { DataWrapper it = get(key); return it == null ? null : (String) it.getObject(); }
    public Collection getStringArray(String key) { DataWrapper it = get(key); return it == null ? null : (Collection) it.getObject(); }
    public void put(String key, DataWrapper value) { throw new UnsupportedOperationException("put"); }
    public void putBool(String key, Boolean value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_BOOL, value)); }
    public void putBoolArray(String key, Collection value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_BOOL_ARRAY, value)); }
    public void putByte(String key, Byte value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_BYTE, value)); }
    public void putByteArray(String key, byte[] value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_BYTE_ARRAY, value)); }
    public void putData(String key, Data value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_DATA, value)); }
    public void putDataArray(String key, DataArray value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_DATA_ARRAY, value)); }
    public void putDouble(String key, Double value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_DOUBLE, value)); }
    public void putDoubleArray(String key, Collection value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_DOUBLE_ARRAY, value)); }
    public void putFloat(String key, Float value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_FLOAT, value)); }
    public void putFloatArray(String key, Collection value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_FLOAT_ARRAY, value)); }
    public void putInt(String key, Integer value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_INT, value)); }
    public void putIntArray(String key, Collection value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_INT_ARRAY, value)); }
    public void putLong(String key, Long value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_LONG, value)); }
    public void putLongArray(String key, Collection value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_LONG_ARRAY, value)); }
    public void putShort(String key, Short value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_SHORT, value)); }
    public void putShortArray(String key, Collection value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_SHORT_ARRAY, value)); }
    public void putString(String key, String value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_STRING, value)); }
    public void putStringArray(String key, Collection value) { put(key, new DataWrapper(Data.ELEMENT_TYPE_STRING_ARRAY, value)); }
    public void removeElement(String key) { throw new UnsupportedOperationException("removeElement"); }
    public int size() { throw new UnsupportedOperationException("size"); }
}
