// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import java.util.List;

public class InvitationManager {
    public InvitationManager(Quillo quillo) { }
    public void addInvitationReceivingListener(InvitationManager.InvitationReceivingListener invitationReceivingListener) { throw new UnsupportedOperationException("addInvitationReceivingListener"); }
    public void addInvitationSendingListener(InvitationManager.InvitationSendingListener invitationSendingListener) { throw new UnsupportedOperationException("addInvitationSendingListener"); }
    public void addStateListener(InvitationManager.StateListener stateListener) { throw new UnsupportedOperationException("addStateListener"); }
    public boolean containsInvitationReceivingListener(InvitationManager.InvitationReceivingListener invitationReceivingListener) { throw new UnsupportedOperationException("containsInvitationReceivingListener"); }
    public boolean containsInvitationSendingListener(InvitationManager.InvitationSendingListener invitationSendingListener) { throw new UnsupportedOperationException("containsInvitationSendingListener"); }
    public boolean containsStateListener(InvitationManager.StateListener stateListener) { throw new UnsupportedOperationException("containsStateListener"); }
    public Invitation getReceivedInvitation(int id) { throw new UnsupportedOperationException("getReceivedInvitation"); }
    public List getReceivedInvitations() { throw new UnsupportedOperationException("getReceivedInvitations"); }
    public List getSentInvitations() { throw new UnsupportedOperationException("getSentInvitations"); }
    public void removeInvitationReceivingListener(InvitationManager.InvitationReceivingListener invitationReceivingListener) { throw new UnsupportedOperationException("removeInvitationReceivingListener"); }
    public void removeInvitationSendingListener(InvitationManager.InvitationSendingListener invitationSendingListener) { throw new UnsupportedOperationException("removeInvitationSendingListener"); }
    public void removeStateListener(InvitationManager.StateListener stateListener) { throw new UnsupportedOperationException("removeStateListener"); }
    public void sendInvitation(List inviteesIds, int secondsForAnswer, Data data) { throw new UnsupportedOperationException("sendInvitation"); }
    public void sendInvitationReply(Invitation invitation, InvitationReply invitationReply) { throw new UnsupportedOperationException("sendInvitationReply"); }

    public enum State {
        NOT_AUTHENTICATED, NOT_CONNECTED, READY;
    }

    public interface InvitationReceivingListener {
        void onReceiveInvitation(InvitationManager invitationManager, Invitation invitation);
        void onReceivedInvitationExpirationTick(InvitationManager invitationManager, Invitation invitation);
        void onReceivedInvitationReply(InvitationManager invitationManager, Invitation invitation);
    }

    public interface InvitationSendingListener {
        void onInvitationReceivedReply(InvitationManager invitationManager, Invitation invitation);
        void onInvitationSend(InvitationManager invitationManager, Invitation invitation);
    }

    public interface StateListener {
        void onStateEnter(InvitationManager invitationManager, InvitationManager.State state);
        void onStateExit(InvitationManager invitationManager, InvitationManager.State state);
    }
}
