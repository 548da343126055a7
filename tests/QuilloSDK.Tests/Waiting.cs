namespace QuilloSDK.Tests;

internal static class Waiting
{
    /// <summary>Steps until something is so that takes real time, such as a download.</summary>
    public static void WaitUntil(this TestWorld test, Func<bool> isSo) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            test.Step();
            return isSo();
        },
        TimeSpan.FromSeconds(20)));
}
