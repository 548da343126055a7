namespace Engine;

/// <summary>Who chose the advertisement's network; all but the known ones count as custom.</summary>
public enum MediationNetwork { CustomMediation }
