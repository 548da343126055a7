using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// The way back to the main thread: what any thread posts here runs there in order, in a later frame.
/// What reaches a world that has ended is dropped, so a worker keeps the one it was started with.
/// </summary>
public sealed class PostedActions
{
    private readonly ConcurrentQueue<Action> posted = new();
    private volatile bool hasEnded;

    /// <summary>Runs an action in a later frame.</summary>
    public void Post(Action action)
    {
        if (!hasEnded)
            posted.Enqueue(action);
    }

    /// <summary>Calls an operation by its name, with a text, on the components of the active object of that name.</summary>
    public void Post(string objectName, string operation, string text) => Post(() =>
    {
        if (World.Current.Find(objectName) is { } receiver)
            receiver.Send(operation, text);
        else
            Log.Warning($"Message {operation}: there is no object {objectName}.");
    });

    internal void Run()
    {
        // Only what is there now: what these actions post waits for the next frame.
        for (var count = posted.Count; count > 0 && posted.TryDequeue(out var action); count--)
        {
            try
            {
                action();
            }
            catch (Exception failure)
            {
                Log.Failure(failure, "Posted action");
            }
        }
    }

    internal void End()
    {
        hasEnded = true;
        posted.Clear();
    }
}
