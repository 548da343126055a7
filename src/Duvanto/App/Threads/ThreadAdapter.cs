using System.Collections;

namespace Duvanto;

/// <summary>
/// Brings a worker's result to the main thread, which looks for it every 0.55 s. Each start begins a job of its own:
/// what a worker of an earlier job still hands over is dropped.
/// </summary>
public sealed class ThreadAdapter : Component
{
    private const float PollSeconds = 0.55f;

    /// <summary>Writes a line for every hand-over.</summary>
    public bool debbugerEnabled;

    private volatile Job? current;

    protected override void OnCreated()
    {
        Object.Name = nameof(ThreadAdapter);
        Object.SetActive(false);
    }

    protected override void OnDestroyed() => current?.Cancel();

    /// <summary>
    /// Begins a job. The worker gets the token, stops its work when it is cancelled, and shows it when it hands over its result.
    /// </summary>
    public CancellationToken StartAdapter()
    {
        StopWorkThreadAdapter();
        Object.SetActive(true);
        var job = new Job();
        current = job;
        StartRoutine(WaitForAction(PollSeconds, job));
        return job.Token;
    }

    /// <summary>For the worker: the action runs on the main thread unless the job has ended by then.</summary>
    public void ExecuteOnUi(Action action, CancellationToken token)
    {
        if (debbugerEnabled)
            Log.Write("ExecuteOnUi");
        if (current is not { } job || job.Token != token)
            return;
        // In this order: the main thread reads the action once it has seen the flag lowered.
        job.theAction = action;
        job.waitCall = false;
    }

    /// <summary>Cancels the job; what its worker handed over and is still waiting does not run.</summary>
    public void StopWorkThreadAdapter()
    {
        StopRoutines();
        current?.Cancel();
        current = null;
    }

    public void DestroyThreadAdapter()
    {
        Log.Write("DestroyThreadAdapter");
        StopWorkThreadAdapter();
        Object.Destroy();
    }

    private IEnumerator WaitForAction(float waitTime, Job job)
    {
        while (job.waitCall)
            yield return Wait.Seconds(waitTime);
        current = null;
        job.theAction!();
        // The action may have begun the next job.
        if (current is null)
            Object.SetActive(false);
    }

    /// <summary>One slot for each job, so that a late worker cannot touch the next one's.</summary>
    private sealed class Job
    {
        public volatile bool waitCall = true;
        public volatile Action? theAction;
        private readonly CancellationTokenSource source = new();

        public CancellationToken Token => source.Token;

        public void Cancel() => source.Cancel();
    }
}
