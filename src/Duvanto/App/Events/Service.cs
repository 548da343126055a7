namespace Duvanto;

public enum Service
{
    /// <summary>The platform's game service.</summary>
    ServiceGPGorGC = 0,
    ServicePlayfab = 1,
    ServicePhoton = 2,
    ServiceFirebase = 3,
    ServiceFacebook = 4,
    ServiceQuillo = 5,
}
