// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class DataArrayMembers {
public void add(com.corvane.quillo.sdk.DataWrapper a0) { throw new UnsupportedOperationException(); }
public void addBool(java.lang.Boolean a0) { throw new UnsupportedOperationException(); }
public void addBoolArray(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public void addByte(java.lang.Byte a0) { throw new UnsupportedOperationException(); }
public void addByteArray(byte[] a0) { throw new UnsupportedOperationException(); }
public void addData(com.corvane.quillo.sdk.Data a0) { throw new UnsupportedOperationException(); }
public void addDataArray(com.corvane.quillo.sdk.DataArray a0) { throw new UnsupportedOperationException(); }
public void addDouble(java.lang.Double a0) { throw new UnsupportedOperationException(); }
public void addDoubleArray(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public void addFloat(java.lang.Float a0) { throw new UnsupportedOperationException(); }
public void addFloatArray(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public void addInt(java.lang.Integer a0) { throw new UnsupportedOperationException(); }
public void addIntArray(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public void addLong(java.lang.Long a0) { throw new UnsupportedOperationException(); }
public void addLongArray(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public void addShort(java.lang.Short a0) { throw new UnsupportedOperationException(); }
public void addShortArray(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public void addString(java.lang.String a0) { throw new UnsupportedOperationException(); }
public void addStringArray(java.util.Collection a0) { throw new UnsupportedOperationException(); }
public static com.corvane.quillo.sdk.DataArray createFromDataArray(com.corvane.quillo.sdk.DataArray a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.DataWrapper get(int a0) { throw new UnsupportedOperationException(); }
public java.lang.Boolean getBool(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getBoolArray(int a0) { throw new UnsupportedOperationException(); }
public java.lang.Byte getByte(int a0) { throw new UnsupportedOperationException(); }
public byte[] getByteArray(int a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.Data getData(int a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.DataArray getDataArray(int a0) { throw new UnsupportedOperationException(); }
public java.lang.Double getDouble(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getDoubleArray(int a0) { throw new UnsupportedOperationException(); }
public java.lang.String getDump(boolean a0) { throw new UnsupportedOperationException(); }
public int getElementTypeAt(int a0) { throw new UnsupportedOperationException(); }
public java.lang.Float getFloat(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getFloatArray(int a0) { throw new UnsupportedOperationException(); }
public java.lang.Integer getInt(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getIntArray(int a0) { throw new UnsupportedOperationException(); }
public java.lang.Long getLong(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getLongArray(int a0) { throw new UnsupportedOperationException(); }
public com.smartfoxserver.v2.entities.data.ISFSArray getSfsArray() { throw new UnsupportedOperationException(); }
public java.lang.Short getShort(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getShortArray(int a0) { throw new UnsupportedOperationException(); }
public java.lang.String getString(int a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getStringArray(int a0) { throw new UnsupportedOperationException(); }
public java.lang.Integer getUnsignedByte(int a0) { throw new UnsupportedOperationException(); }
public void removeElementAt(int a0) { throw new UnsupportedOperationException(); }
public int size() { throw new UnsupportedOperationException(); }
}
