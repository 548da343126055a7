namespace Engine;

/// <summary>Whether an analytics platform can be used on this device.</summary>
public enum DependencyStatus { Available, Unavailable }
