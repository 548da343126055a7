namespace QuilloSDK;

public enum UserAvatarStatusUpdaterEventType { BuddyOnlineStateChanged, BuddyDataChanged }
