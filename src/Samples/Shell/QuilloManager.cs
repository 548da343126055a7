namespace Samples;

/// <summary>Starts the multiplayer SDK, and tells the others after every log-in what this game can do.</summary>
public sealed class QuilloManager<TSample> : Component where TSample : ISample
{
    protected override void OnCreated()
    {
        QuilloProvider.Initialize(Settings.Load(TSample.SettingsAsset));
        QuilloProvider.Instance!.Quillo.LoginEvent += OnLogin;
    }

    /// <summary>The same handler for every instance, so that it can be taken away wherever it was added.</summary>
    private static void OnLogin(object? sender, EventArgs e) =>
        QuilloProvider.Instance?.Quillo.MySelf?.SetUserVariables([UserVariable.CreateBoolVariable(PlayersInfos.SupportsTieProposals, true)]);

    protected override void OnDestroyed()
    {
        if (QuilloProvider.Instance is { } provider)
            provider.Quillo.LoginEvent -= OnLogin;
    }
}
