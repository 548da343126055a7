namespace Look;

/// <summary>
/// A skinned button that sounds, runs actions when it goes down, and shows that it can't be used.
/// Its actions run whether it can be used or not: what must respect that belongs to the button's own click.
/// </summary>
public sealed class ButtonScript : SkinBaseObjScript
{
    private const float FadedAlpha = 0.3f;

    public enum InteractionType { DISABLE = 0, APPLY_ALPHA = 1, GREY_OUT = 2, OTHER = 3 }

    /// <summary>The check mark.</summary>
    public SceneObject? checkObj;

    // The sound player's own unless set.
    public SoundClip? releaseSound;
    public SoundClip? pressSound;

    /// <summary>What happens to texts when it can no longer be used.</summary>
    public TextInteractionInfo[] onNotInteractiveActions = [];

    public bool onNotInteractiveSetAlpha = true;
    public bool onNotInteractiveDisableText;

    /// <summary>Actions on the press, bound by the scene.</summary>
    public BoundEvent onClickVelmarEvent { get; set; } = new();

    /// <summary>Actions on the press, of code.</summary>
    public event Action? onClickEvent;

    protected override void OnStart()
    {
        UpdateSkinSprites(null);
        Own(ref myButton)?.Clicked.Add(PlayOnReleaseSound);
    }

    protected override void OnPointerDown(PointerEvent pointer)
    {
        PlayOnPressSound(pointer);
        LaunchOnClickEvents(pointer);
    }

    public void PlayOnPressSound(PointerEvent pointer)
    {
        if (myButton.OrNone() is { Interactable: true } && AudioManager.instance is { } player)
            player.PlayCustomSound(pressSound ?? player.pressClip);
    }

    public void LaunchOnClickEvents(PointerEvent pointer)
    {
        onClickEvent?.Invoke();
        onClickVelmarEvent.Raise();
    }

    public void PlayOnReleaseSound()
    {
        if (AudioManager.instance is { } player)
            player.PlayCustomSound(releaseSound ?? player.releaseClip);
    }

    public void SetInteractibility(bool newState)
    {
        var alpha = newState ? 1 : FadedAlpha;
        var button = Own(ref myButton);
        if (button is not null)
            button.Interactable = newState;
        if (onNotInteractiveSetAlpha && (button?.Image ?? Get<Image>()) is { } image)
            image.Color = Color.White.WithAlpha(alpha);
        if (onNotInteractiveDisableText)
        {
            myText = myText.OrNone() ?? Object.GetBelow<Label>();
            if (myText.Exists())
                myText.Enabled = newState;
        }
        foreach (var action in onNotInteractiveActions)
        {
            if (action.textRef.OrNone() is not { } text)
                continue;
            switch (action.interactionType)
            {
                case InteractionType.DISABLE:
                    text.Object.SetActive(newState);
                    break;
                case InteractionType.APPLY_ALPHA:
                    text.Color = text.Color.WithAlpha(alpha);
                    break;
                case InteractionType.GREY_OUT:
                    Log.Warning("ButtonScript: GreyOut interactionType is not yet supported!");
                    break;
            }
        }
    }

    public void SetCheckObjActive(bool newState) => checkObj.OrNone()?.SetActive(newState);

    public override bool UpdateSkinSprites(SkinsManager? managerReference)
    {
        if (!base.UpdateSkinSprites(managerReference))
            return false;
        if (Own(ref myButton) is { } button)
            button.Looks = Looks(ManagerOr(managerReference).GetSpriteSet(imageIdentifier), button.Looks);
        return true;
    }

    /// <summary>Does nothing.</summary>
    public void SetNextSprite(int skinId) { }

    public record struct TextInteractionInfo(Label? textRef, InteractionType interactionType)
    {
        /// <summary>Not used.</summary>
        public Color oldColor;
    }
}
