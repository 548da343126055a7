namespace QuilloZel;

/// <summary>The places of the cells.</summary>
public class ZelBoard : Component
{
    public ZelTouchSpot[,] touchSpotsTab = new ZelTouchSpot[0, 0];

    public virtual void Init(ZelGameState gameState) { }
}
