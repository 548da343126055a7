namespace Duvanto;

/// <summary>Makes a player's picture round.</summary>
public sealed class SummaryPlayerAvatar : Component
{
    private static readonly Logger logger = new(typeof(SummaryPlayerAvatar));

    public ResourceSize maskSize = ResourceSize.NORMAL;
    public RawImage mainImage = null!;
    public ResourcesProvider? resourcesProvider;

    protected override void OnStart()
    {
        resourcesProvider = new ResourcesProvider();
        var mask = resourcesProvider.GetAvatarAlphaMaskTexture2D(maskSize);
        logger.Debug("Mask w: {0}, h: {1}", mask?.Width, mask?.Height);
        mainImage.AlphaMask = mask;
    }
}
