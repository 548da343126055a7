namespace Samples.Tests;

/// <summary>A sample as it starts, with its menu open, and what a person sees and presses.</summary>
public abstract class SampleTest<TSample> : WorldTest where TSample : ISample
{
    protected string Message => Text("Message");

    /// <summary>The match has ended, and how is told.</summary>
    protected bool IsOver => IsShown("Finish") && Message.Length > 0;

    protected bool IsShown(string button) => World.FindAll<Button>().Exists(it => it.Object.Name == button);

    protected string Text(string label) => World.FindAll<Label>().Find(it => it.Object.Name == label)?.Text ?? "";

    protected void Start(string? first = null)
    {
        SampleScenes<TSample>.Define(first ?? SampleScenes<TSample>.Menu);
        World.Scenes.LoadBeside(SampleScenes<TSample>.Loader);
        StepUntilShown(first ?? SampleScenes<TSample>.Menu);
    }

    protected void StepUntilShown(string scene) => Test.StepUntil(() => World.Scenes.Active.Name == scene);

    /// <summary>Presses the button that leads to a match.</summary>
    protected void Play(string way)
    {
        Test.Click(way);
        StepUntilShown(SampleScenes<TSample>.Game);
        Test.Step(2);
    }

    protected void GoBackToMenu()
    {
        Test.Click("Finish");
        StepUntilShown(SampleScenes<TSample>.Menu);
    }
}
