namespace QuilloSDK.Internal.Utils;

public static class IListExtensions
{
    /// <summary>Shuffles in place, every order being equally likely.</summary>
    public static void Shuffle<T>(this IList<T> list)
    {
        for (var n = list.Count; n > 1; n--)
        {
            var k = Random.Shared.Next(n);
            (list[k], list[n - 1]) = (list[n - 1], list[k]);
        }
    }
}
