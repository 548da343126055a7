using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Notices that the system wants the program to end, and keeps it alive until it has saved.</summary>
internal sealed class EndSignals : IDisposable
{
    private readonly ManualResetEventSlim hasSaved = new();
    private readonly PosixSignalRegistration[] registrations;
    private volatile bool haveCome;

    public EndSignals() =>
        registrations = [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP, PosixSignal.SIGQUIT }.Select(signal =>
            PosixSignalRegistration.Create(signal, context =>
            {
                context.Cancel = true;
                haveCome = true;
                // When its console is closed, Windows ends the program as soon as this returns.
                hasSaved.Wait();
            }))];

    public bool HaveCome => haveCome;

    public void Dispose()
    {
        // First: on Windows the registrations below wait for a signal that is being handled.
        hasSaved.Set();
        foreach (var registration in registrations)
            registration.Dispose();
    }
}
