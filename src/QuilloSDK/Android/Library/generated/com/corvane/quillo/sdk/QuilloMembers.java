// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.tasks.TaskManager;
import com.corvane.quillo.sdk.internal.utils.EventLoop;
import com.corvane.quillo.sdk.internal.utils.UnanimousVoting;
import sfs2x.client.SmartFox;

abstract class QuilloMembers {
    public static int PROTOCOL_VERSION;
    public void addAdminMessageListener(AdminMessageListener adminMessageListener) { throw new UnsupportedOperationException("addAdminMessageListener"); }
    public void addAuthenticationListener(AuthenticationListener authenticationListener) { throw new UnsupportedOperationException("addAuthenticationListener"); }
    public void addConnectionListener(ConnectionListener connectionListener) { throw new UnsupportedOperationException("addConnectionListener"); }
    public boolean containsAdminMessageListener(AdminMessageListener adminMessageListener) { throw new UnsupportedOperationException("containsAdminMessageListener"); }
    public boolean containsAuthenticationListener(AuthenticationListener authenticationListener) { throw new UnsupportedOperationException("containsAuthenticationListener"); }
    public boolean containsConnectionListener(ConnectionListener connectionListener) { throw new UnsupportedOperationException("containsConnectionListener"); }
    public void disconnect() { throw new UnsupportedOperationException("disconnect"); }
    public Error getAuthenticationError() { throw new UnsupportedOperationException("getAuthenticationError"); }
    public UnanimousVoting getAutologinVoting() { throw new UnsupportedOperationException("getAutologinVoting"); }
    public UnanimousVoting getAutoreconnectVoting() { throw new UnsupportedOperationException("getAutoreconnectVoting"); }
    public BuddyManager getBuddyManager() { throw new UnsupportedOperationException("getBuddyManager"); }
    public ErrorHandler getErrorHandler() { throw new UnsupportedOperationException("getErrorHandler"); }
    public GameManager getGameManager() { throw new UnsupportedOperationException("getGameManager"); }
    public int getGameProtocolVersion() { throw new UnsupportedOperationException("getGameProtocolVersion"); }
    public EventLoop.Handler getHandler() { throw new UnsupportedOperationException("getHandler"); }
    public InvitationManager getInvitationManager() { throw new UnsupportedOperationException("getInvitationManager"); }
    public UnanimousVoting getKeepAliveVoting() { throw new UnsupportedOperationException("getKeepAliveVoting"); }
    public LeaderboardManager getLeaderboardManager() { throw new UnsupportedOperationException("getLeaderboardManager"); }
    public MatchHistoryManager getMatchHistoryManager() { throw new UnsupportedOperationException("getMatchHistoryManager"); }
    public User getMySelf() { throw new UnsupportedOperationException("getMySelf"); }
    public RequestSender getRequestSender() { throw new UnsupportedOperationException("getRequestSender"); }
    public RoomManager getRoomManager() { throw new UnsupportedOperationException("getRoomManager"); }
    public SmartFox getSmartFox() { throw new UnsupportedOperationException("getSmartFox"); }
    public SmartFoxSyncedEventDispatcher getSmartFoxEventDispatcher() { throw new UnsupportedOperationException("getSmartFoxEventDispatcher"); }
    public StatisticsManager getStatisticsManager() { throw new UnsupportedOperationException("getStatisticsManager"); }
    public TaskManager getTaskManager() { throw new UnsupportedOperationException("getTaskManager"); }
    public UserAccountManager getUserAccountManager() { throw new UnsupportedOperationException("getUserAccountManager"); }
    public UserManager getUserManager() { throw new UnsupportedOperationException("getUserManager"); }
    public static String getVersion() { throw new UnsupportedOperationException("getVersion"); }
    public String getZoneName() { throw new UnsupportedOperationException("getZoneName"); }
    public boolean isAuthenticated() { throw new UnsupportedOperationException("isAuthenticated"); }
    public boolean isAutologinEnabled() { throw new UnsupportedOperationException("isAutologinEnabled"); }
    public boolean isAutoreconnectEnabled() { throw new UnsupportedOperationException("isAutoreconnectEnabled"); }
    public boolean isConnected() { throw new UnsupportedOperationException("isConnected"); }
    public boolean isKeepAliveEnabled() { throw new UnsupportedOperationException("isKeepAliveEnabled"); }
    public boolean isOnline() { throw new UnsupportedOperationException("isOnline"); }
    public void killConnection() { throw new UnsupportedOperationException("killConnection"); }
    public void removeAdminMessageListener(AdminMessageListener adminMessageListener) { throw new UnsupportedOperationException("removeAdminMessageListener"); }
    public void removeAuthenticationListener(AuthenticationListener authenticationListener) { throw new UnsupportedOperationException("removeAuthenticationListener"); }
    public void removeConnectionListener(ConnectionListener connectionListener) { throw new UnsupportedOperationException("removeConnectionListener"); }
    public void setAutologinEnabled(boolean enabled) { throw new UnsupportedOperationException("setAutologinEnabled"); }
    public void setAutoreconnectEnabled(boolean enabled) { throw new UnsupportedOperationException("setAutoreconnectEnabled"); }
}
