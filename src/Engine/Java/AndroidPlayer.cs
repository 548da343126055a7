namespace Engine;

/// <summary>The engine's class on a phone.</summary>
internal static class AndroidPlayer
{
    public static AndroidActivity CurrentActivity { get; } = new();
}

/// <summary>The running app, its window manager and its display: one after another they lead to the metrics.</summary>
internal sealed class AndroidActivity
{
    public AndroidActivity GetWindowManager() => this;

    public AndroidActivity GetDefaultDisplay() => this;

    public void GetMetrics(AndroidDisplayMetrics metrics) => metrics.Read(World.Current.Screen);
}
