namespace Samples;

/// <summary>Shows the versions of the multiplayer SDK.</summary>
public sealed class AboutSceneController<TSample> : Component where TSample : ISample
{
    public Label velmarSdkVersionText = null!;
    public Label sdkVersionText = null!;

    public static void Load() => SceneLoader.FindInstance()?.SwitchToScene(SampleScenes<TSample>.About);

    protected override void OnStart()
    {
        velmarSdkVersionText.Text = "QuilloVelmarSDK\n" + QuilloProvider.VelmarPluginVersion;
        sdkVersionText.Text = "QuilloSDK\n" + Quillo.Version;
    }

    public void OnBack() => SceneLoader.FindInstance()?.SwitchToScene(SampleScenes<TSample>.Menu);
}
