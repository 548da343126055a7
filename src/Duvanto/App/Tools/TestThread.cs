namespace Duvanto;

/// <summary>Lets a worker answer, to try out its way back to the main thread.</summary>
public sealed class TestThread : Component
{
    public delegate void JobResultHandler(bool result);

    public Label updatetext = null!;
    public Button? btn;
    public List<Label> textList = [];

    private sealed record Job(string Letter, ThreadAdapter? Adapter, CancellationToken Token, JobResultHandler Handler);

    protected override void OnStart()
    {
        Log.Write("TestThread: the test begins");
        Log.Write(FormattableString.Invariant($"WindowAspect: {(float)Screen.Height / Screen.Width}"));
        ShowResult("before", false);
    }

    public void GetAnswers()
    {
        ShowResult("before", false);
        DoJobAsync("A", testMethod);
    }

    public static void DoJobAsync(string letter, JobResultHandler jobResultHandler)
    {
        Log.Write("TestThread DoJobAsync");
        var adapter = new SceneObject(nameof(ThreadAdapter)).Add<ThreadAdapter>();
        ThreadPool.QueueUserWorkItem(ExecuteJob, new Job(letter, adapter, adapter.StartAdapter(), jobResultHandler));
    }

    public static void ExecuteJob(object? state)
    {
        var job = (Job)state!;
        Log.Write("TestThread ExecuteJob");
        Log.Write($"TestThread: letterParameter: {job.Letter}");
        job.Adapter.OrNone()?.ExecuteOnUi(() => job.Handler(true), job.Token);
    }

    public void testMethod(bool result)
    {
        Log.Write("TestThread:After Thread calls testMethod: ");
        ShowResult("after", result);
    }

    private void ShowResult(string when, bool result) => updatetext.Text = $"Result {when} thread: {result}";
}
