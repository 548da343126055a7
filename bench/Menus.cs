namespace Bench;

/// <summary>Every screen of the menus, opened for the first time and once more. Aim: no frame above 8 ms.</summary>
internal sealed class Menus(double pace) : ProgramRun(servesMaker: false, pace)
{
    public static void Run(double pace, int longest)
    {
        using var run = new Menus(pace);
        run.Start();
        // Nobody is faster, and the workers need as long.
        run.Step(300);
        var loader = ZelSceneLoader.FindInstance()!;
        foreach (var time in (string[])["", " again"])
        {
            foreach (var screen in SceneNames.MenuSet)
            {
                run.Log.Part = screen + time;
                loader.SwitchToScene(screen);
                run.Step(40);
            }
        }
        run.Log.Report(longest);
    }
}
