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
    @Override public boolean removeElement(String key) { return entries.remove(key) != null; }
    @Override public SFSDataWrapper get(String key) { return entries.get(key); }
    @Override public void put(String key, SFSDataWrapper value) { entries.put(key, value); }
}
