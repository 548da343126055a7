/*
 * Asks ModuleVersion, at each access, for the version under this class's name.
 */
namespace ShareModule;

public static class MSMVersion
{
    public static string? VelmarPluginVersion => ModuleVersion.Read(nameof(MSMVersion));
}
