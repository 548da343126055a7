namespace QuilloSDK;

public enum UserAvatarImageUpdaterEventType { Connection, ConnectionLost, Login, Logout, ProfileUpdate }
