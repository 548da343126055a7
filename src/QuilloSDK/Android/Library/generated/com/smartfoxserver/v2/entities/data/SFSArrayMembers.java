// Written by tools/bindings/java.py.
package com.smartfoxserver.v2.entities.data;

import java.sql.ResultSet;
import java.util.Collection;
import java.util.Iterator;

abstract class SFSArrayMembers {
    public void add(SFSDataWrapper value) { throw new UnsupportedOperationException(); }
    public void addBool(boolean value) { throw new UnsupportedOperationException(); }
    public void addBoolArray(Collection value) { throw new UnsupportedOperationException(); }
    public void addByte(byte value) { throw new UnsupportedOperationException(); }
    public void addByteArray(byte[] value) { throw new UnsupportedOperationException(); }
    public void addClass(Object value) { throw new UnsupportedOperationException(); }
    public void addDouble(double value) { throw new UnsupportedOperationException(); }
    public void addDoubleArray(Collection value) { throw new UnsupportedOperationException(); }
    public void addFloat(float value) { throw new UnsupportedOperationException(); }
    public void addFloatArray(Collection value) { throw new UnsupportedOperationException(); }
    public void addInt(int value) { throw new UnsupportedOperationException(); }
    public void addIntArray(Collection value) { throw new UnsupportedOperationException(); }
    public void addLong(long value) { throw new UnsupportedOperationException(); }
    public void addLongArray(Collection value) { throw new UnsupportedOperationException(); }
    public void addNull() { throw new UnsupportedOperationException(); }
    public void addSFSArray(ISFSArray value) { throw new UnsupportedOperationException(); }
    public void addSFSObject(ISFSObject value) { throw new UnsupportedOperationException(); }
    public void addShort(short value) { throw new UnsupportedOperationException(); }
    public void addShortArray(Collection value) { throw new UnsupportedOperationException(); }
    public void addUtfString(String value) { throw new UnsupportedOperationException(); }
    public void addUtfStringArray(Collection value) { throw new UnsupportedOperationException(); }
    public boolean contains(Object value) { throw new UnsupportedOperationException(); }
    public SFSDataWrapper get(int index) { throw new UnsupportedOperationException(); }
    public Boolean getBool(int index) { throw new UnsupportedOperationException(); }
    public Collection getBoolArray(int index) { throw new UnsupportedOperationException(); }
    public Byte getByte(int index) { throw new UnsupportedOperationException(); }
    public byte[] getByteArray(int index) { throw new UnsupportedOperationException(); }
    public Double getDouble(int index) { throw new UnsupportedOperationException(); }
    public Collection getDoubleArray(int index) { throw new UnsupportedOperationException(); }
    public String getDump() { throw new UnsupportedOperationException(); }
    public String getDump(boolean format) { throw new UnsupportedOperationException(); }
    public Object getElementAt(int index) { throw new UnsupportedOperationException(); }
    public Float getFloat(int index) { throw new UnsupportedOperationException(); }
    public Collection getFloatArray(int index) { throw new UnsupportedOperationException(); }
    public String getHexDump() { throw new UnsupportedOperationException(); }
    public Integer getInt(int index) { throw new UnsupportedOperationException(); }
    public Collection getIntArray(int index) { throw new UnsupportedOperationException(); }
    public Long getLong(int index) { throw new UnsupportedOperationException(); }
    public Collection getLongArray(int index) { throw new UnsupportedOperationException(); }
    public ISFSArray getSFSArray(int index) { throw new UnsupportedOperationException(); }
    public ISFSObject getSFSObject(int index) { throw new UnsupportedOperationException(); }
    public Short getShort(int index) { throw new UnsupportedOperationException(); }
    public Collection getShortArray(int index) { throw new UnsupportedOperationException(); }
    public Integer getUnsignedByte(int index) { throw new UnsupportedOperationException(); }
    public Collection getUnsignedByteArray(int index) { throw new UnsupportedOperationException(); }
    public String getUtfString(int index) { throw new UnsupportedOperationException(); }
    public Collection getUtfStringArray(int index) { throw new UnsupportedOperationException(); }
    public boolean isNull(int index) { throw new UnsupportedOperationException(); }
    public Iterator iterator() { throw new UnsupportedOperationException(); }
    public static SFSArray newFromBinaryData(byte[] data) { throw new UnsupportedOperationException(); }
    public static SFSArray newFromJsonData(String json) { throw new UnsupportedOperationException(); }
    public static SFSArray newFromResultSet(ResultSet resultSet) { throw new UnsupportedOperationException(); }
    public static SFSArray newInstance() { throw new UnsupportedOperationException(); }
    public void removeElementAt(int index) { throw new UnsupportedOperationException(); }
    public int size() { throw new UnsupportedOperationException(); }
    public byte[] toBinary() { throw new UnsupportedOperationException(); }
    public String toJson() { throw new UnsupportedOperationException(); }
}
