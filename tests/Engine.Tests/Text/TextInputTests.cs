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
    public void APressSelectsTheTextAndTheNextOneSetsTheCaret()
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
    public void KeysEditWholeLetters()
    {
        Click(0);

        Type("ab👍🏽กี่c\n", Key.Left, Key.Backspace, Key.Left, Key.Delete, Key.Home, Key.Delete, Key.End);
        Type("d");

        Assert.Equal("bcd", input.Text);
    }

    [Fact]
    public void WhatWasTypedCountsWhenTheWindowLosesTheFocus()
    {
        Click(0);
        Type("Ann");
        World.SetFocus(false);
        Assert.Equal(["Ann"], ended);
    }

    [Fact]
    public void EndsWithWhatWasTypedOrWithWhatWasBefore()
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
    public void KeysReachNobodyElseWhileItIsEdited()
    {
        Click(0);
        Type("a", Key.Escape);
        Assert.False(Keys.WentDown(Key.Escape));

        Type("a", Key.Escape);
        Assert.True(Keys.WentDown(Key.Escape));
        Assert.Equal("", input.Text);
    }

    [Fact]
    public void TakesNoMoreThanItsLimitAndNothingWhileItIsOff()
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
