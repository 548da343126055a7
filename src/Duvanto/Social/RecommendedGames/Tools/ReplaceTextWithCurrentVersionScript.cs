namespace Duvanto;

/// <summary>Writes a version into a label's text.</summary>
public sealed class ReplaceTextWithCurrentVersionScript : Component
{
    public enum VersionKind { game = 0, quillo = 1, bannox = 2, RTGBox = 3 }

    private const string ModulePrefix = "RecGamesModule_v";

    /// <summary>What stands for it.</summary>
    public string textToReplace = "X.X";

    /// <summary>For a version that isn't known.</summary>
    public string newTextDefault = "0.0";

    public VersionKind versionKind;

    /// <summary>The one on the same object unless set.</summary>
    public Label? text;

    protected override void OnStart() => ApplyReplace();

    public void ApplyReplace()
    {
        var version = versionKind switch
        {
            VersionKind.game => Device.Version,
            VersionKind.quillo => QuilloProvider.VelmarPluginVersion,
            VersionKind.bannox => BannoxManager.Instance?.GetFullBannoxVersion() ?? "",
            VersionKind.RTGBox => RGMVersion.VelmarPluginVersion.Replace(ModulePrefix, ""),
            _ => "",
        };
        text = text.OrNone() ?? Get<Label>();
        if (text.Exists())
            text.Text = text.Text.Replace(textToReplace, version.Length > 0 ? version : newTextDefault);
    }
}
