using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal.Logger;

namespace QuilloSDK.Internal;

/// <summary>
/// One implementation of the SDK: everything that the facades' factories hand out comes from here.
/// What a platform does not replace is as it is offline.
/// Which one it is has nothing to do with the platform that the engine reports.
/// </summary>
public abstract class QuilloPlatform
{
    /// <summary>The name under which the running program's project says which platform it wants.</summary>
    public const string Setting = "QuilloSDK.Platform";

    private static QuilloPlatform? current;

    /// <summary>The project's choice, offline when it makes none. Tests can set another one, or none to go back.</summary>
    [AllowNull]
    public static QuilloPlatform Current
    {
        get => current ??= Choose(AppContext.GetData(Setting) as string);
        set => current = value;
    }

    /// <summary>The native SDK's version.</summary>
    public abstract string Version { get; }

    /// <summary>Whether it can reach other players at all. What needs them is not offered without.</summary>
    public virtual bool IsOnline => true;

    /// <summary>Starts the native SDK, or gives none when that doesn't start. Called once in a run of the game.</summary>
    public abstract IQuilloProviderImpl? Start(
        string serverAddress, int serverPort, string zoneName, int gameProtocolVersion, string? notificationIconName);

    /// <summary>Once a frame on the main thread, while no call to the native side is under way.</summary>
    public virtual void BeginFrame()
    {
    }

    /// <summary>False for the thousands of operations that only another platform uses: nobody needs to compile them ahead.</summary>
    public bool Uses(Type type) =>
        type.Namespace is not { } space || !space.StartsWith("QuilloSDK.Internal.PlatformBridge.") || space.StartsWith(GetType().Namespace!);

    public virtual ILoggerImpl CreateLogger(string tag) => new LoggerImplVelmar(tag);

    public virtual IDataImpl? CreateData(Data data) => null;

    public virtual IDataArrayImpl? CreateDataArray(DataArray dataArray) => null;

    public virtual IGameSettingsImpl CreateGameSettings(int numOfPlayers) => new GameSettingsImplVelmar(numOfPlayers);

    public virtual IUserVariableImpl CreateBoolVariable(string name, bool? value) =>
        UserVariableImplVelmar.CreateBoolVariable(name, value);

    public virtual IUserVariableImpl CreateIntVariable(string name, int? value) =>
        UserVariableImplVelmar.CreateIntVariable(name, value);

    public virtual IResourcesProviderImpl CreateResourcesProvider() => new ResourcesProviderImplVelmar();

    /// <summary>The platform of that name. Fails when there is none, or when this machine lacks what it needs.</summary>
    public static QuilloPlatform Choose(string? name) => name switch
    {
        null or "" or "Offline" => new OfflinePlatform(),
        "Android" => new PlatformBridge.Android.AndroidPlatform(),
        "iOS" => new PlatformBridge.iOS.iOSPlatform(),
        _ => throw new NotSupportedException($"There is no SDK platform '{name}', only Offline, Android and iOS."),
    };
}
