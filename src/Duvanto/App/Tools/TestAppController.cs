using System.Collections;

namespace Duvanto;

/// <summary>Logs what the device tells the game: focus, pause, the end.</summary>
public sealed class TestAppController : Component
{
    private const float TimerSeconds = 5;

    private static readonly SingleInstance<TestAppController> registered = new();

    public bool hasFocus = true;

    public static TestAppController? instance => registered.Value;

    protected override void OnCreated() => registered.Take(this);

    protected override void OnFrame()
    {
        if (!hasFocus)
            Note(nameof(hasFocus), hasFocus);
    }

    protected override void OnFocus(bool focused) => Note(nameof(OnFocus), focused);

    protected override void OnPause(bool paused) => Note(nameof(OnPause), paused);

    protected override void OnQuit() => Log.Write($"{nameof(TestAppController)}: {nameof(OnQuit)}");

    public void willResignActive(string param) => Log.Write($"TestAppController: willResignActive: {param}");

    public IEnumerator TestTimer(string method)
    {
        yield return Wait.Seconds(TimerSeconds);
        Log.Write(FormattableString.Invariant($"TestAppController: WaitAndPrint: {Time.SinceStart} - {method}"));
    }

    private static void Note(string what, bool value) => Log.Write($"{nameof(TestAppController)}: {what}: {value}");
}
