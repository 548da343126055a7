package com.smartfoxserver.v2.entities.data;

import java.util.*;

/** Typed values under keys, in the order in which they were put. */
public class SFSObject extends SFSObjectMembers implements ISFSObject {
    final Map<String, SFSDataWrapper> entries = new LinkedHashMap<>();

    public static SFSObject newInstance() { return new SFSObject(); }
    public static SFSObject newFromBinaryData(byte[] data) { return (SFSObject) new BinaryReader(data).readRoot(SFSDataType.SFS_OBJECT); }

    @Override public byte[] toBinary() { return new BinaryWriter().writeRoot(new SFSDataWrapper(SFSDataType.SFS_OBJECT, this)); }
    @Override public int size() { return entries.size(); }
    @Override public Set<String> getKeys() { return entries.keySet(); }
    @Override public boolean containsKey(String key) { return entries.containsKey(key); }
    @Override public SFSDataWrapper get(String key) { return entries.get(key); }
    @Override public void put(String key, SFSDataWrapper value) { entries.put(key, value); }

    @Override public Integer getInt(String key) { return (Integer) value(key); }
    @Override public Long getLong(String key) { return (Long) value(key); }
    @Override public Boolean getBool(String key) { return (Boolean) value(key); }
    @Override public String getUtfString(String key) { return (String) value(key); }
    @Override public byte[] getByteArray(String key) { return (byte[]) value(key); }
    @Override public ISFSObject getSFSObject(String key) { return (ISFSObject) value(key); }
    @Override public void putInt(String key, int value) { put(key, new SFSDataWrapper(SFSDataType.INT, value)); }
    @Override public void putUtfString(String key, String value) { put(key, new SFSDataWrapper(SFSDataType.UTF_STRING, value)); }

    private Object value(String key) {
        SFSDataWrapper found = entries.get(key);
        return found == null ? null : found.getObject();
    }
}
