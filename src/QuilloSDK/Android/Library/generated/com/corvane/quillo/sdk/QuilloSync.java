// Written by tools/bindings/java.py.
package com.corvane.quillo.sdk;

public class QuilloSync {
public static void addAdminMessageListener(com.corvane.quillo.sdk.Quillo a0, com.corvane.quillo.sdk.AdminMessageListener a1) { a0.addAdminMessageListener(a1); }
public static void addAuthenticationListener(com.corvane.quillo.sdk.Quillo a0, com.corvane.quillo.sdk.AuthenticationListener a1) { a0.addAuthenticationListener(a1); }
public static void addConnectionListener(com.corvane.quillo.sdk.Quillo a0, com.corvane.quillo.sdk.ConnectionListener a1) { a0.addConnectionListener(a1); }
public static boolean containsAdminMessageListener(com.corvane.quillo.sdk.Quillo a0, com.corvane.quillo.sdk.AdminMessageListener a1) { return a0.containsAdminMessageListener(a1); }
public static boolean containsAuthenticationListener(com.corvane.quillo.sdk.Quillo a0, com.corvane.quillo.sdk.AuthenticationListener a1) { return a0.containsAuthenticationListener(a1); }
public static boolean containsConnectionListener(com.corvane.quillo.sdk.Quillo a0, com.corvane.quillo.sdk.ConnectionListener a1) { return a0.containsConnectionListener(a1); }
public static void disconnect(com.corvane.quillo.sdk.Quillo a0) { a0.disconnect(); }
public static boolean equals(com.corvane.quillo.sdk.Quillo a0, java.lang.Object a1) { return a0.equals(a1); }
public static com.corvane.quillo.sdk.Error getAuthenticationError(com.corvane.quillo.sdk.Quillo a0) { return a0.getAuthenticationError(); }
public static com.corvane.quillo.sdk.internal.utils.UnanimousVoting getAutologinVoting(com.corvane.quillo.sdk.Quillo a0) { return a0.getAutologinVoting(); }
public static com.corvane.quillo.sdk.internal.utils.UnanimousVoting getAutoreconnectVoting(com.corvane.quillo.sdk.Quillo a0) { return a0.getAutoreconnectVoting(); }
public static com.corvane.quillo.sdk.BuddyManager getBuddyManager(com.corvane.quillo.sdk.Quillo a0) { return a0.getBuddyManager(); }
public static com.corvane.quillo.sdk.ErrorHandler getErrorHandler(com.corvane.quillo.sdk.Quillo a0) { return a0.getErrorHandler(); }
public static com.corvane.quillo.sdk.GameManager getGameManager(com.corvane.quillo.sdk.Quillo a0) { return a0.getGameManager(); }
public static int getGameProtocolVersion(com.corvane.quillo.sdk.Quillo a0) { return a0.getGameProtocolVersion(); }
public static com.corvane.quillo.sdk.internal.utils.EventLoop.Handler getHandler(com.corvane.quillo.sdk.Quillo a0) { return a0.getHandler(); }
public static com.corvane.quillo.sdk.InvitationManager getInvitationManager(com.corvane.quillo.sdk.Quillo a0) { return a0.getInvitationManager(); }
public static com.corvane.quillo.sdk.internal.utils.UnanimousVoting getKeepAliveVoting(com.corvane.quillo.sdk.Quillo a0) { return a0.getKeepAliveVoting(); }
public static com.corvane.quillo.sdk.LeaderboardManager getLeaderboardManager(com.corvane.quillo.sdk.Quillo a0) { return a0.getLeaderboardManager(); }
public static com.corvane.quillo.sdk.MatchHistoryManager getMatchHistoryManager(com.corvane.quillo.sdk.Quillo a0) { return a0.getMatchHistoryManager(); }
public static com.corvane.quillo.sdk.User getMySelf(com.corvane.quillo.sdk.Quillo a0) { return a0.getMySelf(); }
public static com.corvane.quillo.sdk.RequestSender getRequestSender(com.corvane.quillo.sdk.Quillo a0) { return a0.getRequestSender(); }
public static com.corvane.quillo.sdk.RoomManager getRoomManager(com.corvane.quillo.sdk.Quillo a0) { return a0.getRoomManager(); }
public static sfs2x.client.SmartFox getSmartFox(com.corvane.quillo.sdk.Quillo a0) { return a0.getSmartFox(); }
public static com.corvane.quillo.sdk.SmartFoxSyncedEventDispatcher getSmartFoxEventDispatcher(com.corvane.quillo.sdk.Quillo a0) { return a0.getSmartFoxEventDispatcher(); }
public static com.corvane.quillo.sdk.StatisticsManager getStatisticsManager(com.corvane.quillo.sdk.Quillo a0) { return a0.getStatisticsManager(); }
public static com.corvane.quillo.sdk.internal.tasks.TaskManager getTaskManager(com.corvane.quillo.sdk.Quillo a0) { return a0.getTaskManager(); }
public static com.corvane.quillo.sdk.UserAccountManager getUserAccountManager(com.corvane.quillo.sdk.Quillo a0) { return a0.getUserAccountManager(); }
public static com.corvane.quillo.sdk.UserManager getUserManager(com.corvane.quillo.sdk.Quillo a0) { return a0.getUserManager(); }
public static java.lang.String getVersion() { return com.corvane.quillo.sdk.Quillo.getVersion(); }
public static java.lang.String getZoneName(com.corvane.quillo.sdk.Quillo a0) { return a0.getZoneName(); }
public static int hashCode(com.corvane.quillo.sdk.Quillo a0) { return a0.hashCode(); }
public static boolean isAuthenticated(com.corvane.quillo.sdk.Quillo a0) { return a0.isAuthenticated(); }
public static boolean isAutologinEnabled(com.corvane.quillo.sdk.Quillo a0) { return a0.isAutologinEnabled(); }
public static boolean isAutoreconnectEnabled(com.corvane.quillo.sdk.Quillo a0) { return a0.isAutoreconnectEnabled(); }
public static boolean isConnected(com.corvane.quillo.sdk.Quillo a0) { return a0.isConnected(); }
public static boolean isKeepAliveEnabled(com.corvane.quillo.sdk.Quillo a0) { return a0.isKeepAliveEnabled(); }
public static boolean isOnline(com.corvane.quillo.sdk.Quillo a0) { return a0.isOnline(); }
public static void killConnection(com.corvane.quillo.sdk.Quillo a0) { a0.killConnection(); }
public static void notify(com.corvane.quillo.sdk.Quillo a0) { synchronized (a0) { a0.notify(); } }
public static void notifyAll(com.corvane.quillo.sdk.Quillo a0) { synchronized (a0) { a0.notifyAll(); } }
public static void removeAdminMessageListener(com.corvane.quillo.sdk.Quillo a0, com.corvane.quillo.sdk.AdminMessageListener a1) { a0.removeAdminMessageListener(a1); }
public static void removeAuthenticationListener(com.corvane.quillo.sdk.Quillo a0, com.corvane.quillo.sdk.AuthenticationListener a1) { a0.removeAuthenticationListener(a1); }
public static void removeConnectionListener(com.corvane.quillo.sdk.Quillo a0, com.corvane.quillo.sdk.ConnectionListener a1) { a0.removeConnectionListener(a1); }
public static void setAutologinEnabled(com.corvane.quillo.sdk.Quillo a0, boolean a1) { a0.setAutologinEnabled(a1); }
public static void setAutoreconnectEnabled(com.corvane.quillo.sdk.Quillo a0, boolean a1) { a0.setAutoreconnectEnabled(a1); }
public static java.lang.String toString(com.corvane.quillo.sdk.Quillo a0) { return a0.toString(); }
}
