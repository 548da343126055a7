// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSArray;
import java.util.Collection;

abstract class DataArrayMembers {
    public void add(DataWrapper value) { throw new UnsupportedOperationException("add"); }
    public void addBool(Boolean value) { throw new UnsupportedOperationException("addBool"); }
    public void addBoolArray(Collection value) { throw new UnsupportedOperationException("addBoolArray"); }
    public void addByte(Byte value) { throw new UnsupportedOperationException("addByte"); }
    public void addByteArray(byte[] value) { throw new UnsupportedOperationException("addByteArray"); }
    public void addData(Data value) { throw new UnsupportedOperationException("addData"); }
    public void addDataArray(DataArray value) { throw new UnsupportedOperationException("addDataArray"); }
    public void addDouble(Double value) { throw new UnsupportedOperationException("addDouble"); }
    public void addDoubleArray(Collection value) { throw new UnsupportedOperationException("addDoubleArray"); }
    public void addFloat(Float value) { throw new UnsupportedOperationException("addFloat"); }
    public void addFloatArray(Collection value) { throw new UnsupportedOperationException("addFloatArray"); }
    public void addInt(Integer value) { throw new UnsupportedOperationException("addInt"); }
    public void addIntArray(Collection value) { throw new UnsupportedOperationException("addIntArray"); }
    public void addLong(Long value) { throw new UnsupportedOperationException("addLong"); }
    public void addLongArray(Collection value) { throw new UnsupportedOperationException("addLongArray"); }
    public void addShort(Short value) { throw new UnsupportedOperationException("addShort"); }
    public void addShortArray(Collection value) { throw new UnsupportedOperationException("addShortArray"); }
    public void addString(String value) { throw new UnsupportedOperationException("addString"); }
    public void addStringArray(Collection value) { throw new UnsupportedOperationException("addStringArray"); }
    public static DataArray createFromDataArray(DataArray dataArray) { throw new UnsupportedOperationException("createFromDataArray"); }
    public DataWrapper get(int index) { throw new UnsupportedOperationException("get"); }
    public Boolean getBool(int index) { throw new UnsupportedOperationException("getBool"); }
    public Collection getBoolArray(int index) { throw new UnsupportedOperationException("getBoolArray"); }
    public Byte getByte(int index) { throw new UnsupportedOperationException("getByte"); }
    public byte[] getByteArray(int index) { throw new UnsupportedOperationException("getByteArray"); }
    public Data getData(int index) { throw new UnsupportedOperationException("getData"); }
    public DataArray getDataArray(int index) { throw new UnsupportedOperationException("getDataArray"); }
    public Double getDouble(int index) { throw new UnsupportedOperationException("getDouble"); }
    public Collection getDoubleArray(int index) { throw new UnsupportedOperationException("getDoubleArray"); }
    public String getDump(boolean format) { throw new UnsupportedOperationException("getDump"); }
    public int getElementTypeAt(int index) { throw new UnsupportedOperationException("getElementTypeAt"); }
    public Float getFloat(int index) { throw new UnsupportedOperationException("getFloat"); }
    public Collection getFloatArray(int index) { throw new UnsupportedOperationException("getFloatArray"); }
    public Integer getInt(int index) { throw new UnsupportedOperationException("getInt"); }
    public Collection getIntArray(int index) { throw new UnsupportedOperationException("getIntArray"); }
    public Long getLong(int index) { throw new UnsupportedOperationException("getLong"); }
    public Collection getLongArray(int index) { throw new UnsupportedOperationException("getLongArray"); }
    public ISFSArray getSfsArray() { throw new UnsupportedOperationException("getSfsArray"); }
    public Short getShort(int index) { throw new UnsupportedOperationException("getShort"); }
    public Collection getShortArray(int index) { throw new UnsupportedOperationException("getShortArray"); }
    public String getString(int index) { throw new UnsupportedOperationException("getString"); }
    public Collection getStringArray(int index) { throw new UnsupportedOperationException("getStringArray"); }
    public Integer getUnsignedByte(int index) { throw new UnsupportedOperationException("getUnsignedByte"); }
    public void removeElementAt(int index) { throw new UnsupportedOperationException("removeElementAt"); }
    public int size() { throw new UnsupportedOperationException("size"); }
}
