// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class InvitationReply {
    public InvitationReply(InvitationReply.Type type, Data data) { }
    public Data getData() { throw new UnsupportedOperationException("getData"); }
    public InvitationReply.Type getType() { throw new UnsupportedOperationException("getType"); }

    public enum Type {
        ACCEPT, EXPIRED, REFUSE;
        public static InvitationReply.Type fromCode(int code) { throw new UnsupportedOperationException("fromCode"); }
        public int getCode() { throw new UnsupportedOperationException("getCode"); }
    }
}
