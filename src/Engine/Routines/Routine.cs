using System.Collections;

namespace Engine;

/// <summary>
/// An iterator that goes on over several frames. It ends with its last step, with <see cref="Stop"/>, or with its object;
/// its <c>finally</c> blocks run in every case.
/// </summary>
public sealed class Routine : AsyncOperation
{
    private readonly IEnumerator steps;
    private bool isStepping;
    private object? awaited;
    private Routine? part;
    private double dueTime;
    private int yieldedIn;

    internal Routine(Component owner, IEnumerator steps)
    {
        Owner = owner;
        this.steps = steps;
    }

    internal Component Owner { get; }

    internal bool WaitsForEndOfFrame => awaited is Wait.ForEndOfFrame;

    /// <summary>Ends it for good. From inside, the step that runs is finished first.</summary>
    public void Stop()
    {
        if (IsDone)
            return;
        IsDone = true;
        Progress = 1;
        if (!isStepping)
            Release();
    }

    internal bool IsDue(FrameTime time) => awaited switch
    {
        _ when IsDone => false,
        Wait.ForEndOfFrame => false,
        Wait.ForSeconds => time.Frame > yieldedIn && time.ExactSinceStart >= dueTime,
        AsyncOperation operation => operation.IsDone,
        _ => time.Frame > yieldedIn,
    };

    internal void Step(FrameTime time)
    {
        isStepping = true;
        try
        {
            do
            {
                if (!steps.MoveNext())
                    IsDone = true;
                else if (!IsDone)
                    Await(steps.Current, time);
            }
            // An inner routine that never waited is no reason to wait either.
            while (!IsDone && awaited is Routine { IsDone: true });
        }
        catch (Exception failure)
        {
            IsDone = true;
            Log.Failure(failure, $"{Owner}, routine");
        }
        isStepping = false;
        if (IsDone)
            Release();
    }

    private void Await(object? next, FrameTime time)
    {
        yieldedIn = time.Frame;
        // An iterator yielded as it is belongs to this one and ends with it.
        awaited = next is IEnumerator inner ? part = World.Current.Routines.Start(Owner, inner) : next;
        if (awaited is Wait.ForSeconds seconds)
            dueTime = time.ExactSinceStart + seconds.Length;
        else if (awaited is not (null or Wait or AsyncOperation))
            Log.Error($"{Owner}, routine: can't wait for a {awaited.GetType().Name}; it goes on in the next frame.");
    }

    private void Release()
    {
        Progress = 1;
        awaited = null;
        part?.Stop();
        try
        {
            (steps as IDisposable)?.Dispose();
        }
        catch (Exception failure)
        {
            Log.Failure(failure, $"{Owner}, end of routine");
        }
    }
}
