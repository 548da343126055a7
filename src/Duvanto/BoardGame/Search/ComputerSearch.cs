using System.Runtime.CompilerServices;

namespace QuilloZel.Logic;

/// <summary>A search for the computer's move that runs on a worker thread of its own and reports on the main thread.</summary>
public abstract class ComputerSearch
{
    /// <summary>The current search.</summary>
    public Thread? myThread;

    /// <summary>Brings the result to the main thread. Without it only the calling thread can search.</summary>
    public ThreadAdapter? adapter;

    public bool enabledDebugger;

    private static readonly Logger logger = new(typeof(ComputerSearch));

    private protected ComputerSearch(TimeProvider clock) => Clock = clock;

    private protected TimeProvider Clock { get; }

    public ThreadAdapter CreateVelmarAdapter(ZelGameSceneController? gameSceneController)
    {
        if (!gameSceneController.Exists())
            Log.Write("CreateVelmarAdapter: gameSceneController is null");
        return new SceneObject(nameof(ThreadAdapter), gameSceneController.OrNone()?.Object).Add<ThreadAdapter>();
    }

    public void NotifyMoveIsDone(int result, ZelField field)
    {
        logger.Debug("After Thread calls notifyMoveIsDone: ");
        ZelEventManager.TriggerEvent(ZelEventManager.GameEvents.CPU_FOUND_BEST_MOVE);
    }

    /// <summary>Ends the running search: it has stopped when this returns, and its result reaches nobody.</summary>
    public void AbortMyThread()
    {
        if (enabledDebugger)
        {
            Log.Write("AbortMyThread");
            Log.Write(myThread is null ? "AbortMyThread is null" : $"AbortMyThread: {(myThread.IsAlive ? "IsAlive" : "IsNotAlive")}");
        }

        adapter.OrNone()?.StopWorkThreadAdapter();
        myThread?.Join();
    }

    /// <summary>Starts a search. The log names its steps after the operation that asks for it.</summary>
    private protected void StartWorker(
        ParameterizedThreadStart work, ZelField field, ZelRulesSet rulesSet, Action<int, ZelField> handler, [CallerMemberName] string step = "")
    {
        logger.Debug(step);
        var cancelled = adapter!.StartAdapter();
        logger.Debug(step + "2");
        myThread = new Thread(work) { IsBackground = true, Name = GetType().Name };
        logger.Debug(step + "3");
        myThread.Start(new Job(field, rulesSet, adapter, handler, cancelled));
        logger.Debug(step + "4");
    }

    private protected SearchLimit NewLimit(int maxSeconds, CancellationToken cancelled) =>
        new(Clock, Clock.GetUtcNow().Ticks, maxSeconds, cancelled);

    /// <summary>
    /// A number from 0 to <paramref name="last"/>. Every draw begins anew from the millisecond counter, so draws in the same
    /// millisecond agree: the noise of a search shifts all its moves nearly alike.
    /// </summary>
    private protected int DrawUpTo(int last) => last < 1 ? 0 : NewRandom(Clock).Next(0, last + 1);

    internal static Random NewRandom(TimeProvider clock) => new((int)(long)clock.GetElapsedTime(0).TotalMilliseconds);

    /// <summary>What a worker is given.</summary>
    private protected sealed record Job(
        ZelField Field, ZelRulesSet RulesSet, ThreadAdapter Adapter, Action<int, ZelField> Handler, CancellationToken Cancelled)
    {
        public void Deliver() => Adapter.ExecuteOnUi(() => Handler(1, Field), Cancelled);
    }
}
