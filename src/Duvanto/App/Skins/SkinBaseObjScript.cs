namespace Duvanto;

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
        var manager = managerReference.OrNone() ?? SkinsManager.instance ?? SkinsManager.CreateNewInstance(null);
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

    protected static ButtonLooks Looks(SkinsManager.SpriteSet set, ButtonLooks before) =>
        before with { Highlighted = set.defaultSprite, Pressed = set.pressedSprite, Disabled = set.disabledSprite };

    private bool ApplySkin(SkinsManager manager, int skin)
    {
        if (manager.ChooseInSkinSprite(imageIdentifier, skin) is not { } sprite)
            return false;
        myImage = myImage.OrNone() ?? Get<Image>();
        mySprite = mySprite.OrNone() ?? Get<SpriteRenderer>();
        if (myImage is not null)
            myImage.Sprite = sprite;
        if (mySprite is not null)
            mySprite.Sprite = sprite;
        if (applyButtonSkin)
        {
            myButton = myButton.OrNone() ?? Get<Button>();
            if (myButton is not null)
                myButton.Looks = Looks(manager.ChooseInSkinSpriteSet(imageIdentifier, skin), myButton.Looks);
        }
        if (applyInputFieldSkin)
        {
            myInputField = myInputField.OrNone() ?? Get<TextInput>();
            if (myInputField is not null)
                myInputField.Looks = Looks(manager.ChooseInSkinSpriteSet(imageIdentifier, skin), myInputField.Looks);
        }
        return true;
    }

    private void ApplyFontColor(SkinsManager manager, Color common)
    {
        if (textFindMethod == TextFindMethodType.MY_REF)
        {
            myText = myText.OrNone() ?? Get<Label>() ?? Object.Parent?.Get<Label>();
            if (myText is not null)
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
