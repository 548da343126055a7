// Written by tools/bindings/java.py.
package com.smartfoxserver.v2.entities.data;

import java.sql.ResultSet;
import java.util.Collection;
import java.util.Iterator;

abstract class SFSArrayMembers {
    public void add(SFSDataWrapper value) { throw new UnsupportedOperationException("add"); }
    public void addBool(boolean value) { add(new SFSDataWrapper(SFSDataType.BOOL, value)); }
    public void addBoolArray(Collection value) { add(new SFSDataWrapper(SFSDataType.BOOL_ARRAY, value)); }
    public void addByte(byte value) { add(new SFSDataWrapper(SFSDataType.BYTE, value)); }
    public void addByteArray(byte[] value) { add(new SFSDataWrapper(SFSDataType.BYTE_ARRAY, value)); }
    public void addClass(Object value) { add(new SFSDataWrapper(SFSDataType.CLASS, value)); }
    public void addDouble(double value) { add(new SFSDataWrapper(SFSDataType.DOUBLE, value)); }
    public void addDoubleArray(Collection value) { add(new SFSDataWrapper(SFSDataType.DOUBLE_ARRAY, value)); }
    public void addFloat(float value) { add(new SFSDataWrapper(SFSDataType.FLOAT, value)); }
    public void addFloatArray(Collection value) { add(new SFSDataWrapper(SFSDataType.FLOAT_ARRAY, value)); }
    public void addInt(int value) { add(new SFSDataWrapper(SFSDataType.INT, value)); }
    public void addIntArray(Collection value) { add(new SFSDataWrapper(SFSDataType.INT_ARRAY, value)); }
    public void addLong(long value) { add(new SFSDataWrapper(SFSDataType.LONG, value)); }
    public void addLongArray(Collection value) { add(new SFSDataWrapper(SFSDataType.LONG_ARRAY, value)); }
    public void addNull() { add(new SFSDataWrapper(SFSDataType.NULL, null)); }
    public void addSFSArray(ISFSArray value) { add(new SFSDataWrapper(SFSDataType.SFS_ARRAY, value)); }
    public void addSFSObject(ISFSObject value) { add(new SFSDataWrapper(SFSDataType.SFS_OBJECT, value)); }
    public void addShort(short value) { add(new SFSDataWrapper(SFSDataType.SHORT, value)); }
    public void addShortArray(Collection value) { add(new SFSDataWrapper(SFSDataType.SHORT_ARRAY, value)); }
    public void addUtfString(String value) { add(new SFSDataWrapper(SFSDataType.UTF_STRING, value)); }
    public void addUtfStringArray(Collection value) { add(new SFSDataWrapper(SFSDataType.UTF_STRING_ARRAY, value)); }
    public boolean contains(Object value) { throw new UnsupportedOperationException("contains"); }
    public SFSDataWrapper get(int index) { throw new UnsupportedOperationException("get"); }
    public Boolean getBool(int index) { SFSDataWrapper it = get(index); return it == null ? null : (Boolean) it.getObject(); }
    public Collection getBoolArray(int index) { SFSDataWrapper it = get(index); return it == null ? null : (Collection) it.getObject(); }
    public Byte getByte(int index) { SFSDataWrapper it = get(index); return it == null ? null : (Byte) it.getObject(); }
    public byte[] getByteArray(int index) { SFSDataWrapper it = get(index); return it == null ? null : (byte[]) it.getObject(); }
    public Double getDouble(int index) { SFSDataWrapper it = get(index); return it == null ? null : (Double) it.getObject(); }
    public Collection getDoubleArray(int index) { SFSDataWrapper it = get(index); return it == null ? null : (Collection) it.getObject(); }
    public String getDump() { throw new UnsupportedOperationException("getDump"); }
    public String getDump(boolean format) { throw new UnsupportedOperationException("getDump"); }
    public Object getElementAt(int index) { throw new UnsupportedOperationException("getElementAt"); }
    public Float getFloat(int index) { SFSDataWrapper it = get(index); return it == null ? null : (Float) it.getObject(); }
    public Collection getFloatArray(int index) { SFSDataWrapper it = get(index); return it == null ? null : (Collection) it.getObject(); }
    public String getHexDump() { throw new UnsupportedOperationException("getHexDump"); }
    public Integer getInt(int index) { SFSDataWrapper it = get(index); return it == null ? null : (Integer) it.getObject(); }
    public Collection getIntArray(int index) { SFSDataWrapper it = get(index); return it == null ? null : (Collection) it.getObject(); }
    public Long getLong(int index) { SFSDataWrapper it = get(index); return it == null ? null : (Long) it.getObject(); }
    public Collection getLongArray(int index) { SFSDataWrapper it = get(index); return it == null ? null : (Collection) it.getObject(); }
    public ISFSArray getSFSArray(int index) { SFSDataWrapper it = get(index); return it == null ? null : (ISFSArray) it.getObject(); }
    public ISFSObject getSFSObject(int index) { SFSDataWrapper it = get(index); return it == null ? null : (ISFSObject) it.getObject(); }
    public Short getShort(int index) { SFSDataWrapper it = get(index); return it == null ? null : (Short) it.getObject(); }
    public Collection getShortArray(int index) { SFSDataWrapper it = get(index); return it == null ? null : (Collection) it.getObject(); }
    public Integer getUnsignedByte(int index) { throw new UnsupportedOperationException("getUnsignedByte"); }
    public Collection getUnsignedByteArray(int index) { throw new UnsupportedOperationException("getUnsignedByteArray"); }
    public String getUtfString(int index) { SFSDataWrapper it = get(index); return it == null ? null : (String) it.getObject(); }
    public Collection getUtfStringArray(int index) { SFSDataWrapper it = get(index); return it == null ? null : (Collection) it.getObject(); }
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
