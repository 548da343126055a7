namespace QuilloSDK;

public enum BuddyManagerState { NotConnected, NotAuthenticated, Initializing, Ready }
