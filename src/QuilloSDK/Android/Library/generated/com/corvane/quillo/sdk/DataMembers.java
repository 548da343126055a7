// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class DataMembers {
public static int ELEMENT_TYPE_NULL;
public static int ELEMENT_TYPE_BOOL;
public static int ELEMENT_TYPE_BYTE;
public static int ELEMENT_TYPE_SHORT;
public static int ELEMENT_TYPE_INT;
public static int ELEMENT_TYPE_LONG;
public static int ELEMENT_TYPE_FLOAT;
public static int ELEMENT_TYPE_DOUBLE;
public static int ELEMENT_TYPE_STRING;
public static int ELEMENT_TYPE_BOOL_ARRAY;
public static int ELEMENT_TYPE_BYTE_ARRAY;
public static int ELEMENT_TYPE_SHORT_ARRAY;
public static int ELEMENT_TYPE_INT_ARRAY;
public static int ELEMENT_TYPE_LONG_ARRAY;
public static int ELEMENT_TYPE_FLOAT_ARRAY;
public static int ELEMENT_TYPE_DOUBLE_ARRAY;
public static int ELEMENT_TYPE_STRING_ARRAY;
public static int ELEMENT_TYPE_DATA_ARRAY;
public static int ELEMENT_TYPE_DATA;
public boolean containsKey(java.lang.String a0) { throw new UnsupportedOperationException(); }
public static com.corvane.quillo.sdk.Data createFromData(com.corvane.quillo.sdk.Data a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.DataWrapper get(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.Boolean getBool(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getBoolArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.Byte getByte(java.lang.String a0) { throw new UnsupportedOperationException(); }
public byte[] getByteArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.Data getData(java.lang.String a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.DataArray getDataArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.Double getDouble(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getDoubleArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.String getDump(boolean a0) { throw new UnsupportedOperationException(); }
public int getElementType(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.Float getFloat(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getFloatArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.Integer getInt(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getIntArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Set getKeys() { throw new UnsupportedOperationException(); }
public java.lang.Long getLong(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getLongArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public com.smartfoxserver.v2.entities.data.ISFSObject getSfsObject() { throw new UnsupportedOperationException(); }
public java.lang.Short getShort(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getShortArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.lang.String getString(java.lang.String a0) { throw new UnsupportedOperationException(); }
public java.util.Collection getStringArray(java.lang.String a0) { throw new UnsupportedOperationException(); }
public void put(java.lang.String a0, com.corvane.quillo.sdk.DataWrapper a1) { throw new UnsupportedOperationException(); }
public void putBool(java.lang.String a0, java.lang.Boolean a1) { throw new UnsupportedOperationException(); }
public void putBoolArray(java.lang.String a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public void putByte(java.lang.String a0, java.lang.Byte a1) { throw new UnsupportedOperationException(); }
public void putByteArray(java.lang.String a0, byte[] a1) { throw new UnsupportedOperationException(); }
public void putData(java.lang.String a0, com.corvane.quillo.sdk.Data a1) { throw new UnsupportedOperationException(); }
public void putDataArray(java.lang.String a0, com.corvane.quillo.sdk.DataArray a1) { throw new UnsupportedOperationException(); }
public void putDouble(java.lang.String a0, java.lang.Double a1) { throw new UnsupportedOperationException(); }
public void putDoubleArray(java.lang.String a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public void putFloat(java.lang.String a0, java.lang.Float a1) { throw new UnsupportedOperationException(); }
public void putFloatArray(java.lang.String a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public void putInt(java.lang.String a0, java.lang.Integer a1) { throw new UnsupportedOperationException(); }
public void putIntArray(java.lang.String a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public void putLong(java.lang.String a0, java.lang.Long a1) { throw new UnsupportedOperationException(); }
public void putLongArray(java.lang.String a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public void putShort(java.lang.String a0, java.lang.Short a1) { throw new UnsupportedOperationException(); }
public void putShortArray(java.lang.String a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public void putString(java.lang.String a0, java.lang.String a1) { throw new UnsupportedOperationException(); }
public void putStringArray(java.lang.String a0, java.util.Collection a1) { throw new UnsupportedOperationException(); }
public void removeElement(java.lang.String a0) { throw new UnsupportedOperationException(); }
public int size() { throw new UnsupportedOperationException(); }
}
