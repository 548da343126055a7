namespace Engine;

/// <summary>The engine's class on a phone.</summary>
internal static class AndroidPlayer
{
    public static AndroidActivity CurrentActivity { get; } = new();
}

/// <summary>The running app, and all that its getters lead to: window manager, display, package manager.</summary>
internal sealed class AndroidActivity
{
    public AndroidActivity GetWindowManager() => this;

    public AndroidActivity GetDefaultDisplay() => this;

    public AndroidIntent GetIntent() => new();

    public AndroidActivity GetPackageManager() => this;

    /// <summary>None for an app that isn't installed.</summary>
    public AndroidIntent? GetLaunchIntentForPackage(string name) => World.Current.Java.HasPackage?.Invoke(name) == true ? new() : null;

    public void GetMetrics(AndroidDisplayMetrics metrics) => metrics.Read(World.Current.Screen);
}
