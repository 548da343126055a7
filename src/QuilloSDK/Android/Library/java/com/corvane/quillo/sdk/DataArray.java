package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.*;

/** A list as the SDK's users see it. */
public class DataArray extends DataArrayMembers {
    private final ISFSArray sfsArray;

    public DataArray() { this(new SFSArray()); }
    public DataArray(ISFSArray sfsArray) { this.sfsArray = sfsArray; }

    @Override public ISFSArray getSfsArray() { return sfsArray; }
    @Override public int size() { return sfsArray.size(); }
    @Override public void removeElementAt(int index) { sfsArray.removeElementAt(index); }
    @Override public int getElementTypeAt(int index) { return get(index).getType(); }
    @Override public DataWrapper get(int index) { return DataWrapper.of(sfsArray.get(index)); }
    @Override public void add(DataWrapper value) { sfsArray.add(value.getSfsDataWrapper()); }
}
