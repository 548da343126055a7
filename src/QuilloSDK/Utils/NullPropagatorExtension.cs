namespace QuilloSDK.Internal.Utils;

public static class NullPropagatorExtension
{
    /// <summary>The function's answer for an object that may be none, in which case the answer is none too.</summary>
    public static R? SafeInvoke<T, R>(this T? obj, Func<T, R?> fn) => obj is null ? default : fn(obj);
}
