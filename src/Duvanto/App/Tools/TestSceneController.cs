namespace Duvanto;

/// <summary>Marks the scene in which the developers' tools are tried out.</summary>
public sealed class TestSceneController : Component
{
    public const string sceneName = "TestSceneWithActivator";
}
