// Written by tools/bindings/java.py.
package com.smartfoxserver.v2.entities.data;

abstract class SFSObjectMembers {
public boolean containsKey(java.lang.String a0) { throw new UnsupportedOperationException(); }
public com.smartfoxserver.v2.entities.data.SFSDataWrapper get(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.Boolean getBool(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getBoolArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.Byte getByte(java.lang.String a0) { throw new UnsupportedOperationException(); }
public byte[] getByteArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.Double getDouble(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getDoubleArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.String getDump() { throw new UnsupportedOperationException(); }
public java.lang.String getDump(boolean a0) { throw new UnsupportedOperationException(); }
public java.lang.Float getFloat(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getFloatArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.String getHexDump() { throw new UnsupportedOperationException(); }
public java.lang.Integer getInt(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getIntArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Set getKeys() { throw new UnsupportedOperationException(); }
public java.lang.Long getLong(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getLongArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public com.smartfoxserver.v2.entities.data.ISFSArray getSFSArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public com.smartfoxserver.v2.entities.data.ISFSObject getSFSObject(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.Short getShort(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getShortArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.Integer getUnsignedByte(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getUnsignedByteArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.String getUtfString(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getUtfStringArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public boolean isNull(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Iterator iterator() { throw new UnsupportedOperationException(); }
public static com.smartfoxserver.v2.entities.data.SFSObject newFromBinaryData(byte[] a0) { throw new UnsupportedOperationException(); }
public static com.smartfoxserver.v2.entities.data.SFSObject newFromJsonData(java.lang.String a0) { throw new UnsupportedOperationException(); }
public static com.smartfoxserver.v2.entities.data.SFSObject newFromObject(java.lang.Object a0) { throw new UnsupportedOperationException(); }
public static com.smartfoxserver.v2.entities.data.SFSObject newFromResultSet(java.sql.ResultSet a0) { throw new UnsupportedOperationException(); }
public static com.smartfoxserver.v2.entities.data.SFSObject newInstance() { throw new UnsupportedOperationException(); }
public void put(java.lang.String a0, com.smartfoxserver.v2.entities.data.SFSDataWrapper a1) { throw new UnsupportedOperationException(); }
public void putBool(java.lang.String a0, boolean a1) { throw new UnsupportedOperationException(); }
public void putBoolArray(java.lang.String a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public void putByte(java.lang.String a0, byte a1) { throw new UnsupportedOperationException(); }
public void putByteArray(java.lang.String a0, byte[] a1) { throw new UnsupportedOperationException(); }
public void putClass(java.lang.String a0, java.lang.Object a1) { throw new UnsupportedOperationException(); }
public void putDouble(java.lang.String a0, double a1) { throw new UnsupportedOperationException(); }
public void putDoubleArray(java.lang.String a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public void putFloat(java.lang.String a0, float a1) { throw new UnsupportedOperationException(); }
public void putFloatArray(java.lang.String a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public void putInt(java.lang.String a0, int a1) { throw new UnsupportedOperationException(); }
public void putIntArray(java.lang.String a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public void putLong(java.lang.String a0, long a1) { throw new UnsupportedOperationException(); }
public void putLongArray(java.lang.String a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public void putNull(java.lang.String a0) { throw new UnsupportedOperationException(); }
public void putSFSArray(java.lang.String a0, com.smartfoxserver.v2.entities.data.ISFSArray a1) { throw new UnsupportedOperationException(); }
public void putSFSObject(java.lang.String a0, com.smartfoxserver.v2.entities.data.ISFSObject a1) { throw new UnsupportedOperationException(); }
public void putShort(java.lang.String a0, short a1) { throw new UnsupportedOperationException(); }
public void putShortArray(java.lang.String a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public void putUtfString(java.lang.String a0, java.lang.String a1) { throw new UnsupportedOperationException(); }
public void putUtfStringArray(java.lang.String a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public boolean removeElement(java.lang.String a0) { throw new UnsupportedOperationException(); }
public int size() { throw new UnsupportedOperationException(); }
public byte[] toBinary() { throw new UnsupportedOperationException(); }
public java.lang.String toJson() { throw new UnsupportedOperationException(); }
}
