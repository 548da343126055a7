using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Hears from Windows that the player logs off or shuts the computer down. SDL doesn't tell, and the program ends as soon as it has been told.</summary>
internal static unsafe class SessionEnd
{
    private const int Procedure = -4;
    private const uint EndSession = 0x16;

    private static Action? quit;
    private static nint others;

    /// <param name="window">Windows' own handle.</param>
    /// <param name="quit">Saves all there is to save.</param>
    public static void Watch(nint window, Action quit)
    {
        SessionEnd.quit = quit;
        others = SetWindowLongPtrW(window, Procedure, (nint)(delegate* unmanaged<nint, uint, nint, nint, nint>)&Take);
    }

    [UnmanagedCallersOnly]
    private static nint Take(nint window, uint message, nint isCertain, nint reason)
    {
        if (message == EndSession && isCertain != 0)
            quit!();
        return CallWindowProcW(others, window, message, isCertain, reason);
    }

    [DllImport("user32")] private static extern nint SetWindowLongPtrW(nint window, int what, nint value);
    [DllImport("user32")] private static extern nint CallWindowProcW(nint procedure, nint window, uint message, nint first, nint second);
}
