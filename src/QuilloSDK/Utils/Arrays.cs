namespace QuilloSDK.Internal.Utils;

public static class Arrays
{
    public static string ArrayToString<T>(T[] array) => $"[{string.Concat(array)}]";
}
