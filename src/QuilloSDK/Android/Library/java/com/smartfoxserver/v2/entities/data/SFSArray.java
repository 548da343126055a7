package com.smartfoxserver.v2.entities.data;

import java.util.*;

/** Typed values in order. */
public class SFSArray extends SFSArrayMembers implements ISFSArray {
    final List<SFSDataWrapper> elements = new ArrayList<>();

    public static SFSArray newInstance() { return new SFSArray(); }
    public static SFSArray newFromBinaryData(byte[] data) { return (SFSArray) new BinaryReader(data).readRoot(SFSDataType.SFS_ARRAY); }

    @Override public byte[] toBinary() { return new BinaryWriter().writeRoot(new SFSDataWrapper(SFSDataType.SFS_ARRAY, this)); }
    @Override public int size() { return elements.size(); }
    @Override public SFSDataWrapper get(int index) { return elements.get(index); }
    @Override public void removeElementAt(int index) { elements.remove(index); }
    @Override public void add(SFSDataWrapper value) { elements.add(value); }
}
