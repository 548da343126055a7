namespace QuilloSDK.Internal.Logger;

/// <summary>How severe a message is, in ascending order.</summary>
public enum LogType { Verbose, Debug, Info, Warning, Error }
