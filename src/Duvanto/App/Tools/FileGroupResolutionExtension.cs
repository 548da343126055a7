/*
 * Turns a file group resolution into its bare number as text; an undeclared value gives an empty
 * string.
 */
namespace Corvane.EditorTools.Excluder;

public static class FileGroupResolutionExtension
{
    public static string GetStringValue(this ExcluderSettings.FileGroupResolution val) => val switch
    {
        ExcluderSettings.FileGroupResolution.RES_1024 => "1024",
        ExcluderSettings.FileGroupResolution.RES_2048 => "2048",
        _ => "",
    };
}
