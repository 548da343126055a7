namespace Look;

/// <summary>Lets a text input sound like a button, and keep its pressed look while it is held.</summary>
public sealed class InputFieldSoundScript : Component
{
    // Those of the same object unless set.
    public TextInput? myInputField;
    public Image? myImage;

    // The sound player's own unless set.
    public SoundClip? releaseSound;
    public SoundClip? pressSound;

    private Sprite? normalSprite;
    private Sprite? pressSprite;

    protected override void OnEnabled() => UpdateSprites();

    protected override void OnStart()
    {
        myInputField = myInputField.OrNone() ?? Get<TextInput>();
        myImage = myImage.OrNone() ?? Get<Image>();
        UpdateSprites();
    }

    protected override void OnPointerDown(PointerEvent pointer)
    {
        if (myInputField.Exists())
            OnPress(pointer);
    }

    protected override void OnPointerClick(PointerEvent pointer) => OnRelease();

    public void UpdateSprites()
    {
        pressSprite = myInputField.OrNone()?.Looks.Pressed;
        normalSprite = myImage.OrNone()?.Sprite;
    }

    public void OnPress(PointerEvent data)
    {
        PlayOnPressSound(data);
        Highlight(pressSprite);
    }

    public void OnRelease()
    {
        PlayOnReleaseSound();
        Highlight(normalSprite);
    }

    public void OnLeave() => Highlight(normalSprite);

    public void PlayOnPressSound(PointerEvent data)
    {
        if (myInputField.OrNone() is { Interactable: true } && AudioManager.instance is { } player)
            player.PlayCustomSound(pressSound ?? player.pressClip);
    }

    public void PlayOnReleaseSound()
    {
        if (AudioManager.instance is { } player)
            player.PlayCustomSound(releaseSound ?? player.releaseClip);
    }

    private void Highlight(Sprite? sprite)
    {
        if (myInputField.OrNone() is { } field)
            field.Looks = field.Looks with { Highlighted = sprite };
    }
}
