// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class InvitationReply {
public InvitationReply(com.corvane.quillo.sdk.InvitationReply.Type a0, com.corvane.quillo.sdk.Data a1) {  }
public com.corvane.quillo.sdk.Data getData() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.InvitationReply.Type getType() { throw new UnsupportedOperationException(); }
public enum Type { ACCEPT, EXPIRED, REFUSE;
public static com.corvane.quillo.sdk.InvitationReply.Type fromCode(int a0) { throw new UnsupportedOperationException(); }
public int getCode() { throw new UnsupportedOperationException(); }
}
}
