namespace QuilloSDK;

public enum UserDisplayNameControllerEventType { Connection, ConnectionLost, Login, Logout, ProfileUpdate }
