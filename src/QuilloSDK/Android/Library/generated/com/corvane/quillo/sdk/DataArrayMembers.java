// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSArray;
import java.util.Collection;

abstract class DataArrayMembers {
    public void add(DataWrapper value) { throw new UnsupportedOperationException("add"); }
    public void addBool(Boolean value) { add(new DataWrapper(Data.ELEMENT_TYPE_BOOL, value)); }
    public void addBoolArray(Collection value) { add(new DataWrapper(Data.ELEMENT_TYPE_BOOL_ARRAY, value)); }
    public void addByte(Byte value) { add(new DataWrapper(Data.ELEMENT_TYPE_BYTE, value)); }
    public void addByteArray(byte[] value) { add(new DataWrapper(Data.ELEMENT_TYPE_BYTE_ARRAY, value)); }
    public void addData(Data value) { add(new DataWrapper(Data.ELEMENT_TYPE_DATA, value)); }
    public void addDataArray(DataArray value) { add(new DataWrapper(Data.ELEMENT_TYPE_DATA_ARRAY, value)); }
    public void addDouble(Double value) { add(new DataWrapper(Data.ELEMENT_TYPE_DOUBLE, value)); }
    public void addDoubleArray(Collection value) { add(new DataWrapper(Data.ELEMENT_TYPE_DOUBLE_ARRAY, value)); }
    public void addFloat(Float value) { add(new DataWrapper(Data.ELEMENT_TYPE_FLOAT, value)); }
    public void addFloatArray(Collection value) { add(new DataWrapper(Data.ELEMENT_TYPE_FLOAT_ARRAY, value)); }
    public void addInt(Integer value) { add(new DataWrapper(Data.ELEMENT_TYPE_INT, value)); }
    public void addIntArray(Collection value) { add(new DataWrapper(Data.ELEMENT_TYPE_INT_ARRAY, value)); }
    public void addLong(Long value) { add(new DataWrapper(Data.ELEMENT_TYPE_LONG, value)); }
    public void addLongArray(Collection value) { add(new DataWrapper(Data.ELEMENT_TYPE_LONG_ARRAY, value)); }
    public void addShort(Short value) { add(new DataWrapper(Data.ELEMENT_TYPE_SHORT, value)); }
    public void addShortArray(Collection value) { add(new DataWrapper(Data.ELEMENT_TYPE_SHORT_ARRAY, value)); }
    public void addString(String value) { add(new DataWrapper(Data.ELEMENT_TYPE_STRING, value)); }
    public void addStringArray(Collection value) { add(new DataWrapper(Data.ELEMENT_TYPE_STRING_ARRAY, value)); }
    public static DataArray createFromDataArray(DataArray dataArray) { throw new UnsupportedOperationException("createFromDataArray"); }
    public DataWrapper get(int index) { throw new UnsupportedOperationException("get"); }
    public Boolean getBool(int index) { DataWrapper it = get(index); return it == null ? null : (Boolean) it.getObject(); }
    public Collection getBoolArray(int index) { DataWrapper it = get(index); return it == null ? null : (Collection) it.getObject(); }
    public Byte getByte(int index) { DataWrapper it = get(index); return it == null ? null : (Byte) it.getObject(); }
    public byte[] getByteArray(int index) { DataWrapper it = get(index); return it == null ? null : (byte[]) it.getObject(); }
    public Data getData(int index) { DataWrapper it = get(index); return it == null ? null : (Data) it.getObject(); }
    public DataArray getDataArray(int index) { DataWrapper it = get(index); return it == null ? null : (DataArray) it.getObject(); }
    public Double getDouble(int index) { DataWrapper it = get(index); return it == null ? null : (Double) it.getObject(); }
    public Collection getDoubleArray(int index) { DataWrapper it = get(index); return it == null ? null : (Collection) it.getObject(); }
    public String getDump(boolean format) { throw new UnsupportedOperationException("getDump"); }
    public int getElementTypeAt(int index) { throw new UnsupportedOperationException("getElementTypeAt"); }
    public Float getFloat(int index) { DataWrapper it = get(index); return it == null ? null : (Float) it.getObject(); }
    public Collection getFloatArray(int index) { DataWrapper it = get(index); return it == null ? null : (Collection) it.getObject(); }
    public Integer getInt(int index) { DataWrapper it = get(index); return it == null ? null : (Integer) it.getObject(); }
    public Collection getIntArray(int index) { DataWrapper it = get(index); return it == null ? null : (Collection) it.getObject(); }
    public Long getLong(int index) { DataWrapper it = get(index); return it == null ? null : (Long) it.getObject(); }
    public Collection getLongArray(int index) { DataWrapper it = get(index); return it == null ? null : (Collection) it.getObject(); }
    public ISFSArray getSfsArray() { throw new UnsupportedOperationException("getSfsArray"); }
    public Short getShort(int index) { DataWrapper it = get(index); return it == null ? null : (Short) it.getObject(); }
    public Collection getShortArray(int index) { DataWrapper it = get(index); return it == null ? null : (Collection) it.getObject(); }
    public String getString(int index) { DataWrapper it = get(index); return it == null ? null : (String) it.getObject(); }
    public Collection getStringArray(int index) { DataWrapper it = get(index); return it == null ? null : (Collection) it.getObject(); }
    public Integer getUnsignedByte(int index) { throw new UnsupportedOperationException("getUnsignedByte"); }
    public void removeElementAt(int index) { throw new UnsupportedOperationException("removeElementAt"); }
    public int size() { throw new UnsupportedOperationException("size"); }
}
