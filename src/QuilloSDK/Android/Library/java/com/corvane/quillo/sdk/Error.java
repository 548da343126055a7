package com.corvane.quillo.sdk;

import com.smartfoxserver.v2.entities.data.ISFSObject;

/** Why something was refused. */
public class Error extends ErrorMembers {
    private final String id, fieldName;
    private final ISFSObject params;

    public Error(ISFSObject told) { this(told.getUtfString("id"), told, null); }

    public Error(String id, ISFSObject params, String fieldName) {
        this.id = id;
        this.params = params;
        this.fieldName = fieldName;
    }

    public static Error createConnectionError() { return new Error(CONNECTION_ERROR, null, null); }
    public static Error createInternalError() { return new Error(INTERNAL_ERROR, null, null); }

    @Override public String getId() { return id; }
    @Override public String getFieldName() { return fieldName; }
    @Override public ISFSObject getParams() { return params; }
    @Override public String toString() { return "Error " + id; }
}
