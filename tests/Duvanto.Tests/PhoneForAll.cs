using System.Runtime.CompilerServices;
using Phone;

namespace Duvanto.Tests;

/// <summary>The game under test stands in a phone, as the played one does.</summary>
internal static class PhoneForAll
{
    [ModuleInitializer]
    public static void Prepare() => TestWorld.Furnish = Furnish;

    public static void Furnish() => DesktopPhone.Bring(servesMaker: false);
}
