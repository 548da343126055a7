using System.Numerics;

namespace QuilloZel.Logic.Tests;

[Serializable]
public class ColorPoint
{
    public Color color;
    public Vector3 position;
}
