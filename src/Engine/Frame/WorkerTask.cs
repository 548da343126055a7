namespace Engine;

/// <summary>Work that a worker does meanwhile. A routine waits for it by yielding it, and the run doesn't end before it.</summary>
public sealed class WorkerTask : AsyncOperation
{
    private readonly Task<bool> task;

    /// <param name="work">Touches nothing that belongs to the main thread.</param>
    /// <param name="what">For the log, when it fails.</param>
    public WorkerTask(Action work, string what)
    {
        task = Task.Run(() =>
        {
            try
            {
                work();
                return true;
            }
            catch (Exception failure)
            {
                Log.Failure(failure, what);
                return false;
            }
        });
        World.Current.KeepUntil(task);
    }

    public override bool IsDone => task.IsCompleted;

    /// <summary>It has ended without an exception.</summary>
    public bool IsGood => task is { IsCompleted: true, Result: true };
}
