/*
 * Keeps one light for each entry of hints.hintTab and fades it as the entry's object is switched
 * on or off. OnFrame makes the lights anew when their number differs from that of the hints, then
 * moves each alpha towards 1 or 0. The alpha itself stores how far a fade has come.
 */
namespace Duvanto;

/// <summary>Shows the markers of the hints. Each light comes and goes softly, which a marker that is switched off can't do by itself.</summary>
public sealed class HintLights : Component
{
    private const float Seconds = 0.2f;
    private const float SmallestSize = 0.6f;

    private readonly List<(ZelHintMove Hint, SpriteRenderer Light)> lights = [];

    public ZelHintManager hints = null!;
    public SpriteRenderer lightTemplate = null!;

    protected override void OnFrame()
    {
        if (lights.Count != hints.hintTab.Length)
            MakeLights();
        foreach (var (hint, light) in lights)
        {
            float target = hint.Object.ActiveSelf ? 1 : 0;
            var shown = light.Color.A;
            // Comparing exactly works because Min and Max end a fade at precisely 1 or 0.
            if (shown == target)
                continue;
            // A frame of 0.05 seconds gives a step of 0.25, so a full fade takes four of them.
            var step = Time.Delta / Seconds;
            shown = target > shown ? Math.Min(1, shown + step) : Math.Max(0, shown - step);
            light.Color = light.Color.WithAlpha(shown);
            // Half shown, a light has 0.6 + 0.4 * 0.5 = 0.8 of its hint's size.
            light.Object.LocalScale = hint.Object.LocalScale * (SmallestSize + (1 - SmallestSize) * shown);
        }
    }

    private void MakeLights()
    {
        foreach (var (_, light) in lights)
            light.Object.Destroy();
        lights.Clear();
        foreach (var hint in hints.hintTab)
        {
            var it = lightTemplate.Object.Copy(Object);
            // Read once, so the hints must have their places before the lights are made.
            it.Position = hint.Object.Position;
            var light = it.Get<SpriteRenderer>()!;
            // Starts unseen, so that a hint which is already on fades in.
            light.Color = light.Color.WithAlpha(0);
            lights.Add((hint, light));
        }
    }
}
