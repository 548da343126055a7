namespace QuilloSDK;

public enum UserAvatarImageUpdaterState { NotConnected, NotAuthenticated, Ready }
