package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.*;

/** A list as the SDK's users see it. */
public class DataArray extends DataArrayMembers {
    private final ISFSArray sfsArray;

    public DataArray() { this(new SFSArray()); }
    public DataArray(ISFSArray sfsArray) { this.sfsArray = sfsArray; }

    @Override public ISFSArray getSfsArray() { return sfsArray; }
}
