/*
 * Builds the gallery screen: a title, language buttons, a scrolling list of rows, buttons of
 * several kinds, an input, a time bar, four turning discs and a dialog. Build makes the canvas
 * first and adds a translation component and the Gallery component to it. The helpers then put
 * their parts below that canvas, pass their texts to the translation component and hand Gallery
 * what it drives. Bar, Discs and Dialog have to be filled in here, because Gallery looks for
 * nothing by itself.
 */
using System.Numerics;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>Everything that <see cref="Make"/> makes, on one screen: for looking at the theme in unlike languages and both skins.</summary>
public static class GalleryScene
{
    public const string Name = "Gallery";

    /// <summary>
    /// Distance from the top of the canvas; the panel hangs 30 below it, at -670.
    /// </summary>
    private const float RowTop = 640;

    /// <summary>
    /// Each name is written in its own language and goes onto its button without a key, so it reads
    /// the same whatever language is chosen.
    /// </summary>
    private static readonly (string Name, SystemLanguage Language)[] languages =
    [
        ("English", SystemLanguage.English), ("Deutsch", SystemLanguage.German),
        ("Русский", SystemLanguage.Russian), ("日本語", SystemLanguage.Japanese), ("ไทย", SystemLanguage.Thai),
    ];

    public static void Build(Scene scene)
    {
        new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        var canvas = Make.Canvas("Canvas");
        Make.Background(canvas);
        var texts = canvas.Add<TranslationApplyScript>();
        var gallery = canvas.Add<Gallery>();
        BuildHead(canvas, texts);
        BuildLanguages(canvas, gallery);
        BuildRows(canvas, texts);
        BuildControls(canvas, texts, gallery);
        // BuildControls has already bound gallery.Ask at this point, which works because Ask reads
        // Dialog when the button is clicked.
        gallery.Dialog = BuildDialog(canvas, texts);
    }

    private static void BuildHead(SceneObject canvas, TranslationApplyScript texts)
    {
        var title = Make.Label("Title", canvas, "Settings", Theme.TitleSize, bold: true).Translated(texts, SETTINGS_KEY);
        title.Rect.Place(Theme.Top, new Vector2(0, -120), new Vector2(900, 110));
        var slogan = Make.Label("Slogan", canvas, "").Translated(texts, SLOGAN_KEY);
        slogan.Rect.Place(Theme.Top, new Vector2(0, -210), new Vector2(900, 60));
        slogan.Color = Theme.QuietText;
    }

    private static void BuildLanguages(SceneObject canvas, Gallery gallery)
    {
        var row = Make.Box("Languages", canvas);
        row.Rect!.Place(Theme.Top, new Vector2(0, -340), new Vector2(1080 - 2 * Theme.Edge, Theme.ButtonHeight));
        var layout = row.Add<RowLayout>();
        // No button is given a size here, so their sizes come from this layout and the row's own
        // measures.
        layout.Lengths = ChildLength.Shared;
        layout.StretchAcross = true;
        foreach (var (name, language) in languages)
        {
            var button = Make.Button(name, row, name);
            button.Clicked.Bind(gallery.Speak, language);
            var label = button.TextLabel();
            label.Rect.Fill(14, 14, 14, 18);
            label.BestFitMax = Theme.SmallestSize;
        }
    }

    private static void BuildRows(SceneObject canvas, TranslationApplyScript texts)
    {
        var panel = Make.Panel("Panel", canvas);
        panel.Rect.Place(Theme.Top, new Vector2(0, -RowTop - 30), new Vector2(1080 - 2 * Theme.Edge, 460));
        var view = Make.Box("View", panel.Object).Add<ScrollView>();
        view.Object.Rect!.Fill(20, 20, 20, 20);
        view.Content = Make.Box("Rows", view.Object);
        view.Content.Rect!.AnchorMin = new Vector2(0, 1);
        // No height is given, since the column grows with its rows; with the pivot at the top it
        // grows downwards and the first row stays in place.
        view.Content.Rect.Pivot = Theme.Top;
        view.Content.Rect.SizeDelta = Vector2.Zero;
        var column = view.Content.Add<ColumnLayout>();
        column.GrowsWithChildren = true;
        column.StretchAcross = true;
        column.Spacing = Theme.RowGap;
        Row("Difficulty", "").Translated(texts, DIFFICULTY_DESC_KEY, 1);
        Row("Speed", "3").Translated(texts, ANIMATION_SPEED_DESC_KEY, 1);
        Row("Moves", "").Translated(texts, SHOW_MOVES_DESC_KEY, 1).Get<ButtonScript>()!.SetCheckObjActive(true);
        Row("Formation", "").Translated(texts, START_FORMATION_DESC_KEY, 1);
        Row("First", "").Translated(texts, FIRST_MOVE_DESC_KEY, 1);

        // A local function, because it needs the view's content as the parent. It returns the
        // button so that the calls above can chain a translation onto it.
        Button Row(string name, string value)
        {
            var button = Make.Row(name, view.Content!, name, value);
            button.Object.Rect!.Size = new Vector2(900, Theme.RowHeight);
            return button;
        }
    }

    private static void BuildControls(SceneObject canvas, TranslationApplyScript texts, Gallery gallery)
    {
        Place(Make.Button("Play", canvas, "Play", "primaryButton").Translated(texts, PLAY_KEY), -1010, 0, 640);
        // Place hands the button back, so the click can be bound in the same statement.
        Place(Make.Button("Ask", canvas, "Two players").Translated(texts, PLAY_HOT_SEAT_KEY, 2), -1150, -245, 470).Clicked.Bind(gallery.Ask);
        var disabled = Place(Make.Button("Disabled", canvas, "Continue").Translated(texts, CONTINUE_OFFLINE_KEY, 2), -1150, 245, 470);
        disabled.Get<ButtonScript>()!.SetInteractibility(false);
        string[] icons = ["undo", "sound-on", "statistics", "tutorial"];
        // The slots are 163 apart: i = 0 to 3 gives x = -408, -245, -82 and 81.
        for (var i = 0; i < icons.Length; i++)
            Place(Make.IconButton(icons[i], canvas, icons[i]), -1310, -408 + i * 163, Theme.ButtonHeight);
        // Slot 5 lies at x = -408 + 815 = 407, which mirrors the first icon to within one unit;
        // slot 4, at 244, stays empty.
        Place(Make.IconButton("Skin", canvas, "board", "roundPrimaryButton"), -1310, -408 + 5 * 163, Theme.ButtonHeight).Clicked.Bind(gallery.ChangeSkin);

        var input = Make.Input("Input", canvas, "Ada");
        input.Rect.Place(Theme.Top, new Vector2(0, -1460), new Vector2(980, Theme.FieldHeight));
        var bar = Make.Picture("Bar", canvas, "Pictures/Interface/time-bar");
        bar.Rect.Place(Theme.Top, new Vector2(0, -1570), new Vector2(980, 20));
        // A child of the bar's picture, so it moves along with it; Gallery.OnFrame sets its fill
        // amount.
        gallery.Bar = Make.Picture("Fill", bar.Object, "Pictures/Interface/time-bar-green");

        for (var i = 0; i < 4; i++)
        {
            // The picture folders count from 1 and the stone sets from 0: i = 0 shows duvanto1 and
            // takes the clips of set 0. The discs stand at x = -300, -100, 100 and 300.
            var disc = Make.Picture($"Disc {i}", canvas, $"Pictures/Discs/duvanto{i + 1}/white");
            disc.Rect.Place(Theme.Top, new Vector2(-300 + i * 200, -1710), new Vector2(disc.PreferredSize.X, disc.PreferredSize.Y));
            var clips = disc.Object.Add<SpriteClips>();
            // Gallery looks for clip names that end in B-to-A and A-to-B, so the clips of each set
            // must contain both: First throws when nothing matches.
            clips.Clips = new DiscSet((PrefsValues.StoneSet)i).Clips;
            gallery.Discs.Add(clips);
        }

        // Mind the order: y comes before x. The height is the same for all, so a width of
        // Theme.ButtonHeight makes a square icon button.
        static Button Place(Button button, float y, float x, float width)
        {
            button.Object.Rect!.Place(Theme.Top, new Vector2(x, y), new Vector2(width, Theme.ButtonHeight));
            return button;
        }
    }

    /// <summary>
    /// Both answers just close the pop-up. The root is returned because Gallery.Ask opens the
    /// dialog through it.
    /// </summary>
    private static SceneObject BuildDialog(SceneObject canvas, TranslationApplyScript texts)
    {
        var root = Make.Box("Dialog", canvas);
        var dialog = new DialogFrame(root, 520);
        dialog.Title.Translated(texts, GAME_NEW_GAME_BTN_KEY);
        dialog.Text.Translated(texts, SURE_GAME_TERMINATED_QUESTION_KEY);
        dialog.AddButton("No", "No").Translated(texts, NO_KEY).Clicked.Bind(dialog.PopUp.Close);
        dialog.AddButton("Yes", "Yes", primary: true).Translated(texts, YES_KEY).Clicked.Bind(dialog.PopUp.Close);
        return root;
    }
}
