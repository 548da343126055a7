// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

import com.corvane.quillo.sdk.internal.tasks.TaskManager;
import com.corvane.quillo.sdk.internal.utils.EventLoop;
import com.corvane.quillo.sdk.internal.utils.UnanimousVoting;
import sfs2x.client.SmartFox;

public class QuilloSync {
    public static void addAdminMessageListener(Quillo thizz, AdminMessageListener adminMessageListener) { thizz.addAdminMessageListener(adminMessageListener); }
    public static void addAuthenticationListener(Quillo thizz, AuthenticationListener authenticationListener) { thizz.addAuthenticationListener(authenticationListener); }
    public static void addConnectionListener(Quillo thizz, ConnectionListener connectionListener) { thizz.addConnectionListener(connectionListener); }
    public static boolean containsAdminMessageListener(Quillo thizz, AdminMessageListener adminMessageListener) { return thizz.containsAdminMessageListener(adminMessageListener); }
    public static boolean containsAuthenticationListener(Quillo thizz, AuthenticationListener authenticationListener) { return thizz.containsAuthenticationListener(authenticationListener); }
    public static boolean containsConnectionListener(Quillo thizz, ConnectionListener connectionListener) { return thizz.containsConnectionListener(connectionListener); }
    public static void disconnect(Quillo thizz) { thizz.disconnect(); }
    public static boolean equals(Quillo thizz, Object other) { return thizz.equals(other); }
    public static Error getAuthenticationError(Quillo thizz) { return thizz.getAuthenticationError(); }
    public static UnanimousVoting getAutologinVoting(Quillo thizz) { return thizz.getAutologinVoting(); }
    public static UnanimousVoting getAutoreconnectVoting(Quillo thizz) { return thizz.getAutoreconnectVoting(); }
    public static BuddyManager getBuddyManager(Quillo thizz) { return thizz.getBuddyManager(); }
    public static ErrorHandler getErrorHandler(Quillo thizz) { return thizz.getErrorHandler(); }
    public static GameManager getGameManager(Quillo thizz) { return thizz.getGameManager(); }
    public static int getGameProtocolVersion(Quillo thizz) { return thizz.getGameProtocolVersion(); }
    public static EventLoop.Handler getHandler(Quillo thizz) { return thizz.getHandler(); }
    public static InvitationManager getInvitationManager(Quillo thizz) { return thizz.getInvitationManager(); }
    public static UnanimousVoting getKeepAliveVoting(Quillo thizz) { return thizz.getKeepAliveVoting(); }
    public static LeaderboardManager getLeaderboardManager(Quillo thizz) { return thizz.getLeaderboardManager(); }
    public static MatchHistoryManager getMatchHistoryManager(Quillo thizz) { return thizz.getMatchHistoryManager(); }
    public static User getMySelf(Quillo thizz) { return thizz.getMySelf(); }
    public static RequestSender getRequestSender(Quillo thizz) { return thizz.getRequestSender(); }
    public static RoomManager getRoomManager(Quillo thizz) { return thizz.getRoomManager(); }
    public static SmartFox getSmartFox(Quillo thizz) { return thizz.getSmartFox(); }
    public static SmartFoxSyncedEventDispatcher getSmartFoxEventDispatcher(Quillo thizz) { return thizz.getSmartFoxEventDispatcher(); }
    public static StatisticsManager getStatisticsManager(Quillo thizz) { return thizz.getStatisticsManager(); }
    public static TaskManager getTaskManager(Quillo thizz) { return thizz.getTaskManager(); }
    public static UserAccountManager getUserAccountManager(Quillo thizz) { return thizz.getUserAccountManager(); }
    public static UserManager getUserManager(Quillo thizz) { return thizz.getUserManager(); }
    public static String getVersion() { return Quillo.getVersion(); }
    public static String getZoneName(Quillo thizz) { return thizz.getZoneName(); }
    public static int hashCode(Quillo thizz) { return thizz.hashCode(); }
    public static boolean isAuthenticated(Quillo thizz) { return thizz.isAuthenticated(); }
    public static boolean isAutologinEnabled(Quillo thizz) { return thizz.isAutologinEnabled(); }
    public static boolean isAutoreconnectEnabled(Quillo thizz) { return thizz.isAutoreconnectEnabled(); }
    public static boolean isConnected(Quillo thizz) { return thizz.isConnected(); }
    public static boolean isKeepAliveEnabled(Quillo thizz) { return thizz.isKeepAliveEnabled(); }
    public static boolean isOnline(Quillo thizz) { return thizz.isOnline(); }
    public static void killConnection(Quillo thizz) { thizz.killConnection(); }
    public static void notify(Quillo thizz) { synchronized (thizz) { thizz.notify(); } }
    public static void notifyAll(Quillo thizz) { synchronized (thizz) { thizz.notifyAll(); } }
    public static void removeAdminMessageListener(Quillo thizz, AdminMessageListener adminMessageListener) { thizz.removeAdminMessageListener(adminMessageListener); }
    public static void removeAuthenticationListener(Quillo thizz, AuthenticationListener authenticationListener) { thizz.removeAuthenticationListener(authenticationListener); }
    public static void removeConnectionListener(Quillo thizz, ConnectionListener connectionListener) { thizz.removeConnectionListener(connectionListener); }
    public static void setAutologinEnabled(Quillo thizz, boolean enabled) { thizz.setAutologinEnabled(enabled); }
    public static void setAutoreconnectEnabled(Quillo thizz, boolean enabled) { thizz.setAutoreconnectEnabled(enabled); }
    public static String toString(Quillo thizz) { return thizz.toString(); }
}
