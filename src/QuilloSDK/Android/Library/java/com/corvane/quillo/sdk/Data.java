package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.*;
import java.util.Set;

/** A tree as the SDK's users see it. */
public class Data extends DataMembers {
    private final ISFSObject sfsObject;

    public Data() { this(new SFSObject()); }
    public Data(ISFSObject sfsObject) { this.sfsObject = sfsObject; }

    @Override public ISFSObject getSfsObject() { return sfsObject; }
    @Override public int size() { return sfsObject.size(); }
    @Override public Set getKeys() { return sfsObject.getKeys(); }
    @Override public boolean containsKey(String key) { return sfsObject.containsKey(key); }
    @Override public void removeElement(String key) { sfsObject.removeElement(key); }
    @Override public int getElementType(String key) { return get(key).getType(); }
    @Override public DataWrapper get(String key) { return DataWrapper.of(sfsObject.get(key)); }
    @Override public void put(String key, DataWrapper value) { sfsObject.put(key, value.getSfsDataWrapper()); }
}
