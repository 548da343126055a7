namespace QuilloSDK;

/// <summary>Why a log-in failed.</summary>
public sealed class LoginErrorEventArgs : EventArgs
{
    public Error? Error;
}
