namespace Duvanto;

/// <summary>The apps on an Android phone.</summary>
public static class AndroidApps
{
    /// <summary>Whether the app of that package name can be started.</summary>
    public static bool IsInstalled(string bundleID)
    {
        try
        {
            using var player = Java.Class(JavaClasses.Player);
            using var activity = player.Get<JavaHandle>("currentActivity");
            using var packages = activity.Call<JavaHandle>("getPackageManager");
            Log.Write(" ********LaunchOtherApp ");
            using var intent = packages.Call<JavaHandle?>("getLaunchIntentForPackage", bundleID);
            return intent is not null;
        }
        catch (JavaException failure)
        {
            Log.Write($"exception{failure.Message}");
            return false;
        }
    }
}
