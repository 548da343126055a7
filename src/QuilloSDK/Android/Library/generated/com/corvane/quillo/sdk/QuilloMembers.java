// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.tasks.TaskManager;
import com.corvane.quillo.sdk.internal.utils.EventLoop;
import com.corvane.quillo.sdk.internal.utils.UnanimousVoting;
import sfs2x.client.SmartFox;

abstract class QuilloMembers {
    public static int PROTOCOL_VERSION;
    public void addAdminMessageListener(AdminMessageListener adminMessageListener) { throw new UnsupportedOperationException(); }
    public void addAuthenticationListener(AuthenticationListener authenticationListener) { throw new UnsupportedOperationException(); }
    public void addConnectionListener(ConnectionListener connectionListener) { throw new UnsupportedOperationException(); }
    public boolean containsAdminMessageListener(AdminMessageListener adminMessageListener) { throw new UnsupportedOperationException(); }
    public boolean containsAuthenticationListener(AuthenticationListener authenticationListener) { throw new UnsupportedOperationException(); }
    public boolean containsConnectionListener(ConnectionListener connectionListener) { throw new UnsupportedOperationException(); }
    public void disconnect() { throw new UnsupportedOperationException(); }
    public Error getAuthenticationError() { throw new UnsupportedOperationException(); }
    public UnanimousVoting getAutologinVoting() { throw new UnsupportedOperationException(); }
    public UnanimousVoting getAutoreconnectVoting() { throw new UnsupportedOperationException(); }
    public BuddyManager getBuddyManager() { throw new UnsupportedOperationException(); }
    public ErrorHandler getErrorHandler() { throw new UnsupportedOperationException(); }
    public GameManager getGameManager() { throw new UnsupportedOperationException(); }
    public int getGameProtocolVersion() { throw new UnsupportedOperationException(); }
    public EventLoop.Handler getHandler() { throw new UnsupportedOperationException(); }
    public InvitationManager getInvitationManager() { throw new UnsupportedOperationException(); }
    public UnanimousVoting getKeepAliveVoting() { throw new UnsupportedOperationException(); }
    public LeaderboardManager getLeaderboardManager() { throw new UnsupportedOperationException(); }
    public MatchHistoryManager getMatchHistoryManager() { throw new UnsupportedOperationException(); }
    public User getMySelf() { throw new UnsupportedOperationException(); }
    public RequestSender getRequestSender() { throw new UnsupportedOperationException(); }
    public RoomManager getRoomManager() { throw new UnsupportedOperationException(); }
    public SmartFox getSmartFox() { throw new UnsupportedOperationException(); }
    public SmartFoxSyncedEventDispatcher getSmartFoxEventDispatcher() { throw new UnsupportedOperationException(); }
    public StatisticsManager getStatisticsManager() { throw new UnsupportedOperationException(); }
    public TaskManager getTaskManager() { throw new UnsupportedOperationException(); }
    public UserAccountManager getUserAccountManager() { throw new UnsupportedOperationException(); }
    public UserManager getUserManager() { throw new UnsupportedOperationException(); }
    public static String getVersion() { throw new UnsupportedOperationException(); }
    public String getZoneName() { throw new UnsupportedOperationException(); }
    public boolean isAuthenticated() { throw new UnsupportedOperationException(); }
    public boolean isAutologinEnabled() { throw new UnsupportedOperationException(); }
    public boolean isAutoreconnectEnabled() { throw new UnsupportedOperationException(); }
    public boolean isConnected() { throw new UnsupportedOperationException(); }
    public boolean isKeepAliveEnabled() { throw new UnsupportedOperationException(); }
    public boolean isOnline() { throw new UnsupportedOperationException(); }
    public void killConnection() { throw new UnsupportedOperationException(); }
    public void removeAdminMessageListener(AdminMessageListener adminMessageListener) { throw new UnsupportedOperationException(); }
    public void removeAuthenticationListener(AuthenticationListener authenticationListener) { throw new UnsupportedOperationException(); }
    public void removeConnectionListener(ConnectionListener connectionListener) { throw new UnsupportedOperationException(); }
    public void setAutologinEnabled(boolean enabled) { throw new UnsupportedOperationException(); }
    public void setAutoreconnectEnabled(boolean enabled) { throw new UnsupportedOperationException(); }
}
