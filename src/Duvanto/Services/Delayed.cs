using System.Collections;

namespace Duvanto;

internal static class Delayed
{
    /// <summary>A routine that waits so many seconds of game time.</summary>
    public static IEnumerator WaitAndDoAction(float waitTime, Action? action)
    {
        yield return Wait.Seconds(waitTime);
        action?.Invoke();
    }
}
