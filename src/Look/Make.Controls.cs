using System.Numerics;

namespace Look;

public static partial class Make
{
    /// <summary>A button with a word on it. The skin's looks: "normalButton", and "primaryButton" for what is to be done now.</summary>
    public static Button Button(string name, SceneObject parent, string text, string look = "normalButton")
    {
        var button = Pressable(name, parent, look);
        var label = Label("Text", button.Object, text, Theme.ButtonSize, bold: true);
        label.Rect.Fill(30, 14, 30, 18);
        label.Color = TextOn(look);
        FadeWhenDisabled(button, label);
        return button;
    }

    /// <summary>A round button with an icon: "roundButton" or "roundPrimaryButton".</summary>
    public static Button IconButton(string name, SceneObject parent, string icon, string look = "roundButton")
    {
        var button = Pressable(name, parent, look);
        var picture = Icon("Icon", button.Object, icon, Theme.ButtonHeight * 0.55f);
        picture.Color = TextOn(look);
        picture.Rect.AnchoredPosition = new Vector2(0, 2);
        return button;
    }

    /// <summary>A button with an icon above its word, for a row of tools. Its usual look doesn't change while a dialog locks it.</summary>
    public static Button ToolButton(string name, SceneObject parent, string icon, string text, string look = "toolButton")
    {
        var button = Button(name, parent, text, look);
        var label = button.TextLabel();
        label.Rect.Place(Theme.Bottom, new Vector2(0, 42), new Vector2(212, 58));
        label.FontSize = label.BestFitMax = Theme.SmallestSize;
        var picture = Icon("Icon", button.Object, icon, Theme.IconSize * 0.55f);
        picture.Rect.Place(Theme.Top, new Vector2(0, -46), picture.Rect.SizeDelta);
        picture.Color = TextOn(look);
        return button;
    }

    /// <summary>A row of a list: a text, on the right a value and, when it is chosen, a check mark.</summary>
    public static Button Row(string name, SceneObject parent, string text, string value = "")
    {
        var button = Pressable(name, parent, "rowButton");
        var label = Label("Text", button.Object, text);
        label.Rect.Fill(36, 8, value.Length > 0 ? 340 : 130, 8);
        label.Alignment = Theme.Left;
        var end = Label("Value", button.Object, value, Theme.SmallestSize);
        end.Rect.Place(Theme.Right, new Vector2(-36 - 150, 0), new Vector2(300, 90));
        end.Alignment = Theme.Right;
        end.Color = Theme.QuietText;
        var check = Picture("Check", button.Object, "Pictures/Interface/check");
        check.Rect.Place(Theme.Right, new Vector2(-72, 0), new Vector2(72));
        check.Object.SetActive(false);
        button.Get<ButtonScript>()!.checkObj = check.Object;
        FadeWhenDisabled(button, label);
        return button;
    }

    /// <summary>A part of a list: it lights up under the finger, but stays where it is.</summary>
    public static Button ListButton(string name, SceneObject parent, string look = "listRow")
    {
        var button = Pressable(name, parent, look);
        button.PressedScale = 1;
        return button;
    }

    /// <summary>A button that is nothing but what is put on it.</summary>
    public static Button PictureButton(string name, SceneObject parent) => Pressable(name, parent, "pictureButton");

    /// <summary>The label with a button's or a row's text.</summary>
    public static Label TextLabel(this Button button) => button.Object.Child("Text")!.Get<Label>()!;

    /// <summary>A short message at the foot of the screen, hidden until it is needed. Gives its text.</summary>
    public static Label Notice(string name, SceneObject parent, string icon)
    {
        const float shadow = DialogFrame.ShadowWidth;
        var panel = Skinned(name, parent, "dialog", isTouchTarget: true);
        panel.Rect.Place(Theme.Bottom, new Vector2(0, 200), new Vector2(920 + 2 * shadow, 152 + 2 * shadow));
        panel.Object.Add<Appear>();
        panel.Object.Add<Notice>();
        panel.Object.SetActive(false);
        Icon("Icon", panel.Object, icon, 64).Rect.Place(Theme.Left, new Vector2(shadow + 76, 0), new Vector2(64));
        var text = Label("Text", panel.Object, "");
        text.Alignment = Theme.Left;
        text.Rect.Fill(shadow + 136, shadow, shadow + 40, shadow);
        return text;
    }

    public static TextInput Input(string name, SceneObject parent, string placeholder = "")
    {
        var frame = Box(name, parent).Add<Image>();
        var input = frame.Object.Add<TextInput>();
        input.Placeholder = placeholder;
        input.FontSize = Theme.BodySize;
        input.Padding = new Margins(36, 36, 0, 0);
        frame.Object.Add<SkinBaseObjScript>(skin =>
        {
            skin.imageIdentifier = "inputField";
            skin.applyInputFieldSkin = true;
        });
        frame.Object.Add<InputFieldSoundScript>();
        return input;
    }

    private static Button Pressable(string name, SceneObject parent, string look)
    {
        var it = Box(name, parent);
        it.Add<Image>();
        var button = it.Add<Button>();
        it.Add<ButtonScript>(script =>
        {
            script.imageIdentifier = look;
            script.applyButtonSkin = true;
            // The pictures of the disabled look are quiet already.
            script.onNotInteractiveSetAlpha = false;
        });
        return button;
    }

    private static Color TextOn(string look) => look is "primaryButton" or "roundPrimaryButton" ? Theme.OnAccent : Theme.Text;

    private static void FadeWhenDisabled(Button button, Label label) =>
        button.Get<ButtonScript>()!.onNotInteractiveActions = [new(label, ButtonScript.InteractionType.APPLY_ALPHA)];
}
