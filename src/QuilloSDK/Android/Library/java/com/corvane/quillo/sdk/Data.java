package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.*;

/** A tree as the SDK's users see it. */
public class Data extends DataMembers {
    private final ISFSObject sfsObject;

    public Data() { this(new SFSObject()); }
    public Data(ISFSObject sfsObject) { this.sfsObject = sfsObject; }

    @Override public ISFSObject getSfsObject() { return sfsObject; }
}
