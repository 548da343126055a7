namespace Engine;

/// <summary>What became of an event that the engine's analytics service was given.</summary>
public enum AnalyticsResult { Ok, InvalidData }
