package com.smartfoxserver.v2.entities.data;

/** One value with its type. */
public class SFSDataWrapper {
    private final SFSDataType type;
    private final Object object;

    public SFSDataWrapper(SFSDataType type, Object object) {
        this.type = type;
        this.object = object;
    }

    public SFSDataType getTypeId() { return type; }
    public Object getObject() { return object; }
}
