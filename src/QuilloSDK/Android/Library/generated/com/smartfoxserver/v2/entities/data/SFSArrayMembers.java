// Written by tools/bindings/java.py.
package com.smartfoxserver.v2.entities.data;

import java.sql.ResultSet;
import java.util.Collection;
import java.util.Iterator;

abstract class SFSArrayMembers {
    public void add(SFSDataWrapper value) { throw new UnsupportedOperationException("add"); }
    public void addBool(boolean value) { throw new UnsupportedOperationException("addBool"); }
    public void addBoolArray(Collection value) { throw new UnsupportedOperationException("addBoolArray"); }
    public void addByte(byte value) { throw new UnsupportedOperationException("addByte"); }
    public void addByteArray(byte[] value) { throw new UnsupportedOperationException("addByteArray"); }
    public void addClass(Object value) { throw new UnsupportedOperationException("addClass"); }
    public void addDouble(double value) { throw new UnsupportedOperationException("addDouble"); }
    public void addDoubleArray(Collection value) { throw new UnsupportedOperationException("addDoubleArray"); }
    public void addFloat(float value) { throw new UnsupportedOperationException("addFloat"); }
    public void addFloatArray(Collection value) { throw new UnsupportedOperationException("addFloatArray"); }
    public void addInt(int value) { throw new UnsupportedOperationException("addInt"); }
    public void addIntArray(Collection value) { throw new UnsupportedOperationException("addIntArray"); }
    public void addLong(long value) { throw new UnsupportedOperationException("addLong"); }
    public void addLongArray(Collection value) { throw new UnsupportedOperationException("addLongArray"); }
    public void addNull() { throw new UnsupportedOperationException("addNull"); }
    public void addSFSArray(ISFSArray value) { throw new UnsupportedOperationException("addSFSArray"); }
    public void addSFSObject(ISFSObject value) { throw new UnsupportedOperationException("addSFSObject"); }
    public void addShort(short value) { throw new UnsupportedOperationException("addShort"); }
    public void addShortArray(Collection value) { throw new UnsupportedOperationException("addShortArray"); }
    public void addUtfString(String value) { throw new UnsupportedOperationException("addUtfString"); }
    public void addUtfStringArray(Collection value) { throw new UnsupportedOperationException("addUtfStringArray"); }
    public boolean contains(Object value) { throw new UnsupportedOperationException("contains"); }
    public SFSDataWrapper get(int index) { throw new UnsupportedOperationException("get"); }
    public Boolean getBool(int index) { throw new UnsupportedOperationException("getBool"); }
    public Collection getBoolArray(int index) { throw new UnsupportedOperationException("getBoolArray"); }
    public Byte getByte(int index) { throw new UnsupportedOperationException("getByte"); }
    public byte[] getByteArray(int index) { throw new UnsupportedOperationException("getByteArray"); }
    public Double getDouble(int index) { throw new UnsupportedOperationException("getDouble"); }
    public Collection getDoubleArray(int index) { throw new UnsupportedOperationException("getDoubleArray"); }
    public String getDump() { throw new UnsupportedOperationException("getDump"); }
    public String getDump(boolean format) { throw new UnsupportedOperationException("getDump"); }
    public Object getElementAt(int index) { throw new UnsupportedOperationException("getElementAt"); }
    public Float getFloat(int index) { throw new UnsupportedOperationException("getFloat"); }
    public Collection getFloatArray(int index) { throw new UnsupportedOperationException("getFloatArray"); }
    public String getHexDump() { throw new UnsupportedOperationException("getHexDump"); }
    public Integer getInt(int index) { throw new UnsupportedOperationException("getInt"); }
    public Collection getIntArray(int index) { throw new UnsupportedOperationException("getIntArray"); }
    public Long getLong(int index) { throw new UnsupportedOperationException("getLong"); }
    public Collection getLongArray(int index) { throw new UnsupportedOperationException("getLongArray"); }
    public ISFSArray getSFSArray(int index) { throw new UnsupportedOperationException("getSFSArray"); }
    public ISFSObject getSFSObject(int index) { throw new UnsupportedOperationException("getSFSObject"); }
    public Short getShort(int index) { throw new UnsupportedOperationException("getShort"); }
    public Collection getShortArray(int index) { throw new UnsupportedOperationException("getShortArray"); }
    public Integer getUnsignedByte(int index) { throw new UnsupportedOperationException("getUnsignedByte"); }
    public Collection getUnsignedByteArray(int index) { throw new UnsupportedOperationException("getUnsignedByteArray"); }
    public String getUtfString(int index) { throw new UnsupportedOperationException("getUtfString"); }
    public Collection getUtfStringArray(int index) { throw new UnsupportedOperationException("getUtfStringArray"); }
    public boolean isNull(int index) { throw new UnsupportedOperationException("isNull"); }
    public Iterator iterator() { throw new UnsupportedOperationException("iterator"); }
    public static SFSArray newFromBinaryData(byte[] data) { throw new UnsupportedOperationException("newFromBinaryData"); }
    public static SFSArray newFromJsonData(String json) { throw new UnsupportedOperationException("newFromJsonData"); }
    public static SFSArray newFromResultSet(ResultSet resultSet) { throw new UnsupportedOperationException("newFromResultSet"); }
    public static SFSArray newInstance() { throw new UnsupportedOperationException("newInstance"); }
    public void removeElementAt(int index) { throw new UnsupportedOperationException("removeElementAt"); }
    public int size() { throw new UnsupportedOperationException("size"); }
    public byte[] toBinary() { throw new UnsupportedOperationException("toBinary"); }
    public String toJson() { throw new UnsupportedOperationException("toJson"); }
}
