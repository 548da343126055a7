namespace QuilloSDK;

/// <summary>How large a picture is wanted.</summary>
public enum ResourceSize { SMALL, NORMAL, LARGE }
