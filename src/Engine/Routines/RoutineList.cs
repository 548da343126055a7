using System.Collections;

namespace Engine;

/// <summary>All running routines, in the order in which they were started.</summary>
internal sealed class RoutineList(FrameTime time)
{
    private readonly List<Routine> running = [];
    private readonly List<Routine> endOfFrame = [];

    public Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.Object is not { Active: true } || owner.IsGone)
        {
            Log.Error($"{owner}: a routine can't start on an inactive object.");
            routine.Stop();
            return routine;
        }
        running.Add(routine);
        routine.Step(time);
        return routine;
    }

    public void RunDue()
    {
        bool ended;
        do
        {
            ended = false;
            for (var i = 0; i < running.Count; i++)
            {
                if (!running[i].IsDue(time))
                    continue;
                running[i].Step(time);
                ended |= running[i].IsDone;
            }
        }
        // Whoever waits for a routine that has just ended goes on in the same frame, wherever it stands in the list.
        while (ended);
        running.RemoveAll(static routine => routine.IsDone);
    }

    public void RunEndOfFrame()
    {
        // Whoever waits for the end of the frame again, waits for the next one's.
        foreach (var routine in running)
        {
            if (routine.WaitsForEndOfFrame)
                endOfFrame.Add(routine);
        }
        foreach (var routine in endOfFrame)
        {
            if (!routine.IsDone)
                routine.Step(time);
        }
        endOfFrame.Clear();
    }

    public void StopOf(Component owner)
    {
        for (var i = 0; i < running.Count; i++)
        {
            if (running[i].Owner == owner)
                running[i].Stop();
        }
    }

    public void StopOf(SceneObject owner)
    {
        for (var i = 0; i < running.Count; i++)
        {
            if (running[i].Owner.Object == owner)
                running[i].Stop();
        }
    }

    public void StopAll()
    {
        for (var i = 0; i < running.Count; i++)
            running[i].Stop();
        running.Clear();
    }
}
