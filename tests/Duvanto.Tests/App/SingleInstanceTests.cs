namespace Duvanto.Tests.App;

public sealed class SingleInstanceTests : WorldTest
{
    [Fact]
    public void The_first_persistent_one_stays_and_the_duplicate_goes_without_its_parent()
    {
        var first = Add(isPersistant: true, new SceneObject("First"));
        var parent = new SceneObject("Parent");
        var duplicate = Add(isPersistant: true, new SceneObject("Second", parent));
        Test.Step();

        Assert.Same(first, Lasting.instance);
        Assert.False(duplicate.Object.Exists());
        Assert.Equal([World.Scenes.Permanent, World.Scenes.Permanent], [first.Object.Scene, parent.Scene]);

        first.Object.Destroy();
        Test.Step();
        Assert.Null(Lasting.instance);
        Assert.Same(Add(isPersistant: true, new SceneObject("Third")), Lasting.instance);
    }

    [Fact]
    public void Without_persistence_the_newest_counts()
    {
        var first = Add(isPersistant: false, new SceneObject("First"));
        var second = Add(isPersistant: false, new SceneObject("Second"));
        Test.Step();
        Assert.Same(second, Lasting.instance);
        Assert.True(first.Exists());
    }

    private static Lasting Add(bool isPersistant, SceneObject on) => on.Add<Lasting>(it => it.isPersistant = isPersistant);

    private sealed class Lasting : Singleton<Lasting>;
}
