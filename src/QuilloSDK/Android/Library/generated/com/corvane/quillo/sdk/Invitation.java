// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public interface Invitation {
 java.lang.String LOBBY_INVITATION_PARAM_LOBBY_ROOM_ID = null;
 java.lang.String LOBBY_INVITATION_PARAM_LOBBY_ROOM_PASSWORD = null;
 java.lang.String PARAM_INVITATION_PACKAGE_ID = null;
 java.lang.String PARAM_PROFILE = null;
 java.lang.String PARAM_TYPE = null;
com.corvane.quillo.sdk.Data getData();
java.util.Date getDate();
int getId();
java.lang.Integer getInviteeId();
com.corvane.quillo.sdk.User getInviter();
com.corvane.quillo.sdk.InvitationReply getReply();
int getSecondsForAnswer();
boolean hasReply();
void setReply(com.corvane.quillo.sdk.InvitationReply a0);
}
