using System.Numerics;

namespace Duvanto;

/// <summary>
/// A page of the menus: its title with the way back, and below them a column that scrolls when it is longer than the screen.
/// </summary>
public sealed class PageFrame
{
    public const float Width = 1080 - 2 * Theme.Edge;

    private const float HeadHeight = 200;

    /// <param name="name">Of its canvas.</param>
    /// <param name="title">Its name in the texts.</param>
    /// <param name="back">What the way back does; unless given it leads to the screen before.</param>
    public PageFrame(string name, LanguageKeyConstants.KeyName title, Action? back = null)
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
        shade.Rect.OffsetMin = new Vector2(0, -HeadHeight - 36);
        shade.Rect.OffsetMax = new Vector2(0, -HeadHeight);
        shade.Object.Add<ScrollShade>().View = view;
        Back = Make.ScreenHead(body, Texts, title, back ?? (() => ZelMenusManager.Instance.ToLastScene()));
    }

    /// <summary>Carries the page's controller.</summary>
    public SceneObject Screen { get; }

    public TranslationApplyScript Texts { get; }

    public Button Back { get; }

    /// <summary>What is put into it stands one below the other, as wide as it says itself.</summary>
    public SceneObject Column { get; }

    /// <summary>Adds rows that belong together.</summary>
    public RowGroup AddGroup(float rowHeight = Theme.RowHeight) => new(Column, Texts, rowHeight);
}
