namespace Look;

/// <summary>Takes the look of its object from the current skin: when it appears, and when the skin is switched.</summary>
public class SkinBaseObjScript : Component
{
    public enum TextFindMethodType { MY_REF = 0, FIND_IN_CHILDREN = 1 }

    /// <summary>Takes the picture from the skin, and with it the looks of a button or input field.</summary>
    public bool applySkin = true;

    public bool applyButtonSkin;
    public bool applyInputFieldSkin;
    public bool applyFontColor;

    /// <summary>Otherwise each text keeps its transparency.</summary>
    public bool applyFontColorAlpha = true;

    /// <summary>The name of the picture and of the looks in the skin.</summary>
    public string imageIdentifier = "normalButton";

    // Looked up on the same object when they are not set.
    public Image? myImage;
    public SpriteRenderer? mySprite;
    public Button? myButton;
    public TextInput? myInputField;
    public Label? myText;

    public TextFindMethodType textFindMethod;
    public Label[] myChildTexts = [];

    /// <summary>The text's place in the skin's palette; for all texts of the children when these have none of their own.</summary>
    public int fontColorId;
    public int[] fontColorIds = [];

    protected int lastUpdatedSkinId = -1;

    protected override void OnEnabled() => UpdateSkinSprites(null);

    protected override void OnStart() => UpdateSkinSprites(null);

    /// <summary>Answers whether anything was applied: not when the current skin is shown already or lacks the picture.</summary>
    public virtual bool UpdateSkinSprites(SkinsManager? managerReference)
    {
        var manager = ManagerOr(managerReference);
        var skin = manager.GetCurrentSkinId();
        if (lastUpdatedSkinId == skin || applySkin && !ApplySkin(manager, skin))
            return false;
        if (applyFontColor)
            ApplyFontColor(manager, manager.GetFontColor(fontColorId, skin));
        lastUpdatedSkinId = skin;
        return true;
    }

    public void ApplyColor(Label text, Color newColor, bool applyAlpha) =>
        text.Color = applyAlpha ? newColor : newColor.WithAlpha(text.Color.A);

    protected static SkinsManager ManagerOr(SkinsManager? given) =>
        given.OrNone() ?? SkinsManager.instance ?? SkinsManager.CreateNewInstance(null);

    /// <summary>The component that was set or found before, or else the one on the same object.</summary>
    protected T? Own<T>(ref T? known) where T : Component => known = known.OrNone() ?? Get<T>();

    protected void Show(Sprite sprite)
    {
        if (Own(ref myImage) is { } image)
            image.Sprite = sprite;
        if (Own(ref mySprite) is { } renderer)
            renderer.Sprite = sprite;
    }

    protected static ButtonLooks Looks(SkinsManager.SpriteSet set, ButtonLooks before) =>
        before with { Highlighted = set.defaultSprite, Pressed = set.pressedSprite, Disabled = set.disabledSprite };

    private bool ApplySkin(SkinsManager manager, int skin)
    {
        if (manager.ChooseInSkinSprite(imageIdentifier, skin) is not { } sprite)
            return false;
        Show(sprite);
        if (applyButtonSkin && Own(ref myButton) is { } button)
            button.Looks = Looks(manager.ChooseInSkinSpriteSet(imageIdentifier, skin), button.Looks);
        if (applyInputFieldSkin && Own(ref myInputField) is { } field)
            field.Looks = Looks(manager.ChooseInSkinSpriteSet(imageIdentifier, skin), field.Looks);
        return true;
    }

    private void ApplyFontColor(SkinsManager manager, Color common)
    {
        if (textFindMethod == TextFindMethodType.MY_REF)
        {
            myText = Own(ref myText) ?? Object.Parent?.Get<Label>();
            if (myText.Exists())
                ApplyColor(myText, common, applyFontColorAlpha);
            return;
        }
        if (myChildTexts.Length == 0)
            myChildTexts = [.. Object.GetAllBelow<Label>()];
        for (var i = 0; i < myChildTexts.Length; i++)
        {
            if (myChildTexts[i].Exists())
                ApplyColor(myChildTexts[i], fontColorIds.Length > 0 ? manager.GetFontColor(fontColorIds[i]) : common, applyFontColorAlpha);
        }
    }
}
