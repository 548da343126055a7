using System.Runtime.CompilerServices;

namespace Duvanto.Tests.Services;

/// <summary>Stands in for the ad SDK's Java class. Its calls are noted by the <see cref="TestPhone"/>.</summary>
public sealed class TestAdSdk
{
    public static PerRun<TestPhone> Phone { get; } = new();

    public static TestAdSdk Instance() => new();

    public void bannoxInit(string receiver, string configuration) => Note($"{receiver} {configuration}");

    public void bannoxReconfigureUsingConfiguration(string configuration) => Note(configuration);

    public string bannoxGetVersion() => "7.1";

    public string bannoxCreatePlacement(string name, int size)
    {
        Note($"{name} {size}");
        return name == "Odd" ? "wide" : size == 10 ? "960x150" : "1080x1920";
    }

    public void bannoxAddPlacementToView(string name) => Note(name);

    public void bannoxRemovePlacementFromView(string name) => Note(name);

    public void bannoxStartPlacementAutoReload(string name) => Note(name);

    public void bannoxStopPlacementAutoReload(string name) => Note(name);

    public bool bannoxReloadPlacement(string name) => Note(name);

    public void bannoxSetImpressionListener(string name) => Note(name);

    public void bannoxSetPlacementAlignment(string name, int alignment) => Note($"{name} {alignment}");

    public void bannoxSetPlacementPosition(string name, int x, int y) => Note($"{name} {x} {y}");

    public bool bannoxShowPlacement(string name)
    {
        Note(name);
        return --Phone.Value!.TriesUntilAd <= 0;
    }

    public bool bannoxShowConsentDialogIfNeeded()
    {
        Note("");
        return Phone.Value!.AsksForConsent;
    }

    public void bannoxEditConsentDialog() => Note("");

    public void bannoxReloadConsent() => Note("");

    public void bannoxOnPause() => Note("");

    public void bannoxOnResume() => Note("");

    public void bannoxOnDestroy() => Note("");

    private static bool Note(string arguments, [CallerMemberName] string method = "")
    {
        Phone.Value!.Told.Add($"ads {method["bannox".Length..]} {arguments}".TrimEnd());
        return true;
    }
}
