namespace Samples;

/// <summary>The texts that the screens of all samples show.</summary>
public abstract class CommonStrings
{
    public const string CommonOk = "OK";
    public const string GameUIMessageWaitingForOpponentReady = "Waiting for opponent ready";
    public const string GameUIMessagePlaceYourMark = "Place your mark!";
    public const string GameUIError = "Error occured";
    public const string GamePlayerMe = "Me";
    public const string GamePlayerAI = "AI";
}
