using System.Numerics;
using SkiaSharp;

namespace Bench;

/// <summary>A board full of turning discs with twelve buttons and twenty labels around it.</summary>
internal sealed class FrameScene : IDisposable
{
    private const int Width = 540;
    private const int Height = 960;

    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(Width, Height, SKImageInfo.PlatformColorType));
    private readonly Action draw;

    public FrameScene()
    {
        draw = () => World.Draw(surface.Canvas, Width, Height);
        World.Scenes.Define("Frame", _ => Build());
        for (var load = World.Scenes.LoadBeside("Frame"); !load.IsDone;)
            World.Step();
        // Once through all clips, and long enough for the workers.
        for (var i = 0; i < 300; i++)
        {
            UpdateAndDraw();
        }
    }

    public World World { get; } = new(new WorldOptions { Seed = 1 });

    public void Update() => World.Step();

    public void UpdateAndDraw() => World.Step(draw: draw);

    public void Dispose()
    {
        World.Dispose();
        surface.Dispose();
    }

    private static void Build()
    {
        new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        Show("Background", "Pictures/Backgrounds/green", Vector2.Zero, 0);
        Show("Board", "Pictures/Boards/green", Vector2.Zero, 1);
        Sprite[] turning = [.. Enumerable.Range(1, 21).Select(i => Resources.Sprite($"Pictures/Discs/duvanto1/turn-{i:00}")!)];
        var clip = new Clip("turn", turning, 0.02f) { Loops = true };
        for (var i = 0; i < 64; i++)
        {
            var disc = Show($"Disc {i}", "Pictures/Discs/duvanto1/black", new Vector2(i % 8 - 3.5f, i / 8 - 3.5f) * 1.19f, 2);
            disc.Add<SpriteClips>(clips =>
            {
                clips.Clips = [clip];
                clips.Speed = 0.7f + i * 0.01f;
            });
        }
        var canvas = new SceneObject("Canvas");
        canvas.Add<Canvas>();
        for (var i = 0; i < 12; i++)
        {
            var button = new SceneObject($"Button {i}", canvas);
            button.Add<Image>(image => image.Sprite = Resources.Sprite("Pictures/Interface/button-primary"));
            button.Add<Button>();
            button.Rect!.Place(new Vector2(0.5f), new Vector2(i % 3 * 340 - 340, i < 6 ? 880 - i / 3 * 140 : -690 - (i - 6) / 3 * 140), new Vector2(320, 120));
            Write(button, $"Button {i}", Vector2.Zero);
        }
        for (var i = 0; i < 8; i++)
            Write(canvas, "Player 1234", new Vector2(i % 2 * 500 - 250, i < 4 ? 650 - i / 2 * 56 : -520 - (i - 4) / 2 * 56));
    }

    private static SceneObject Show(string name, string picture, Vector2 place, int order)
    {
        var it = new SceneObject(name) { LocalPosition = new Vector3(place, 0) };
        it.Add<SpriteRenderer>(renderer => (renderer.Sprite, renderer.SortingOrder) = (Resources.Sprite(picture), order));
        return it;
    }

    private static void Write(SceneObject parent, string text, Vector2 place)
    {
        var label = new SceneObject(text, parent).Add<Label>(label => label.Text = text);
        label.Rect.Place(new Vector2(0.5f), place, new Vector2(300, 60));
    }
}
