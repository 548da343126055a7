namespace Duvanto;

/// <summary>The picture of a game. A press opens the game's page in the store.</summary>
public sealed class AppIconBtn : Component
{
    public const string className = nameof(AppIconBtn);

    public RawImage? rawImg;
    public Picture? textureNormal;

    /// <summary>While it is pressed.</summary>
    public Picture? textureSelected;

    public RecommendedGames.RecommendedGame? rgApp;
    public bool isPointerDown;

    public BoundEvent? onClick { get; set; }

    public BoundEvent? additionalOnClick { get; set; }

    protected override void OnStart()
    {
        SetTextureToImg(false);
        AddOnClickListener(GoToRecommendedApp);
    }

    protected override void OnPointerDown(PointerEvent pointer)
    {
        SetTextureToImg(true);
        isPointerDown = true;
    }

    protected override void OnPointerUp(PointerEvent pointer)
    {
        SetTextureToImg(false);
        isPointerDown = false;
    }

    protected override void OnPointerEnter(PointerEvent pointer)
    {
        if (isPointerDown)
            SetTextureToImg(true);
    }

    protected override void OnPointerExit(PointerEvent pointer)
    {
        if (isPointerDown)
            SetTextureToImg(false);
    }

    protected override void OnPointerClick(PointerEvent pointer)
    {
        onClick?.Raise();
        additionalOnClick?.Raise();
    }

    public void SetTextureToImg(bool isSelected)
    {
        if ((isSelected ? textureSelected : textureNormal) is { } picture && rawImg.Exists())
            rawImg.Picture = picture;
    }

    /// <summary>In place of all others that code has added.</summary>
    public void AddOnClickListener(Action action)
    {
        onClick ??= new BoundEvent();
        onClick.RemoveAdded();
        onClick.Add(action);
    }

    public void SetAdditionalOnClickEvent(BoundEvent? newEvent) => additionalOnClick = newEvent;

    public void GoToRecommendedApp()
    {
        Log.Write($"GoToRecommendedApp: {rgApp?.defaultAppName}");
        Feed.OpenPage(rgApp?.storeUrl ?? "");
    }
}
