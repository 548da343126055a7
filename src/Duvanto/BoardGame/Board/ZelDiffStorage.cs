namespace QuilloZel.Logic;

/// <summary>A count of games and their results.</summary>
[Serializable]
public class ZelDiffStorage
{
    public int allGames;
    public int wonGames;
    public int lostGames;
    public int tiedGames;
}
