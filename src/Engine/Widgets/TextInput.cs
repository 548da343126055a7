using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Shows one line of text and lets the player edit it. A press begins, with the whole text selected; Enter, a press elsewhere and
/// whatever takes the input away end it, and Escape too, with the text as it was. Meanwhile the keys reach nobody else.
/// </summary>
public sealed class TextInput : Widget
{
    private const float BlinkSeconds = 0.5f;

    private static readonly PerRun<TextInput> focused = new();
    private static readonly SKPaint paint = new() { IsAntialias = true };

    private readonly TextEdit edit = new();
    private readonly TextGenerator generator = new();
    private string before = "";
    private float sinceChange;
    private int pressedIn;

    /// <summary>The one that is being edited.</summary>
    public static TextInput? Focused => focused.Value;

    [AllowNull]
    public string Text
    {
        get => edit.Text;
        set
        {
            if (edit.Text != (value ?? ""))
                edit.Set(value ?? "");
        }
    }

    /// <summary>Shown, paler, while there is no text.</summary>
    public string Placeholder { get; set; } = "";

    /// <summary>How long a text can be typed; 0 for any length.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>
    /// What an input method has put together at the caret so far, such as a Korean syllable that may yet get another letter.
    /// Whatever ends the editing accepts it, except for Escape, and so does a press that moves the caret.
    /// </summary>
    public string Composition { get; set; } = "";

    public bool Interactable { get; set; } = true;

    /// <summary>What the image on its object shows: pressed while it is edited.</summary>
    public ButtonLooks Looks { get; set; }

    public Font? Font { get; set; } = World.Current.Fonts.Default;

    public int FontSize { get; set; } = 36;

    public FontStyle Style { get; set; }

    public Vector2 Alignment { get; set; } = new(0, 0.5f);

    /// <summary>Space between the text and the edges.</summary>
    public Margins Padding { get; set; } = new(24, 24, 0, 0);

    /// <summary>Raised with the text whenever editing ends, whether or not the text is another one.</summary>
    public BoundEvent<string> EditEnded { get; set; } = new();

    public bool IsFocused => focused.Value == this;

    private Vector2 Room => Vector2.Max(Rect.Size - new Vector2(Padding.Left + Padding.Right, Padding.Top + Padding.Bottom), Vector2.Zero);

    public void Focus()
    {
        if (IsFocused || !IsLive || !Interactable || !CanvasGroup.Allows(Object))
            return;
        focused.Value?.EndEditing();
        focused.Value = this;
        before = edit.Text;
        edit.SelectAll();
        sinceChange = 0;
    }

    public void EndEditing()
    {
        if (!IsFocused)
            return;
        focused.Value = null;
        AcceptComposition();
        EditEnded.Raise(edit.Text);
    }

    /// <summary>Gives the focused input what was typed before any other object can see it.</summary>
    /// <param name="isOverlay">Whose pointer and keys they are: those of the layer above the scenes, or theirs.</param>
    internal static void Feed(PointerInput pointer, KeyInput keys, bool isOverlay = false)
    {
        if (focused.Value is not { } input || World.Current.Overlay.Holds(input) != isOverlay)
            return;
        if (!input.Interactable || pointer.WentDown && input.pressedIn != World.Current.Time.Frame)
        {
            input.EndEditing();
            return;
        }
        if (keys.Text.Length + keys.Pressed.Count == 0)
            return;
        input.sinceChange = 0;
        input.edit.Insert(keys.Text, input.CharacterLimit);
        foreach (var key in keys.Pressed)
        {
            if (key == Key.Escape)
            {
                input.edit.Set(input.before);
                input.Composition = "";
            }
            if (key is Key.Escape or Key.Enter)
            {
                input.EndEditing();
                break;
            }
            input.edit.Press(key);
        }
        keys.Clear();
    }

    protected internal override void OnPointerDown(PointerEvent pointer)
    {
        pressedIn = World.Current.Time.Frame;
        if (!IsFocused)
        {
            Focus();
            return;
        }
        AcceptComposition();
        if (Lay(edit.Text) is not { } layout || Object.GetAbove<Canvas>() is not { } canvas)
            return;
        var point = Object.ToLocal(canvas.ToWorld(pointer.Position));
        edit.MoveTo(layout.CharacterAt(point.X - Rect.LocalMin.X - Padding.Left - Shift(layout, edit.Caret)));
        sinceChange = 0;
    }

    protected internal override void OnFrame()
    {
        sinceChange += World.Current.Time.RealDelta;
        if (Get<Image>() is { } frame)
            frame.StateSprite = !Interactable ? Looks.Disabled : IsFocused ? Looks.Pressed : null;
    }

    protected internal override void OnDisabled() => EndEditing();

    protected internal override void Paint(SKCanvas canvas, Vector2 size, Color tint)
    {
        var shown = edit.With(Composition, CharacterLimit);
        var isEmpty = shown.Text.Length == 0;
        if (Lay(isEmpty ? Placeholder : shown.Text) is not { } layout)
            return;
        var room = Room;
        canvas.Save();
        canvas.Translate(Padding.Left, Padding.Top);
        canvas.ClipRect(new SKRect(-2, -Padding.Top, room.X + 2, room.Y + Padding.Bottom));
        var shift = Shift(layout, shown.Caret);
        var line = layout.Lines[0].Position.Y;
        var (top, bottom) = (line - Font!.Ascent * layout.Size, line + Font.Descent * layout.Size);
        // The selection, or the composition that replaces it or stands at the caret.
        if (IsFocused)
            Fill(layout.CaretAt(edit.IsAllSelected ? 0 : edit.Caret) + shift, layout.CaretAt(shown.Caret) + shift, 0.3f);
        paint.Color = (isEmpty ? tint.WithAlpha(tint.A * 0.5f) : tint).ToSkia();
        layout.Draw(canvas, paint, new Vector2(shift, 0));
        if (IsFocused && !shown.IsAllSelected && sinceChange % (2 * BlinkSeconds) < BlinkSeconds)
        {
            var caret = layout.CaretAt(isEmpty ? 0 : shown.Caret) + shift;
            Fill(caret - 1.5f, caret + 1.5f, 1);
        }
        canvas.Restore();

        void Fill(float left, float right, float alpha)
        {
            paint.Color = tint.WithAlpha(tint.A * alpha).ToSkia();
            canvas.DrawRect(new SKRect(left, top, right, bottom), paint);
        }
    }

    private void AcceptComposition()
    {
        edit.Insert(Composition, CharacterLimit);
        Composition = "";
    }

    private TextLayout? Lay(string text) => generator.Generate(text, new TextSettings
    {
        Font = Font,
        Size = FontSize,
        Style = Style,
        // A long text becomes smaller before it is cut.
        BestFit = true,
        BestFitMin = FontSize * 2 / 3,
        BestFitMax = FontSize,
        HorizontalOverflow = HorizontalOverflow.Overflow,
        Alignment = Alignment,
        Extent = Room,
    }) ? generator.Layout : null;

    /// <summary>Moves a text that is too long, so that its beginning or the caret is seen.</summary>
    private float Shift(TextLayout layout, int caret)
    {
        var (start, room) = (layout.CaretAt(0), Room.X);
        if (layout.CaretAt(int.MaxValue) - start <= room)
            return 0;
        return IsFocused ? Math.Min(-start, room - layout.CaretAt(caret)) : -start;
    }
}
