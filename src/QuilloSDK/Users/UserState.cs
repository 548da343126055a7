namespace QuilloSDK;

/// <summary>How a user wants to be seen by others.</summary>
public enum UserState { Available, Invisible }
