/*
 * Asks ModuleVersion for the plugin's version by a fixed name, anew at each access.
 */
namespace FacebookNotifications.Utils.Versioning;

public sealed class FBNVersion : Component
{
    public static string? VelmarPluginVersion => ModuleVersion.Read("MFBNotifVersion");
}
