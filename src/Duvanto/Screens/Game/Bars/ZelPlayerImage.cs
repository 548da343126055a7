/*
 * Shows a player's avatar, or one of three fixed pictures, through a round mask. OnStart lays the
 * mask on mainImage, and the two setters replace the picture beneath it.
 */
namespace QuilloZel;

/// <summary>A player's round picture.</summary>
public sealed class ZelPlayerImage : Component
{
    public enum PlayerImageType { CPU_TYPE = 0, BLUE_TYPE = 1, RED_TYPE = 2 }

    private static readonly Logger logger = new(typeof(ZelPlayerImage));

    public Sprite? cpuSprite;
    public Sprite? bluePlayerSprite;
    public Sprite? redPlayerSprite;
    public RawImage mainImage = null!;
    public ResourcesProvider? resourcesProvider;

    protected override void OnStart()
    {
        resourcesProvider = new ResourcesProvider();
        var mask = resourcesProvider.GetAvatarAlphaMaskTexture2D(ResourceSize.NORMAL);
        logger.Debug("Mask w: {0}, h: {1}", mask?.Width, mask?.Height);
        mainImage.AlphaMask = mask;
    }

    /// <summary>Shows the player's avatar, once it is loaded.</summary>
    public void SetCorrectQuilloPlayerImage(ZelGamePlayerInfo playerInfo, PlayerImageType defaultType)
    {
        // Loading runs as a routine that is given Show as its callback, so the former picture
        // stays until then. Without an avatar it stays as well.
        if (playerInfo.avatar is { } avatar)
            StartRoutine(avatar.Load(Show));
    }

    /// <summary>
    /// A sprite that isn't set gives null, just as an unknown type does, and that clears the
    /// picture.
    /// </summary>
    public void SetCorrectPlayerImage(PlayerImageType type) => mainImage.Picture = type switch
    {
        PlayerImageType.CPU_TYPE => cpuSprite?.Picture,
        PlayerImageType.BLUE_TYPE => bluePlayerSprite?.Picture,
        PlayerImageType.RED_TYPE => redPlayerSprite?.Picture,
        _ => null,
    };

    /// <summary>
    /// A null picture is passed on too and replaces the one that was shown.
    /// </summary>
    private void Show(Picture? picture)
    {
        logger.Debug("SetCorrectQuilloPlayerImage: {0} : {1}", picture?.Width, picture?.Height);
        mainImage.Picture = picture;
    }
}
