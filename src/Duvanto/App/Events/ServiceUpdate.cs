namespace Duvanto;

/// <summary>A service went online or offline.</summary>
public sealed class ServiceUpdate
{
    public Service service;
    public bool online;

    public override string ToString() => $"ServiceUpdate: {service}, online: {online}";
}
