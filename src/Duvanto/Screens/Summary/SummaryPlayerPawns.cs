namespace Duvanto;

/// <summary>A row of discs of which as many are shown as are asked for.</summary>
public sealed class SummaryPlayerPawns : Component
{
    private static readonly Logger logger = new(typeof(SummaryPlayerPawns));

    public List<Image> pawnsList = [];

    protected override void OnStart() => logger.Debug("Name: {0} has: {1} pawns", Object.Name, pawnsList.Count);

    public void EnabledPawns(int pawnsNumber)
    {
        for (var i = 0; i < pawnsList.Count; i++)
            pawnsList[i].Object.SetActive(i < pawnsNumber);
    }
}
