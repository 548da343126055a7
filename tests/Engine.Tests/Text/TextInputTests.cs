using System.Numerics;

namespace Engine.Tests.Text;

public sealed class TextInputTests : WorldTest
{
    private readonly TextInput input;
    private readonly List<string> ended = [];

    public TextInputTests()
    {
        TextInput? made = null;
        Test.Load(scene =>
        {
            var canvas = new SceneObject("Canvas");
            canvas.Add<Canvas>();
            made = new SceneObject("Name", canvas).Add<TextInput>();
            made.Rect.SizeDelta = new(300, 100);
            made.Padding = new(50, 50, 0, 0);
            made.Font = ConstantFont.Make();
            made.FontSize = 20;
            made.EditEnded.Add(ended.Add);
        });
        input = made!;
    }

    /// <summary>Seen from the middle of the screen, where the input stands. Its text begins at −100; a letter is 10 wide.</summary>
    private void Click(float x, float y = 0) => Test.Click(new Vector2(540 + x, 960 + y));

    private void Type(string text, params ReadOnlySpan<Key> keys)
    {
        Keys.Type(text);
        foreach (var key in keys)
            Keys.Press(key);
        Test.Step();
    }

    [Fact]
    public void A_press_selects_the_text_and_the_next_one_sets_the_caret()
    {
        input.Text = "Player";

        Click(0);
        Type("Anna");
        Assert.Equal("Anna", input.Text);

        Click(-81);
        Type("-");
        Assert.Equal("An-na", input.Text);
        Assert.Empty(ended);
    }

    [Fact]
    public void Keys_edit_whole_letters()
    {
        Click(0);

        Type("ab👍🏽กี่c\n", Key.Left, Key.Backspace, Key.Left, Key.Delete, Key.Home, Key.Delete, Key.End);
        Type("d");

        Assert.Equal("bcd", input.Text);
    }

    [Fact]
    public void What_was_typed_counts_when_the_window_loses_the_focus()
    {
        Click(0);
        Type("Ann");
        World.SetFocus(false);
        Assert.Equal(["Ann"], ended);
    }

    [Fact]
    public void The_syllable_that_an_input_method_is_still_putting_together_counts_unless_the_player_gives_up()
    {
        Click(0);
        Type("홍길");
        input.Composition = "동";
        Click(0, 200);

        Click(0);
        input.Composition = "김";
        World.SetFocus(false);
        World.SetFocus(true);

        Click(0);
        input.Composition = "박";
        Type("", Key.Escape);

        Click(0);
        Type("길");
        input.Composition = "동";
        Click(-100);
        Type("홍", Key.Enter);

        Assert.Equal(["홍길동", "김", "김", "홍길동"], ended);
    }

    [Fact]
    public void Ends_with_what_was_typed_or_with_what_was_before()
    {
        Click(0);
        Type("Ann", Key.Enter);
        Assert.Null(TextInput.Focused);

        Click(0);
        Type("Bob", Key.Escape);

        Click(0);
        Type("Cara");
        Click(0, 200);

        Click(0);
        Type("Dora");
        World.SetFocus(false);

        Click(0);
        Type("Eve");
        input.Object.SetActive(false);

        Assert.Equal(["Ann", "Ann", "Cara", "Dora", "Eve"], ended);
    }

    [Fact]
    public void Keys_reach_nobody_else_while_it_is_edited()
    {
        Click(0);
        Type("a", Key.Escape);
        Assert.False(Keys.WentDown(Key.Escape));

        Type("a", Key.Escape);
        Assert.True(Keys.WentDown(Key.Escape));
        Assert.Equal("", input.Text);
    }

    [Fact]
    public void Takes_no_more_than_its_limit_and_nothing_while_it_is_off()
    {
        input.CharacterLimit = 5;
        Click(0);
        Type("abcd👍e", Key.Enter);
        Assert.Equal("abcd", input.Text);

        input.Interactable = false;
        Click(0);
        Type("xyz");
        Assert.Equal("abcd", input.Text);
    }
}
