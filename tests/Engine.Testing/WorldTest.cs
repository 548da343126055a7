namespace Engine.Testing;

/// <summary>Base of tests that need a world: each gets a fresh one.</summary>
public abstract class WorldTest : IDisposable
{
    protected WorldTest(WorldOptions? options = null) => Test = new TestWorld(options);

    protected TestWorld Test { get; }

    protected World World => Test.World;

    public virtual void Dispose()
    {
        Test.Dispose();
        GC.SuppressFinalize(this);
    }
}
