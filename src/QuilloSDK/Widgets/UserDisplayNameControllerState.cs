namespace QuilloSDK;

public enum UserDisplayNameControllerState { NotConnected, NotAuthenticated, Ready }
