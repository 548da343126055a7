using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Notices that the system wants the program to end, and keeps it alive until it has saved.</summary>
internal sealed class EndSignals : IDisposable
{
    private readonly PosixSignalRegistration[] registrations;
    private volatile bool haveCome;

    public EndSignals() =>
        registrations = [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP, PosixSignal.SIGQUIT }.Select(signal =>
            PosixSignalRegistration.Create(signal, context =>
            {
                context.Cancel = true;
                haveCome = true;
            }))];

    public bool HaveCome => haveCome;

    public void Dispose()
    {
        foreach (var registration in registrations)
            registration.Dispose();
    }
}
