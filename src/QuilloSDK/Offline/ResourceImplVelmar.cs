namespace QuilloSDK.Internal;

public sealed class ResourceImplVelmar : IResourceImpl
{
    public ResourceSize Size => ResourceSize.NORMAL;

    public string? Url { get; set; }

    public Picture? Texture { get; set; }

    public bool Local => Url is null;

    public static ResourceImplVelmar CreateWithTexture(string assetName) => new() { Texture = Runtime.Resources.Picture(assetName) };

    public static ResourceImplVelmar CreateWithUrl(string url) => new() { Url = url };
}
