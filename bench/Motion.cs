using System.Numerics;
using SkiaSharp;

namespace Bench;

/// <summary>What it costs to let a whole pack fly, with shadows, towards a target that moves.</summary>
internal static class Motion
{
    private const int Width = 540;
    private const int Height = 960;

    public static void Run()
    {
        using var world = new World(new WorldOptions { Seed = 1 });
        Phone.DesktopPhone.Bring(servesMaker: false);
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKImageInfo.PlatformColorType));
        GameScenes.Define();
        Scenes.LoadBeside(GameScenes.Services);
        for (var load = Scenes.LoadBeside(MotionScene.Name); !load.IsDone;)
            world.Step();
        var stage = world.FindFirst<MotionStage>()!;
        void Draw() => world.Draw(surface.Canvas, Width, Height);

        Measure("at rest");
        foreach (var disc in stage.Discs)
        {
            var end = MoveAnimationScript.KeyFrame.CreateNewInstance();
            (end.time, end.targetObj, end.scale, end.height) = (1000, stage.Homes[1].Cells, Vector3.One, 1);
            disc.InitAnimation([end], 0, MoveAnimationScript.SmoothType.NONE, null, null, true);
        }
        Measure("flying");

        void Measure(string what)
        {
            for (var i = 0; i < 500; i++)
                world.Step(draw: Draw);
            Frame.Measure(what, () => world.Step());
            Frame.Measure(what + ", drawn", () => world.Step(draw: Draw));
        }
    }
}
