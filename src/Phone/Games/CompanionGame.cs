namespace Phone;

/// <summary>A game that comes along with this one.</summary>
/// <param name="Key">Names its pictures, its texts and its page in the store.</param>
/// <param name="Name">In the phone's language.</param>
internal sealed record CompanionGame(string Key, string Name)
{
    /// <summary>The store's page of a game is this and its key.</summary>
    public const string Store = "https://play.corvane.example/";

    /// <summary>Nothing else can ever be started from an address.</summary>
    public static readonly string[] Keys = ["nine-of-hearts", "tic-tac-toe", "first-to-ten"];

    public string Address => Store + Key;
}
