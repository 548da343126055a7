namespace Engine;

public enum DevicePlatform { Android, Apple, Other }

public enum DeviceKind { Unknown, Handheld, Console, Desktop }

public enum DeviceOrientation { Unknown, Portrait, PortraitUpsideDown, LandscapeLeft, LandscapeRight, FaceUp, FaceDown }
