using System.Numerics;

namespace Engine;

/// <summary>Rotations as quaternions. (0, 0, 0, 0) counts as no rotation everywhere.</summary>
public static class Rotation
{
    public static Quaternion None => Quaternion.Identity;

    /// <summary>Counter-clockwise in the picture plane; quarter turns are exact.</summary>
    public static Quaternion AboutZ(float degrees)
    {
        var (sine, cosine) = HalfTurn(degrees);
        return new Quaternion(0, 0, sine, cosine);
    }

    public static Quaternion AboutX(float degrees)
    {
        var (sine, cosine) = HalfTurn(degrees);
        return new Quaternion(sine, 0, 0, cosine);
    }

    public static Quaternion AboutY(float degrees)
    {
        var (sine, cosine) = HalfTurn(degrees);
        return new Quaternion(0, sine, 0, cosine);
    }

    /// <summary>Degrees about z, from 0 up to 360, of a rotation in the picture plane.</summary>
    public static float AngleAboutZ(Quaternion rotation)
    {
        var q = OrNone(rotation);
        return Angle(2 * ((double)q.W * q.Z + (double)q.X * q.Y), 1 - 2 * ((double)q.Y * q.Y + (double)q.Z * q.Z));
    }

    /// <summary>From degrees about the three axes: first about z, then about x, then about y.</summary>
    public static Quaternion FromEuler(Vector3 degrees) => AboutY(degrees.Y) * AboutX(degrees.X) * AboutZ(degrees.Z);

    /// <summary>The angles that <see cref="FromEuler"/> makes a rotation of, each from 0 up to 360.</summary>
    public static Vector3 ToEuler(Quaternion rotation)
    {
        var q = OrNone(rotation);
        double x = q.X, y = q.Y, z = q.Z, w = q.W;
        var (sideways, upright) = (2 * (x * y + w * z), w * w - x * x + y * y - z * z);
        var flatness = Math.Sqrt(sideways * sideways + upright * upright);
        var aboutX = Angle(2 * (w * x - y * z), flatness);
        // Looking straight up or down, turns about y and z are one and the same.
        return flatness < 1e-6
            ? new Vector3(aboutX, Angle(2 * (w * y - x * z), w * w + x * x - y * y - z * z), 0)
            : new Vector3(aboutX, Angle(2 * (x * z + w * y), w * w - x * x - y * y + z * z), Angle(sideways, upright));
    }

    public static Quaternion OrNone(Quaternion rotation) => rotation == default ? Quaternion.Identity : rotation;

    public static Vector3 Turn(Quaternion rotation, Vector3 point)
    {
        if (rotation is not { X: 0, Y: 0 })
            return Vector3.Transform(point, rotation);
        if (rotation.Z == 0)
            return point;
        // Dividing by the length keeps quarter turns exact although their quaternions can't be.
        double z = rotation.Z, w = rotation.W, length = z * z + w * w;
        double cosine = (w * w - z * z) / length, sine = 2 * z * w / length;
        return new Vector3((float)(point.X * cosine - point.Y * sine), (float)(point.X * sine + point.Y * cosine), point.Z);
    }

    private static float Angle(double sine, double cosine)
    {
        var degrees = (float)(Math.Atan2(sine, cosine) * 180 / Math.PI);
        return degrees >= 0 ? degrees : degrees + 360 is var turned and < 360 ? turned : 0;
    }

    private static (float Sine, float Cosine) HalfTurn(float degrees)
    {
        var (sine, cosine) = Math.SinCos(degrees * Math.PI / 360);
        return ((float)Snap(sine), (float)Snap(cosine));
    }

    private static double Snap(double value) => Math.Abs(value) < 1e-12 ? 0 : value;
}
