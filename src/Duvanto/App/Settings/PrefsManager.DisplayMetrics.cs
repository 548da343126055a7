namespace Duvanto;

/// <summary>The display as Android tells it; all 0 elsewhere.</summary>
public sealed partial class PrefsManager
{
    private static readonly PerRun<DisplayMetrics> display = new(() => new DisplayMetrics());

    public static float Density => display.Value!.Density;

    public static int DensityDPI => display.Value!.DensityDpi;

    public static int HeightPixels => display.Value!.HeightPixels;

    public static int WidthPixels => display.Value!.WidthPixels;

    public static float ScaledDensity => display.Value!.ScaledDensity;

    public static float XDPI => display.Value!.XDpi;

    public static float YDPI => display.Value!.YDpi;

    public static void DisplayMetricsAndroid()
    {
        if (Device.Platform != DevicePlatform.Android)
            return;
        using var player = Java.Class(JavaClasses.Player);
        using var activity = player.Get<JavaHandle>("currentActivity");
        using var metrics = Java.New("android.util.DisplayMetrics");
        using var windows = activity.Call<JavaHandle>("getWindowManager");
        using var screen = windows.Call<JavaHandle>("getDefaultDisplay");
        screen.Call("getMetrics", metrics);
        var read = display.Value!;
        read.Density = metrics.Get<float>("density");
        read.DensityDpi = metrics.Get<int>("densityDpi");
        read.HeightPixels = metrics.Get<int>("heightPixels");
        read.WidthPixels = metrics.Get<int>("widthPixels");
        read.ScaledDensity = metrics.Get<float>("scaledDensity");
        read.XDpi = metrics.Get<float>("xdpi");
        read.YDpi = metrics.Get<float>("ydpi");
    }

    private sealed class DisplayMetrics
    {
        public float Density, ScaledDensity, XDpi, YDpi;
        public int DensityDpi, HeightPixels, WidthPixels;
    }
}
