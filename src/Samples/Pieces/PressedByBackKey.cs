namespace Samples;

/// <summary>The back key does the same as a press on this button.</summary>
public sealed class PressedByBackKey : Component
{
    protected override void OnFrame()
    {
        if (Keys.WentDown(Key.Escape) && Get<Button>() is { CanBePressed: true } button)
            button.Clicked.Raise();
    }
}
