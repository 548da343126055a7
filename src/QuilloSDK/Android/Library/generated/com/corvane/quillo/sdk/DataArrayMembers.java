// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSArray;
import java.util.Collection;

abstract class DataArrayMembers {
    public void add(DataWrapper value) { throw new UnsupportedOperationException(); }
    public void addBool(Boolean value) { throw new UnsupportedOperationException(); }
    public void addBoolArray(Collection value) { throw new UnsupportedOperationException(); }
    public void addByte(Byte value) { throw new UnsupportedOperationException(); }
    public void addByteArray(byte[] value) { throw new UnsupportedOperationException(); }
    public void addData(Data value) { throw new UnsupportedOperationException(); }
    public void addDataArray(DataArray value) { throw new UnsupportedOperationException(); }
    public void addDouble(Double value) { throw new UnsupportedOperationException(); }
    public void addDoubleArray(Collection value) { throw new UnsupportedOperationException(); }
    public void addFloat(Float value) { throw new UnsupportedOperationException(); }
    public void addFloatArray(Collection value) { throw new UnsupportedOperationException(); }
    public void addInt(Integer value) { throw new UnsupportedOperationException(); }
    public void addIntArray(Collection value) { throw new UnsupportedOperationException(); }
    public void addLong(Long value) { throw new UnsupportedOperationException(); }
    public void addLongArray(Collection value) { throw new UnsupportedOperationException(); }
    public void addShort(Short value) { throw new UnsupportedOperationException(); }
    public void addShortArray(Collection value) { throw new UnsupportedOperationException(); }
    public void addString(String value) { throw new UnsupportedOperationException(); }
    public void addStringArray(Collection value) { throw new UnsupportedOperationException(); }
    public static DataArray createFromDataArray(DataArray dataArray) { throw new UnsupportedOperationException(); }
    public DataWrapper get(int index) { throw new UnsupportedOperationException(); }
    public Boolean getBool(int index) { throw new UnsupportedOperationException(); }
    public Collection getBoolArray(int index) { throw new UnsupportedOperationException(); }
    public Byte getByte(int index) { throw new UnsupportedOperationException(); }
    public byte[] getByteArray(int index) { throw new UnsupportedOperationException(); }
    public Data getData(int index) { throw new UnsupportedOperationException(); }
    public DataArray getDataArray(int index) { throw new UnsupportedOperationException(); }
    public Double getDouble(int index) { throw new UnsupportedOperationException(); }
    public Collection getDoubleArray(int index) { throw new UnsupportedOperationException(); }
    public String getDump(boolean format) { throw new UnsupportedOperationException(); }
    public int getElementTypeAt(int index) { throw new UnsupportedOperationException(); }
    public Float getFloat(int index) { throw new UnsupportedOperationException(); }
    public Collection getFloatArray(int index) { throw new UnsupportedOperationException(); }
    public Integer getInt(int index) { throw new UnsupportedOperationException(); }
    public Collection getIntArray(int index) { throw new UnsupportedOperationException(); }
    public Long getLong(int index) { throw new UnsupportedOperationException(); }
    public Collection getLongArray(int index) { throw new UnsupportedOperationException(); }
    public ISFSArray getSfsArray() { throw new UnsupportedOperationException(); }
    public Short getShort(int index) { throw new UnsupportedOperationException(); }
    public Collection getShortArray(int index) { throw new UnsupportedOperationException(); }
    public String getString(int index) { throw new UnsupportedOperationException(); }
    public Collection getStringArray(int index) { throw new UnsupportedOperationException(); }
    public Integer getUnsignedByte(int index) { throw new UnsupportedOperationException(); }
    public void removeElementAt(int index) { throw new UnsupportedOperationException(); }
    public int size() { throw new UnsupportedOperationException(); }
}
