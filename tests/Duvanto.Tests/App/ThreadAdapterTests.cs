namespace Duvanto.Tests.App;

public sealed class ThreadAdapterTests : WorldTest
{
    private readonly ThreadAdapter adapter;
    private readonly List<string> ran = [];

    public ThreadAdapterTests() => adapter = new SceneObject("Any").Add<ThreadAdapter>();

    [Fact]
    public void A_workers_last_result_runs_once_on_the_main_thread_at_the_next_look()
    {
        Assert.False(adapter.Object.Active);
        var job = adapter.StartAdapter();
        var mainThread = Environment.CurrentManagedThreadId;
        OnWorker(() =>
        {
            adapter.ExecuteOnUi(() => ran.Add("early"), job);
            adapter.ExecuteOnUi(() => ran.Add(Environment.CurrentManagedThreadId == mainThread ? "main" : "worker"), job);
        });
        Test.Step(32);
        Assert.Empty(ran);
        Test.Step(3);
        Assert.Equal(["main"], ran);
        Assert.False(adapter.Object.Active);

        adapter.StartAdapter();
        Test.Step(40);
        Assert.Equal(["main"], ran);
    }

    [Fact]
    public void A_cancelled_job_hands_nothing_over_and_leaves_the_next_one_alone()
    {
        var cancelled = adapter.StartAdapter();
        adapter.ExecuteOnUi(() => ran.Add("waiting"), cancelled);
        adapter.StopWorkThreadAdapter();
        Assert.True(cancelled.IsCancellationRequested);
        Assert.True(adapter.Object.Active);

        var next = adapter.StartAdapter();
        adapter.ExecuteOnUi(() => ran.Add("next"), next);
        OnWorker(() => adapter.ExecuteOnUi(() => ran.Add("late"), cancelled));
        Test.Step(40);
        Assert.Equal(["next"], ran);
    }

    [Fact]
    public void A_result_can_start_the_next_job()
    {
        var first = adapter.StartAdapter();
        adapter.ExecuteOnUi(() => adapter.ExecuteOnUi(() => ran.Add("second"), adapter.StartAdapter()), first);
        Test.Step(80);
        Assert.Equal(["second"], ran);
    }

    [Fact]
    public void Whatever_ends_the_adapter_cancels_its_worker()
    {
        var job = adapter.StartAdapter();
        adapter.Object.Destroy();
        Test.Step();
        Assert.True(job.IsCancellationRequested);
    }

    private static void OnWorker(Action work)
    {
        var worker = new Thread(() => work());
        worker.Start();
        worker.Join();
    }
}
