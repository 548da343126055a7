// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class InvitationManager {
public InvitationManager(com.corvane.quillo.sdk.Quillo a0) {  }
public void addInvitationReceivingListener(com.corvane.quillo.sdk.InvitationManager.InvitationReceivingListener a0) { throw new UnsupportedOperationException(); }
public void addInvitationSendingListener(com.corvane.quillo.sdk.InvitationManager.InvitationSendingListener a0) { throw new UnsupportedOperationException(); }
public void addStateListener(com.corvane.quillo.sdk.InvitationManager.StateListener a0) { throw new UnsupportedOperationException(); }
public boolean containsInvitationReceivingListener(com.corvane.quillo.sdk.InvitationManager.InvitationReceivingListener a0) { throw new UnsupportedOperationException(); }
public boolean containsInvitationSendingListener(com.corvane.quillo.sdk.InvitationManager.InvitationSendingListener a0) { throw new UnsupportedOperationException(); }
public boolean containsStateListener(com.corvane.quillo.sdk.InvitationManager.StateListener a0) { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.Invitation getReceivedInvitation(int a0) { throw new UnsupportedOperationException(); }
public java.util.List getReceivedInvitations() { throw new UnsupportedOperationException(); }
public java.util.List getSentInvitations() { throw new UnsupportedOperationException(); }
public void removeInvitationReceivingListener(com.corvane.quillo.sdk.InvitationManager.InvitationReceivingListener a0) { throw new UnsupportedOperationException(); }
public void removeInvitationSendingListener(com.corvane.quillo.sdk.InvitationManager.InvitationSendingListener a0) { throw new UnsupportedOperationException(); }
public void removeStateListener(com.corvane.quillo.sdk.InvitationManager.StateListener a0) { throw new UnsupportedOperationException(); }
public void sendInvitation(java.util.List a0, int a1, com.corvane.quillo.sdk.Data a2) { throw new UnsupportedOperationException(); }
public void sendInvitationReply(com.corvane.quillo.sdk.Invitation a0, com.corvane.quillo.sdk.InvitationReply a1) { throw new UnsupportedOperationException(); }
public enum State { NOT_AUTHENTICATED, NOT_CONNECTED, READY;

}
public interface InvitationReceivingListener {
void onReceiveInvitation(com.corvane.quillo.sdk.InvitationManager a0, com.corvane.quillo.sdk.Invitation a1);
void onReceivedInvitationExpirationTick(com.corvane.quillo.sdk.InvitationManager a0, com.corvane.quillo.sdk.Invitation a1);
void onReceivedInvitationReply(com.corvane.quillo.sdk.InvitationManager a0, com.corvane.quillo.sdk.Invitation a1);
}
public interface InvitationSendingListener {
void onInvitationReceivedReply(com.corvane.quillo.sdk.InvitationManager a0, com.corvane.quillo.sdk.Invitation a1);
void onInvitationSend(com.corvane.quillo.sdk.InvitationManager a0, com.corvane.quillo.sdk.Invitation a1);
}
public interface StateListener {
void onStateEnter(com.corvane.quillo.sdk.InvitationManager a0, com.corvane.quillo.sdk.InvitationManager.State a1);
void onStateExit(com.corvane.quillo.sdk.InvitationManager a0, com.corvane.quillo.sdk.InvitationManager.State a1);
}
}
