using System.Numerics;

namespace Duvanto;

/// <summary>
/// A page of the menus: its title with the way back, and below them a column that scrolls when it is longer than the screen.
/// </summary>
public sealed class PageFrame
{
    public const float Width = 1080 - 2 * Theme.Edge;

    private const float HeadHeight = 200;

    private readonly Button backButton;

    /// <param name="name">Of its canvas.</param>
    /// <param name="title">Its name in the texts.</param>
    public PageFrame(string name, LanguageKeyConstants.KeyName title)
    {
        Screen = Make.Screen(name);
        Texts = Screen.Add<TranslationApplyScript>();
        Make.Background(Screen);
        var body = Make.Box("Body", Screen);
        body.Add<Appear>().From = 1;

        var view = Make.Box("View", body).Add<ScrollView>();
        view.Object.Rect!.Fill(top: HeadHeight);
        // A finger can take hold of it between the groups, too.
        view.Object.Add<Image>().Color = Color.Clear;
        var content = view.Content = Make.Box("Content", view.Object);
        content.Rect!.AnchorMin = new Vector2(0, 1);
        content.Rect.Pivot = Theme.Top;
        content.Rect.SizeDelta = Vector2.Zero;
        content.Add<ColumnLayout>(layout => layout.GrowsWithChildren = layout.StretchAcross = true);
        Column = Make.Box("Column", content);
        var layout = Column.Add<ColumnLayout>();
        layout.GrowsWithChildren = true;
        layout.Spacing = Theme.GroupGap;
        layout.Padding = new Margins(Theme.Edge, Theme.Edge, 24, 24);
        Make.Foot(content);

        var shade = Make.Picture("Shade", body, "Pictures/Interface/scrolled");
        shade.Rect.AnchorMin = new Vector2(0, 1);
        shade.Rect.AnchorMax = Vector2.One;
        // Beside the screen, too: in a wide window its ends would be seen.
        shade.Reach = Reach.Window;
        shade.Rect.OffsetMin = new Vector2(-Make.WidestMargin, -HeadHeight - 36);
        shade.Rect.OffsetMax = new Vector2(Make.WidestMargin, -HeadHeight);
        shade.Object.Add<ScrollShade>().View = view;
        backButton = Make.ScreenHead(body, Texts, title);
    }

    public SceneObject Screen { get; }

    public TranslationApplyScript Texts { get; }

    /// <summary>What is put into it stands one below the other, as wide as it says itself.</summary>
    public SceneObject Column { get; }

    /// <summary>Adds the page's controller. The back button and the back key do what it says.</summary>
    public T LedBy<T>(Func<T, Action> back) where T : MenuBaseScript, new()
    {
        var controller = Screen.Add<T>();
        controller.backButton = backButton;
        backButton.Clicked.Bind(back(controller));
        return controller;
    }

    /// <summary>Adds rows that belong together.</summary>
    public RowGroup AddGroup(float rowHeight = Theme.RowHeight) => new(Column, Texts, rowHeight);
}
