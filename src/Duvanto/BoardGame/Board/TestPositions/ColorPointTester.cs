using System.Numerics;

namespace QuilloZel.Logic.Tests;

/// <summary>Holds sample data that a scene sets.</summary>
public class ColorPointTester : Component
{
    public ColorPoint point = new();
    public List<ColorPoint> points = [];
    public Vector3 vector;
    public List<Vector3> vectors = [];
}
