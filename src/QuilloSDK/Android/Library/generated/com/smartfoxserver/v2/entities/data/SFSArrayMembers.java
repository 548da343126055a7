// Written by tools/bindings/java.py.
package com.smartfoxserver.v2.entities.data;

abstract class SFSArrayMembers {
public void add(com.smartfoxserver.v2.entities.data.SFSDataWrapper a0) { throw new UnsupportedOperationException(); }
public void addBool(boolean a0) { throw new UnsupportedOperationException(); }
public void addBoolArray(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public void addByte(byte a0) { throw new UnsupportedOperationException(); }
public void addByteArray(byte[] a0) { throw new UnsupportedOperationException(); }
public void addClass(java.lang.Object a0) { throw new UnsupportedOperationException(); }
public void addDouble(double a0) { throw new UnsupportedOperationException(); }
public void addDoubleArray(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public void addFloat(float a0) { throw new UnsupportedOperationException(); }
public void addFloatArray(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public void addInt(int a0) { throw new UnsupportedOperationException(); }
public void addIntArray(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public void addLong(long a0) { throw new UnsupportedOperationException(); }
public void addLongArray(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public void addNull() { throw new UnsupportedOperationException(); }
public void addSFSArray(com.smartfoxserver.v2.entities.data.ISFSArray a0) { throw new UnsupportedOperationException(); }
public void addSFSObject(com.smartfoxserver.v2.entities.data.ISFSObject a0) { throw new UnsupportedOperationException(); }
public void addShort(short a0) { throw new UnsupportedOperationException(); }
public void addShortArray(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public void addUtfString(java.lang.String a0) { throw new UnsupportedOperationException(); }
public void addUtfStringArray(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public boolean contains(java.lang.Object a0) { throw new UnsupportedOperationException(); }
public com.smartfoxserver.v2.entities.data.SFSDataWrapper get(int a0) { throw new UnsupportedOperationException(); }
public java.lang.Boolean getBool(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getBoolArray(int a0) { throw new UnsupportedOperationException(); }
public java.lang.Byte getByte(int a0) { throw new UnsupportedOperationException(); }
public byte[] getByteArray(int a0) { throw new UnsupportedOperationException(); }
public java.lang.Double getDouble(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getDoubleArray(int a0) { throw new UnsupportedOperationException(); }
public java.lang.String getDump() { throw new UnsupportedOperationException(); }
public java.lang.String getDump(boolean a0) { throw new UnsupportedOperationException(); }
public java.lang.Object getElementAt(int a0) { throw new UnsupportedOperationException(); }
public java.lang.Float getFloat(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getFloatArray(int a0) { throw new UnsupportedOperationException(); }
public java.lang.String getHexDump() { throw new UnsupportedOperationException(); }
public java.lang.Integer getInt(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getIntArray(int a0) { throw new UnsupportedOperationException(); }
public java.lang.Long getLong(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getLongArray(int a0) { throw new UnsupportedOperationException(); }
public com.smartfoxserver.v2.entities.data.ISFSArray getSFSArray(int a0) { throw new UnsupportedOperationException(); }
public com.smartfoxserver.v2.entities.data.ISFSObject getSFSObject(int a0) { throw new UnsupportedOperationException(); }
public java.lang.Short getShort(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getShortArray(int a0) { throw new UnsupportedOperationException(); }
public java.lang.Integer getUnsignedByte(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getUnsignedByteArray(int a0) { throw new UnsupportedOperationException(); }
public java.lang.String getUtfString(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getUtfStringArray(int a0) { throw new UnsupportedOperationException(); }
public boolean isNull(int a0) { throw new UnsupportedOperationException(); }
public java.util.Iterator iterator() { throw new UnsupportedOperationException(); }
public static com.smartfoxserver.v2.entities.data.SFSArray newFromBinaryData(byte[] a0) { throw new UnsupportedOperationException(); }
public static com.smartfoxserver.v2.entities.data.SFSArray newFromJsonData(java.lang.String a0) { throw new UnsupportedOperationException(); }
public static com.smartfoxserver.v2.entities.data.SFSArray newFromResultSet(java.sql.ResultSet a0) { throw new UnsupportedOperationException(); }
public static com.smartfoxserver.v2.entities.data.SFSArray newInstance() { throw new UnsupportedOperationException(); }
public void removeElementAt(int a0) { throw new UnsupportedOperationException(); }
public int size() { throw new UnsupportedOperationException(); }
public byte[] toBinary() { throw new UnsupportedOperationException(); }
public java.lang.String toJson() { throw new UnsupportedOperationException(); }
}
