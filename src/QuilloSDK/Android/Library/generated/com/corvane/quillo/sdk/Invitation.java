// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import java.util.Date;

public interface Invitation {
    String LOBBY_INVITATION_PARAM_LOBBY_ROOM_ID = null;
    String LOBBY_INVITATION_PARAM_LOBBY_ROOM_PASSWORD = null;
    String PARAM_INVITATION_PACKAGE_ID = null;
    String PARAM_PROFILE = null;
    String PARAM_TYPE = null;
    Data getData();
    Date getDate();
    int getId();
    Integer getInviteeId();
    User getInviter();
    InvitationReply getReply();
    int getSecondsForAnswer();
    boolean hasReply();
    void setReply(InvitationReply invitationReply);
}
