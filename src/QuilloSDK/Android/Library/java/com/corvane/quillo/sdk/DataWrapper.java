package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.*;

/** One value with its type. The trees and lists among them are the SDK's own. */
public class DataWrapper {
    private final SFSDataWrapper wrapped;

    public DataWrapper(SFSDataWrapper wrapped) { this.wrapped = wrapped; }

    public DataWrapper(int type, Object value) {
        this(new SFSDataWrapper(SFSDataType.values()[type],
            value instanceof Data tree ? tree.getSfsObject() : value instanceof DataArray list ? list.getSfsArray() : value));
    }

    static DataWrapper of(SFSDataWrapper wrapped) { return wrapped == null ? null : new DataWrapper(wrapped); }

    public int getType() { return wrapped.getTypeId().ordinal(); }
    public SFSDataWrapper getSfsDataWrapper() { return wrapped; }

    public Object getObject() {
        Object value = wrapped.getObject();
        return value instanceof ISFSObject tree ? new Data(tree) : value instanceof ISFSArray list ? new DataArray(list) : value;
    }
}
