using System.Numerics;

namespace Engine.Tests.Objects;

public class CopyTests : WorldTest
{
    public record struct Link(SceneObject? To, int Number);

    public sealed class Node : Component
    {
        public SceneObject? Inside;
        public SceneObject? Outside;
        public List<Link> Links { get; set; } = [];
        public BoundEvent Bumped { get; set; } = new();
        public int Count;

        private int hidden = 1;

        public int Hidden => hidden;

        public void Bump() => Count++;

        public void Add(int more) => Count += more;

        public void Hide() => hidden = 2;
    }

    [Fact]
    public void A_copy_refers_to_itself_and_leaves_private_state_and_listeners_behind()
    {
        var outside = new SceneObject("outside");
        var holder = new SceneObject("holder", active: false);
        var template = new SceneObject("template", holder) { LocalPosition = new Vector3(1, 2, 3), Tag = "card" };
        var child = new SceneObject("child", template);
        var node = template.Add<Node>();
        node.Inside = child;
        node.Outside = outside;
        node.Links = [new Link(child, 1), new Link(outside, 2)];
        node.Bumped.Bind(node.Bump);
        node.Bumped.Bind(node.Add, 10);
        node.Bumped.Add(() => node.Count = -1);
        node.Hide();

        var copy = template.Copy();
        var twin = copy.Get<Node>()!;
        Assert.True(copy.Active);
        Assert.Equal((new Vector3(1, 2, 3), "card"), (copy.Position, copy.Tag));
        Assert.Equal(copy.Children[0], twin.Inside);
        Assert.Equal(outside, twin.Outside);
        Assert.Equal([new Link(copy.Children[0], 1), new Link(outside, 2)], twin.Links);
        Assert.Equal(1, twin.Hidden);
        twin.Bumped.Raise();
        Assert.Equal((11, 0), (twin.Count, node.Count));
    }
}
