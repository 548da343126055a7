namespace Duvanto;

/// <summary>Starts the multiplayer SDK, and tells the others after every log-in what this game can do.</summary>
public sealed class ZelQuilloManager : Component
{
    /// <summary>The names of the user variables.</summary>
    public static class ZelGameConfigKeys
    {
        public const string TIE_PROPOSAL = "supportsTieProposals";
        public const string REQUIRED_MOVES_NUMBER_TO_RAPORT = "requiredMovesNumberToRaport";
    }

    private static readonly Logger logger = new(typeof(ZelQuilloManager));

    protected override void OnCreated()
    {
        QuilloProvider.Initialize();
        logger.Debug("Start:QuilloVelmarSDK ver.:{0}, QuilloSDK ver.:{1}", QuilloProvider.VelmarPluginVersion, Quillo.Version);
        if (QuilloProvider.Instance?.Quillo is { } quillo)
            quillo.LoginEvent += OnLoginEvent;
    }

    protected override void OnDestroyed()
    {
        if (QuilloProvider.Instance?.Quillo is { } quillo)
            quillo.LoginEvent -= OnLoginEvent;
    }

    /// <summary>Both players must offer a feature for it to count in their match; this game offers none of them.</summary>
    public void OnLoginEvent(object? sender, EventArgs e) => (sender as Quillo)?.MySelf?.SetUserVariables(
    [
        UserVariable.CreateBoolVariable(ZelGameConfigKeys.TIE_PROPOSAL, false),
        UserVariable.CreateBoolVariable(ZelGameConfigKeys.REQUIRED_MOVES_NUMBER_TO_RAPORT, false),
    ]);
}
