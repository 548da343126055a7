using System.Numerics;

namespace Engine.Tests.Objects;

public class CopyTests : WorldTest
{
    public sealed record BoxedLink(SceneObject? To);

    public record struct Link(SceneObject? To, int Number);

    public sealed class Node : Component
    {
        public SceneObject? Inside;
        public SceneObject? Outside;
        public List<Link> Links { get; set; } = [];
        public BoundEvent Bumped { get; set; } = new();
        public int Count;
        public SceneObject? Told;

        /// <summary>Its setter needs another member.</summary>
        public int Twice { get => Number!.To!.Layer * 2; set => Number!.To!.Layer = value / 2; }

        public BoxedLink? Number { get; set; }

        public IReadOnlyList<SceneObject> Fixed { get; set; } = [];

        private int hidden = 1;

        public int Hidden => hidden;

        public void Bump() => Count++;

        public void Add(int more) => Count += more;

        public void Tell(SceneObject what) => Told = what;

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
        node.Bumped.Bind(node.Tell, child);
        node.Bumped.Add(() => node.Count = -1);
        node.Number = new BoxedLink(child);
        node.Fixed = [child, outside];
        node.Hide();

        var copy = template.Copy();
        var twin = copy.Get<Node>()!;
        Assert.True(copy.Active);
        Assert.Equal((new Vector3(1, 2, 3), "card"), (copy.Position, copy.Tag));
        Assert.Equal(copy.Children[0], twin.Inside);
        Assert.Equal(outside, twin.Outside);
        Assert.Equal([new Link(copy.Children[0], 1), new Link(outside, 2)], twin.Links);
        Assert.Equal([copy.Children[0], outside], twin.Fixed);
        Assert.Equal(1, twin.Hidden);
        twin.Bumped.Raise();
        Assert.Equal((11, 0, copy.Children[0]), (twin.Count, node.Count, twin.Told));
    }

    [Fact]
    public void A_copied_list_stands_where_its_template_stood()
    {
        var canvas = new SceneObject("canvas").Add<Canvas>().Object;
        var view = new SceneObject("view", canvas).Add<ScrollView>();
        view.Object.Rect!.Fill();
        view.Content = new SceneObject("content", view.Object);
        view.Content.MakeRect().Place(new Vector2(0.5f, 1), new Vector2(0, -2000), new Vector2(1080, 4000));
        view.VerticalPosition = 0.25f;
        var copy = view.Object.Copy(canvas).Get<ScrollView>()!;
        Assert.Equal(view.Content.LocalPosition, copy.Content!.LocalPosition);
    }
}
