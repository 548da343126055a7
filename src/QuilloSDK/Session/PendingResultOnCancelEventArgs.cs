/*
 * Carries no data, since a cancellation has neither result nor error.
 */
namespace QuilloSDK;

public sealed class PendingResultOnCancelEventArgs : EventArgs;
