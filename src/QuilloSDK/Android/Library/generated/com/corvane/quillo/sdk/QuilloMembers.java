// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

abstract class QuilloMembers {
public static int PROTOCOL_VERSION;
public void addAdminMessageListener(com.corvane.quillo.sdk.AdminMessageListener a0) { throw new UnsupportedOperationException(); }
public void addAuthenticationListener(com.corvane.quillo.sdk.AuthenticationListener a0) { throw new UnsupportedOperationException(); }
public void addConnectionListener(com.corvane.quillo.sdk.ConnectionListener a0) { throw new UnsupportedOperationException(); }
public boolean containsAdminMessageListener(com.corvane.quillo.sdk.AdminMessageListener a0) { throw new UnsupportedOperationException(); }
public boolean containsAuthenticationListener(com.corvane.quillo.sdk.AuthenticationListener a0) { throw new UnsupportedOperationException(); }
public boolean containsConnectionListener(com.corvane.quillo.sdk.ConnectionListener a0) { throw new UnsupportedOperationException(); }
public void disconnect() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.Error getAuthenticationError() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.internal.utils.UnanimousVoting getAutologinVoting() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.internal.utils.UnanimousVoting getAutoreconnectVoting() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.BuddyManager getBuddyManager() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.ErrorHandler getErrorHandler() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.GameManager getGameManager() { throw new UnsupportedOperationException(); }
public int getGameProtocolVersion() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.internal.utils.EventLoop.Handler getHandler() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.InvitationManager getInvitationManager() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.internal.utils.UnanimousVoting getKeepAliveVoting() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.LeaderboardManager getLeaderboardManager() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.MatchHistoryManager getMatchHistoryManager() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.User getMySelf() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.RequestSender getRequestSender() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.RoomManager getRoomManager() { throw new UnsupportedOperationException(); }
public sfs2x.client.SmartFox getSmartFox() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.SmartFoxSyncedEventDispatcher getSmartFoxEventDispatcher() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.StatisticsManager getStatisticsManager() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.internal.tasks.TaskManager getTaskManager() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.UserAccountManager getUserAccountManager() { throw new UnsupportedOperationException(); }
public com.corvane.quillo.sdk.UserManager getUserManager() { throw new UnsupportedOperationException(); }
public static java.lang.String getVersion() { throw new UnsupportedOperationException(); }
public java.lang.String getZoneName() { throw new UnsupportedOperationException(); }
public boolean isAuthenticated() { throw new UnsupportedOperationException(); }
public boolean isAutologinEnabled() { throw new UnsupportedOperationException(); }
public boolean isAutoreconnectEnabled() { throw new UnsupportedOperationException(); }
public boolean isConnected() { throw new UnsupportedOperationException(); }
public boolean isKeepAliveEnabled() { throw new UnsupportedOperationException(); }
public boolean isOnline() { throw new UnsupportedOperationException(); }
public void killConnection() { throw new UnsupportedOperationException(); }
public void removeAdminMessageListener(com.corvane.quillo.sdk.AdminMessageListener a0) { throw new UnsupportedOperationException(); }
public void removeAuthenticationListener(com.corvane.quillo.sdk.AuthenticationListener a0) { throw new UnsupportedOperationException(); }
public void removeConnectionListener(com.corvane.quillo.sdk.ConnectionListener a0) { throw new UnsupportedOperationException(); }
public void setAutologinEnabled(boolean a0) { throw new UnsupportedOperationException(); }
public void setAutoreconnectEnabled(boolean a0) { throw new UnsupportedOperationException(); }
}
