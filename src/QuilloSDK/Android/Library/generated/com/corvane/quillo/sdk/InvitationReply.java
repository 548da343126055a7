// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class InvitationReply {
    public InvitationReply(InvitationReply.Type type, Data data) { }
    public Data getData() { throw new UnsupportedOperationException(); }
    public InvitationReply.Type getType() { throw new UnsupportedOperationException(); }

    public enum Type {
        ACCEPT, EXPIRED, REFUSE;
        public static InvitationReply.Type fromCode(int code) { throw new UnsupportedOperationException(); }
        public int getCode() { throw new UnsupportedOperationException(); }
    }
}
